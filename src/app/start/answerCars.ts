import { listenForCars } from '@/platform/car/listenForCars'

/** Phones start the app for a car without showing it. Most readers never need the code. */
export function answerCars() {
  listenForCars(async (car) => (await import('./bootCar')).bootCar(car))
}
