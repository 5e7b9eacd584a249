import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import type { Firebase } from './Firebase'

/** Keeps what would have been sent where a developer can read it. */
export function absentFirebase(notebook: DiagnosticsNotebook): Firebase {
  return {
    isAvailable: false,
    runningApp: () => undefined,
    initialise: async () => undefined,
    enableAnalytics: async () => undefined,
    logEvent: async (name, parameters) => notebook.noteEvent(name, parameters),
    setUserProperty: async (name, value) => notebook.noteEvent('user_property', { [name]: value }),
    setUserId: async (pseudonym) => notebook.noteEvent('user_id', { id: pseudonym }),
    installationId: async () => undefined,
    setDebugMode: async () => false,
    signInAnonymously: async () => undefined,
  }
}
