import { hasScreen } from '../screens/renderScreen'
import { Services } from './Services'

let running: Services | undefined
let isInCar = false

/** For the screens: they join what a car has started. Without one each start is a new one. */
export function servicesForScreens(): Services {
  if (!running || !isInCar) running = new Services(hasScreen)
  return running
}

/** For a car, which steers the player of the open app if there is one. */
export function servicesForCar(): Services {
  isInCar = true
  running ??= new Services(hasScreen)
  return running
}
