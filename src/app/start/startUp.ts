import { within } from '@/core/async/within'
import { log } from '@/core/diagnostics/log'
import { appIdentityKeys } from '@/core/diagnostics/reports/buildIdentity'
import { setUpCrashReporting } from '@/core/diagnostics/reports/CrashReporter'
import { RouteContextObserver } from '@/core/diagnostics/reports/RouteContextObserver'
import { watchDevice } from '@/core/diagnostics/reports/watchDevice'
import { firebaseOptions, setUpFirebase } from '@/core/diagnostics/startup/setUpFirebase'
import { routeContentContext } from '@/navigation/routeContentContext'
import { launchScreen } from '@/platform/launchScreen/launchScreen'
import type { Services } from '../services/Services'

/** For the code that translates. It is there already, but for the first visit after an update. */
const languagePatience = 1_000
const firstContentLimit = 10_000

/** Everything that must stand before the first screen, in this order. Rejects when the app can't run. */
export async function startUp(services: Services): Promise<void> {
  const { startupPhases: phases, parts, performance, errorReporter, preferences, config } = services
  phases.record('binding_ready')
  launchScreen.hold()
  phases.record('splash_preserved')
  phases.record('ui_stall_logger_started')
  performance.resume()
  // The news is on its way while the app gets ready to show it.
  services.boardNews.prefetch()
  const { environment } = services
  phases.record('env_ready')
  // Without them the app runs with its defaults: a newspaper can be read all the same.
  await preferences
    .ensureInitialized()
    .catch((error) => log.debug(`Error inicializando preferencias: ${error}`))
  // The reader had signed out when the app ended: nobody is to see them again.
  if (services.keptSession.isLeaving) await services.keptSession.forget()
  phases.record('prefs_ready')
  // Who reads in another language never sees the paper's own first.
  const readersLanguage =
    preferences.getBool('translation_enabled') &&
    within(languagePatience, services.translation.load()).catch(() => false)
  services.theme.loadThemeMode().catch((error) => log.debug(`Error cargando el tema: ${error}`))
  const installed = services.installedPackage
  phases.record('package_info_ready')

  await setUpFirebase({
    firebase: services.firebase,
    options: firebaseOptions(environment),
    isProduction: environment.isProduction,
    reporter: errorReporter,
    performance,
    wantsDebugMode: async () => preferences.getBool('firebase_debug_mode') ?? false,
    setUpCrashReporting: () =>
      setUpCrashReporting(services.crashReporter, services.runtime, services.buildKeys),
    identityKeys: () => appIdentityKeys(installed, services.runtime.platform),
    config,
    initialiseInAppMessaging: async () => parts.startInAppMessaging?.(),
  })
  phases.record('firebase_ready')
  await phases.beginSession()
  watchDevice(errorReporter, services.lifecycle, services.runtime)

  await performance.startTrace('app_startup', {
    app_section: 'home',
    startup_type: 'cold_start',
    operation_result: 'pending',
  })
  await performance.startTrace('startup_to_first_content', performance.startupTraceAttributes('pending'))
  setTimeout(
    () =>
      void performance.stopTrace('startup_to_first_content', performance.startupTraceAttributes('timeout')),
    firstContentLimit,
  )
  phases.record('performance_trace_started')

  await readersLanguage
  phases.record('localization_ready')
  await restoreSession(services)
  phases.record('legacy_session_migrated')
  // The first recording opens the sound of the device.
  phases.record('audio_background_ready')
  // Only the log speaks of it, which hardly anybody reads.
  const statistics = log.isEnabled ? await import('@/core/config/cacheStatistics') : undefined
  statistics?.configureApiClient(services.lifetimes)
  phases.record('api_optimization_configured')
  statistics?.logCacheConfigStatistics(services.lifetimes)
  await parts.scheduleWebCacheCleanup?.()

  services.router.start()
  new RouteContextObserver({
    reporter: errorReporter,
    startup: services.startupSession,
    navigation: () => ({
      sessionId: services.navigation.navSessionId,
      source: services.navigation.activeSource,
    }),
    contentOf: routeContentContext,
  }).attach(services.router)
  void parts.startDeepLinks?.()
  phases.record('deep_links_bootstrap_requested')
  phases.record('runapp_called')
}

async function restoreSession({ parts, performance }: Services) {
  const trace = 'startup_session_restore'
  await performance.startTrace(trace, performance.startupTraceAttributes('pending'))
  try {
    await parts.restoreEarlierSession?.()
  } catch (error) {
    await performance.stopTrace(trace, performance.startupTraceAttributes('failure'))
    throw error
  }
  await performance.stopTrace(trace, performance.startupTraceAttributes('success'))
}
