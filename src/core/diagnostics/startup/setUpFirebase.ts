import type { Environment } from '@/core/config/environment'
import type { Firebase, FirebaseOptions } from '@/platform/firebase/Firebase'
import { log } from '../log'
import type { PerformanceService } from '../performance/PerformanceService'
import {
  ErrorDescriptor,
  ErrorOriginLayer,
  ErrorOwner,
  ErrorRecoveryState,
  ErrorSeverity,
  ErrorUserImpact,
} from '../reports/ErrorDescriptor'
import type { ErrorReporter } from '../reports/ErrorReporter'
import { errorText } from '../reports/errorText'
import { syncFirebaseRuntimeSnapshot } from './firebaseRuntimeSnapshot'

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
  readonly initialiseRemoteConfig: () => Promise<void>
  readonly initialiseInAppMessaging: () => Promise<void>
  readonly clock?: () => number
}

/** Connects the app with its Firebase project, service by service. Never fails: the start-up goes on. */
export async function setUpFirebase(setUp: FirebaseSetUp): Promise<void> {
  if (!(await connectProject(setUp))) return
  try {
    await startServices(setUp)
  } catch (error) {
    log.debug(`Error inicializando servicios Firebase: ${errorText(error)}`)
    const descriptor = new ErrorDescriptor({
      feature: 'firebase_bootstrap',
      action: 'initialize_services',
      originLayer: ErrorOriginLayer.data,
      userImpact: ErrorUserImpact.degradedExperience,
      recoveryState: ErrorRecoveryState.notRecovered,
      owner: ErrorOwner.sdk,
      severity: ErrorSeverity.p2,
    })
    await setUp.reporter.recordError(error, descriptor, { reason: 'Firebase services initialization error' })
  }
}

/** Whether the services can be started. */
async function connectProject(setUp: FirebaseSetUp): Promise<boolean> {
  const { firebase, options, isProduction } = setUp
  if (!firebase.isAvailable || (!options && !firebase.runningApp())) {
    log.debug('🔥 Firebase sin configurar: los diagnósticos quedan en este dispositivo')
    return true
  }
  try {
    const running = firebase.runningApp()
    if (running) {
      log.debug(`🔥 Firebase ya inicializado: ${running.name}`)
    } else if (options) {
      await firebase.initialise(options)
      log.debug(`🔥 Firebase inicializado: ${isProduction ? 'PROD' : 'PRE'} (${options.projectId})`)
    }
    return true
  } catch (error) {
    log.debug(`Error inicializando firebase app: ${errorText(error)}`)
    if (isDuplicateApp(error)) {
      const existing = firebase.runningApp()
      if (existing) log.debug(`🔥 Firebase duplicado detectado, se reutiliza instancia: ${existing.name}`)
      else log.debug('❌ Firebase no quedó inicializado; se omite setup de servicios Firebase')
      return existing !== undefined
    }
    const descriptor = new ErrorDescriptor({
      feature: 'firebase_bootstrap',
      action: 'initialize_app',
      originLayer: ErrorOriginLayer.data,
      userImpact: ErrorUserImpact.startupFailed,
      recoveryState: ErrorRecoveryState.notRecovered,
      owner: ErrorOwner.config,
      severity: ErrorSeverity.p1,
    })
    await setUp.reporter.recordError(error, descriptor, { reason: 'Firebase app initialization error' })
    return false
  }
}

async function startServices(setUp: FirebaseSetUp): Promise<void> {
  const { firebase, reporter, performance, clock = Date.now } = setUp
  await applyAnalyticsDebugMode(setUp)
  await firebase.enableAnalytics()
  await firebase.logEvent('app_open')
  await setUp.setUpCrashReporting()
  await reporter.setCustomKeys(setUp.identityKeys())
  await syncFirebaseRuntimeSnapshot(firebase, setUp.options, reporter)
  const startedAt = clock()
  await setUp.initialiseRemoteConfig()
  const remoteConfigMs = clock() - startedAt
  await setUp.initialiseInAppMessaging()
  await performance.initialize()
  await performance.recordStartupRemoteConfig(remoteConfigMs)
  // Without a network this can take for ever, and no screen waits for it.
  void ensureAnonymousFirebaseAuth(firebase, reporter)
}

async function applyAnalyticsDebugMode(setUp: FirebaseSetUp): Promise<void> {
  try {
    if (!(await setUp.wantsDebugMode())) {
      log.debug('📊 Firebase Analytics en modo producción (debug deshabilitado)')
      return
    }
    log.debug('🔧 Firebase Analytics Debug Mode está habilitado en preferencias')
    const isApplied = await setUp.firebase.setDebugMode(true)
    log.debug(
      isApplied
        ? '✅ Modo debug de Firebase aplicado desde preferencias'
        : '❌ Error aplicando configuración de debug desde preferencias: el dispositivo no lo admite',
    )
  } catch (error) {
    log.debug(`❌ Error aplicando configuración de debug mode: ${errorText(error)}`)
    const descriptor = new ErrorDescriptor({
      feature: 'firebase_bootstrap',
      action: 'apply_debug_mode',
      originLayer: ErrorOriginLayer.nativeBridge,
      isRecovered: true,
      userImpact: ErrorUserImpact.none,
      recoveryState: ErrorRecoveryState.recoveredWithDefault,
      owner: ErrorOwner.config,
      severity: ErrorSeverity.p4,
    })
    await setUp.reporter.recordError(error, descriptor, { reason: 'Firebase debug mode configuration error' })
  }
}

/** The id of the project's user on this device, who is nobody in particular. */
async function ensureAnonymousFirebaseAuth(
  firebase: Firebase,
  reporter: ErrorReporter,
): Promise<string | undefined> {
  try {
    const user = await firebase.signInAnonymously()
    if (user)
      log.debug(`🔐 Firebase Auth: sesión ${user.isNew ? 'anónima iniciada' : 'existente'} (${user.id})`)
    return user?.id
  } catch (error) {
    log.debug(`❌ Error asegurando autenticación Firebase: ${errorText(error)}`)
    const descriptor = new ErrorDescriptor({
      feature: 'firebase_auth',
      action: 'ensure_anonymous_auth',
      originLayer: ErrorOriginLayer.data,
      isRecovered: true,
      userImpact: ErrorUserImpact.degradedExperience,
      recoveryState: ErrorRecoveryState.userRetryRequired,
      owner: ErrorOwner.sdk,
      severity: ErrorSeverity.p3,
    })
    await reporter.recordError(error, descriptor, { reason: 'Firebase auth ensure error' })
    return undefined
  }
}

function isDuplicateApp(error: unknown): boolean {
  return /\[core\/duplicate-app\]|already exists/i.test(errorText(error))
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
