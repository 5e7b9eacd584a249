import type { Firebase } from '@/platform/firebase/Firebase'
import { log } from '../log'
import { ErrorDescriptor } from '../reports/ErrorDescriptor'
import type { ErrorReporter } from '../reports/ErrorReporter'
import { errorText } from '../reports/errorText'
import type { FirebaseSetUp } from './setUpFirebase'

export { syncFirebaseRuntimeSnapshot } from './firebaseRuntimeSnapshot'

/** Whether the services can be started. */
export async function connectProject(
  setUp: Pick<FirebaseSetUp, 'firebase' | 'options' | 'isProduction' | 'reporter'>,
): Promise<boolean> {
  const { firebase, options, isProduction } = setUp
  if (!options && !firebase.runningApp()) {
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
      originLayer: 'app_data',
      userImpact: 'startup_failed',
      recoveryState: 'not_recovered',
      owner: 'config',
      severity: 'P1',
    })
    await setUp.reporter.recordError(error, descriptor, { reason: 'Firebase app initialization error' })
    return false
  }
}

export async function applyAnalyticsDebugMode(setUp: FirebaseSetUp): Promise<void> {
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
      originLayer: 'native_bridge',
      isRecovered: true,
      userImpact: 'none',
      recoveryState: 'recovered_with_default',
      owner: 'config',
      severity: 'P4',
    })
    await setUp.reporter.recordError(error, descriptor, { reason: 'Firebase debug mode configuration error' })
  }
}

/** The id of the project's user on this device, who is nobody in particular. */
export async function ensureAnonymousFirebaseAuth(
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
      originLayer: 'app_data',
      isRecovered: true,
      userImpact: 'degraded_experience',
      recoveryState: 'user_retry_required',
      owner: 'sdk',
      severity: 'P3',
    })
    await reporter.recordError(error, descriptor, { reason: 'Firebase auth ensure error' })
    return undefined
  }
}

function isDuplicateApp(error: unknown): boolean {
  return /\[core\/duplicate-app\]|already exists/i.test(errorText(error))
}
