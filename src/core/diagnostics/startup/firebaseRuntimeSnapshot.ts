import type { Firebase, FirebaseApp, FirebaseOptions } from '@/platform/firebase/Firebase'
import { log } from '../log'
import { ErrorDescriptor } from '../reports/ErrorDescriptor'
import type { ErrorReporter } from '../reports/ErrorReporter'
import { errorText } from '../reports/errorText'
import { hashSha256Hex } from '../reports/hashSha256Hex'

/**
 * Tells which project this build talks to, and in every report whether it is the one that it was made for: a build
 * without settings of its own has only the project's files to go by.
 */
export async function syncFirebaseRuntimeSnapshot(
  firebase: Firebase,
  options: FirebaseOptions | undefined,
  reporter: ErrorReporter,
): Promise<void> {
  const active = firebase.runningApp()
  if (!active) return
  try {
    const apps = {
      active_app_name: active.name,
      active_project_id: active.projectId,
      active_app_id: active.appId,
      active_bundle_id: active.bundleId,
    }
    if (options) await compare(active, options, apps, reporter)
    else reporter.logDiagnosticEvent('firebase_runtime_snapshot', { fields: apps })
    await recordInstallationId(firebase, reporter)
  } catch (error) {
    const descriptor = new ErrorDescriptor({
      feature: 'firebase_runtime_diagnostics',
      action: 'sync_runtime_snapshot',
      isRecovered: true,
      originLayer: 'app_data',
    })
    await reporter.recordError(error, descriptor, { reason: 'firebase_runtime_diagnostics_error' })
  }
}

async function compare(
  active: FirebaseApp,
  options: FirebaseOptions,
  known: Readonly<Record<string, string>>,
  reporter: ErrorReporter,
) {
  const matches = active.appId === options.appId && active.projectId === options.projectId
  const apps = {
    ...known,
    expected_project_id: options.projectId,
    expected_app_id: options.appId,
    expected_bundle_id: '',
  }
  const keys = Object.entries(apps).map(([key, value]) => [`firebase_${key}`, value])
  await reporter.setCustomKeys({
    ...Object.fromEntries(keys),
    firebase_app_matches_expected: String(matches),
  })
  reporter.logDiagnosticEvent('firebase_runtime_snapshot', { fields: { ...apps, matches_expected: matches } })
  if (!matches) log.debug(`⚠️ Firebase runtime mismatch. Active app=${active.appId} expected=${options.appId}`)
}

async function recordInstallationId(firebase: Firebase, reporter: ErrorReporter): Promise<void> {
  const id = await readInstallationId(firebase)
  log.debug(`🔥 Firebase Installation ID (FID): ${id ?? 'no disponible'}`)
  await reporter.setCustomKeys({
    firebase_installation_id: id ?? '',
    firebase_installation_available: String(id !== undefined),
  })
  if (id === undefined) reporter.logEventWithFields('firebase_installation_id_unavailable', {})
  else {
    const fid_hash = hashSha256Hex(id).slice(0, 32)
    reporter.logEventWithFields('firebase_installation_id_ready', { fid_hash })
  }
}

async function readInstallationId(firebase: Firebase): Promise<string | undefined> {
  try {
    return await firebase.installationId()
  } catch (error) {
    log.debug(`❌ Error obteniendo Firebase Installation ID: ${errorText(error)}`)
    return undefined
  }
}
