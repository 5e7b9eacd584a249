import { log } from '@/core/diagnostics/log'
import { setUpCrashReporting } from '@/core/diagnostics/reports/CrashReporter'
import type { Car } from '@/platform/car/Car'
import { listenForCars } from '@/platform/car/listenForCars'
import { runningServices } from '../services/runningServices'

/** Phones start the app for a car without showing it: only what a car needs is prepared then. */
export function answerCars() {
  listenForCars((car) => serve(car))
}

async function serve(car: Car) {
  const services = runningServices()
  const { crashReporter, errors, preferences, runtime, late } = services
  try {
    await preferences.ensureInitialized()
    void setUpCrashReporting(crashReporter, runtime, services.buildKeys)
    const { serveCar } = await import('../services/carServices')
    serveCar(car, await late.load())
  } catch (error) {
    log.debug(`[CAR] Not served: ${error}`)
    const reason = 'Car headless start failed'
    void errors.reportDomainError(error, {
      feature: `vehicle_${car.system}`,
      action: 'headless_boot',
      reason,
      fatal: true,
    })
  }
}
