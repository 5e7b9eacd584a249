import { setUpCrashReporting } from '@/core/diagnostics/reports/CrashReporter'
import { connectProject } from '@/core/diagnostics/startup/firebaseProject'
import { firebaseOptions } from '@/core/diagnostics/startup/setUpFirebase'
import { VehicleCrashlytics } from '@/features/car/diagnostics/VehicleCrashlytics'
import type { Car } from '@/platform/car/Car'
import { listenForUncaughtErrors } from '@/platform/crashReports/listenForUncaughtErrors'
import { serveCar } from '../services/carServices'
import { runningServices } from '../services/runningServices'
import type { Services } from '../services/Services'
import { hasWindow } from './startOnce'

/** Only what a car needs is prepared. Whoever opens the app later finds that done. */
export async function bootCar(car: Car): Promise<void> {
  const services = runningServices()
  const { errors, preferences, keptSession, config, late } = services
  const crashlytics = new VehicleCrashlytics(errors, car.system)
  const step = (event: string) => crashlytics.breadcrumb(`headless_${event}`, 'headless')
  const report = (
    error: unknown,
    action = 'headless_zone_uncaught',
    problem = 'headless uncaught zone error',
  ) =>
    crashlytics.recordError(error, problem, {
      action,
      mode: 'headless',
      originLayer: 'global_handler',
      isFatal: true,
    })
  // A window has its own listener, and leaves it behind.
  if (!hasWindow(services)) listenForUncaughtErrors({ onError: report, onRejection: report })
  let isReady = false
  try {
    step('boot_started')
    if (await connectReports(services)) step('crashlytics_ready')
    await preferences.ensureInitialized()
    // The reader had signed out when the app ended. With a window that is under way, or done.
    if (!hasWindow(services) && keptSession.isLeaving) await keptSession.forget()
    step('prefs_ready')
    isReady = true
    // A driver who never opens the app would keep the settings of the last visit for ever.
    void config.initialise()
    serveCar(car, crashlytics, await late.load())
    step('boot_ready')
  } catch (error) {
    if (isReady) report(error)
    else report(error, 'headless_prefs_init', 'headless preferences initialization failed')
  }
}

/** The project that hears of crashes also has the published settings. False where it can't be reached. */
async function connectReports(services: Services): Promise<boolean> {
  const { buildKeys, crashReporter, environment, errorReporter: reporter, firebase, runtime } = services
  const { isProduction } = environment
  const options = firebaseOptions(environment)
  const isConnected =
    firebase.isAvailable && (await connectProject({ firebase, options, isProduction, reporter }))
  if (isConnected) await setUpCrashReporting(crashReporter, runtime, buildKeys)
  return isConnected
}
