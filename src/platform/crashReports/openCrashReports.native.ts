import * as sdk from '@react-native-firebase/crashlytics'
import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import { hasFirebaseApp } from '../firebase/hasFirebaseApp'
import type { CrashReport, CrashReportSink } from './CrashReportSink'
import { notebookCrashReports } from './notebookCrashReports'
import { PackedKeys } from './packedKeys'

/** The service turns the report that follows this key into a crash. */
const FATAL_KEY = 'com.firebase.crashlytics.reactnative.fatal'

/** Of the service's 64 places all else needs 34: see `PackedKeys`. */
const PLACES_FOR_DETAILS = 25

/** The notebook stands in until the project is connected, and stays where there is none. */
export function openCrashReports(notebook: DiagnosticsNotebook): () => CrashReportSink | undefined {
  const standIn = notebookCrashReports(notebook)
  let service: CrashReportSink | undefined
  return () => {
    service ??= crashlytics()
    return service ?? standIn
  }
}

function crashlytics(): CrashReportSink | undefined {
  if (!hasFirebaseApp()) return undefined
  const listener = ErrorUtils.getGlobalHandler()
  const client = sdk.getCrashlytics()
  // The library puts itself before the app's own listener, and would write down whatever was thrown with its secrets.
  ErrorUtils.setGlobalHandler(listener)
  const standing = new PackedKeys()
  const details = new Set<string>()
  /** Of the last report: the next one must not say the same. */
  let former: string[] = []

  const write = async (keys: Record<string, string>) => {
    await sdk.setAttributes(client, keys)
  }
  const hasPlace = (detail: string) => {
    if (details.size < PLACES_FOR_DETAILS) details.add(detail)
    return details.has(detail)
  }
  return {
    async recordError(report) {
      // Here nothing is left out.
      sdk.log(client, `error_keys | ${JSON.stringify({ ...report.keys, ...report.details })}`)
      const placed = Object.entries(report.details).filter(([name]) => hasPlace(name))
      const keys = { ...report.keys, ...Object.fromEntries(placed) }
      const emptied = Object.fromEntries(former.map((name) => [name, '']))
      former = Object.keys(keys)
      // In whole seconds, and later than the report itself.
      const fatal = report.fatal && { [FATAL_KEY]: String(Math.ceil(Date.now() / 1000) + 1) }
      await write({ ...emptied, ...keys, ...fatal }).catch(() => {})
      sdk.recordError(client, errorOf(report), report.name)
      // The library reads the stack before it hands the report over, and tells nobody when it is done.
      // The keys of the next report must not overtake it.
      await new Promise<void>((resolve) => setTimeout(() => resolve(), 0))
    },
    async log(line) {
      sdk.log(client, line)
    },
    setKeys: (keys) => write(standing.set(keys)),
    async setUser(identifier) {
      await sdk.setUserId(client, identifier)
    },
    async enableCollection() {
      await sdk.setCrashlyticsCollectionEnabled(client, true)
    },
  }
}

function errorOf({ name, message, stack }: CrashReport): Error {
  const error = new Error(message)
  error.name = name
  error.stack = stack
  return error
}
