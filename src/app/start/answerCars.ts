import { log } from '@/core/diagnostics/log'
import type { Car } from '@/platform/car/Car'
import { listenForCars } from '@/platform/car/listenForCars'
import { runningServices } from '../services/runningServices'

/** Phones start the app for a car without showing it: only what a car needs is prepared then. */
export function answerCars() {
  listenForCars((car) => serve(car).catch((error) => log.debug(`[CAR] Not served: ${error}`)))
}

async function serve(car: Car) {
  const services = runningServices()
  await services.preferences.ensureInitialized()
  const { serveCar } = await import('../services/carServices')
  serveCar(car, await services.late.load())
}
