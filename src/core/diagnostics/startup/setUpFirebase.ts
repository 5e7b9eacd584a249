import { within } from '@/core/async/within'
import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { Firebase, FirebaseOptions } from '@/platform/firebase/Firebase'
import { log } from '../log'
import type { PerformanceService } from '../performance/PerformanceService'
import { ErrorDescriptor } from '../reports/ErrorDescriptor'
import type { ErrorReporter } from '../reports/ErrorReporter'
import { errorText } from '../reports/errorText'

export interface FirebaseSetUp {
  readonly firebase: Firebase
  /** Absent while the build names no project: its services then work with their stand-ins. */
  readonly options: FirebaseOptions | undefined
  readonly isProduction: boolean
  readonly reporter: ErrorReporter
  readonly performance: Pick<PerformanceService, 'initialize' | 'recordStartupRemoteConfig'>
  /** A developer's wish, kept in the preferences. */
  readonly wantsDebugMode: () => Promise<boolean>
  readonly setUpCrashReporting: () => Promise<void>
  readonly identityKeys: () => Readonly<Record<string, string>>
  readonly config: Pick<RemoteConfigService, 'recall' | 'initialise' | 'lastFetchTime'>
  readonly initialiseInAppMessaging: () => Promise<void>
  readonly clock?: () => number
}

/** How long a new reader waits for the published settings. Others start with those of their last visit. */
const CONFIG_PATIENCE = 300

/** Connects the app with its Firebase project, service by service. Never fails: the start-up goes on. */
export async function setUpFirebase(setUp: FirebaseSetUp): Promise<void> {
  // Browsers report to no project: its code never comes there.
  const project = setUp.firebase.isAvailable ? await import('./firebaseProject') : undefined
  if (project && !(await project.connectProject(setUp))) return
  try {
    await startServices(setUp, project)
  } catch (error) {
    log.debug(`Error inicializando servicios Firebase: ${errorText(error)}`)
    const descriptor = new ErrorDescriptor({
      feature: 'firebase_bootstrap',
      action: 'initialize_services',
      originLayer: 'app_data',
      userImpact: 'degraded_experience',
      recoveryState: 'not_recovered',
      owner: 'sdk',
      severity: 'P2',
    })
    await setUp.reporter.recordError(error, descriptor, { reason: 'Firebase services initialization error' })
  }
}

async function startServices(
  setUp: FirebaseSetUp,
  project: typeof import('./firebaseProject') | undefined,
): Promise<void> {
  const { firebase, reporter, performance, config, clock = Date.now } = setUp
  await project?.applyAnalyticsDebugMode(setUp)
  await firebase.enableAnalytics()
  await firebase.logEvent('app_open')
  await setUp.setUpCrashReporting()
  await reporter.setCustomKeys(setUp.identityKeys())
  await project?.syncFirebaseRuntimeSnapshot(firebase, setUp.options, reporter)
  await within(CONFIG_PATIENCE, config.recall())
  const startedAt = clock()
  const arrival = config.initialise().then(() => clock() - startedAt)
  const isKnown = config.lastFetchTime !== undefined || (await within(CONFIG_PATIENCE, arrival))
  await setUp.initialiseInAppMessaging()
  // Who is measured is the newsroom's decision. Where nobody knows it yet, the app starts without.
  const measuring = isKnown ? performance.initialize() : arrival.then(() => performance.initialize())
  if (isKnown) await measuring
  void measuring.then(async () => performance.recordStartupRemoteConfig(await arrival))
  // Without a network this can take for ever, and no screen waits for it.
  void project?.ensureAnonymousFirebaseAuth(firebase, reporter)
}

/** The project that this build reports to; nothing when its settings name none. */
export function firebaseOptions(environment: Pick<Environment, 'get'>): FirebaseOptions | undefined {
  const apiKey = environment.get('FIREBASE_API_KEY')
  const appId = environment.get('FIREBASE_APP_ID')
  const projectId = environment.get('FIREBASE_PROJECT_ID')
  const messagingSenderId = environment.get('FIREBASE_SENDER_ID')
  if (!apiKey || !appId || !projectId || !messagingSenderId) return undefined
  return {
    apiKey,
    appId,
    projectId,
    messagingSenderId,
    databaseURL: `https://${projectId}.firebaseio.com`,
    storageBucket: `${projectId}.appspot.com`,
  }
}
