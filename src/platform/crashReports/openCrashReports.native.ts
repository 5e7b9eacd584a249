import * as sdk from '@react-native-firebase/crashlytics'
import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import { hasFirebaseApp } from '../firebase/hasFirebaseApp'
import type { CrashReport, CrashReportSink } from './CrashReportSink'
import { notebookCrashReports } from './notebookCrashReports'

/** The service turns the report that follows this key into a crash. */
const FATAL_KEY = 'com.firebase.crashlytics.reactnative.fatal'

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
  return {
    async recordError(report) {
      if (report.fatal) {
        // In whole seconds, and later than the report itself.
        await sdk.setAttribute(client, FATAL_KEY, String(Math.ceil(Date.now() / 1000) + 1))
      }
      sdk.recordError(client, errorOf(report), report.name)
      // The library reads the stack before it hands the report over, and tells nobody when it is done.
      // The keys of the next report must not overtake it.
      await new Promise<void>((resolve) => setTimeout(() => resolve(), 0))
    },
    async log(line) {
      sdk.log(client, line)
    },
    async setKey(key, value) {
      await sdk.setAttribute(client, key, value)
    },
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
