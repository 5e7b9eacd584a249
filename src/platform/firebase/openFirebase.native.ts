import {
  getAnalytics,
  logEvent,
  setAnalyticsCollectionEnabled,
  setUserId,
  setUserProperty,
} from '@react-native-firebase/analytics'
import { getApps, initializeApp } from '@react-native-firebase/app'
import { getAuth, signInAnonymously } from '@react-native-firebase/auth'
import { NativeModules } from 'react-native'
import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import { absentFirebase } from './absentFirebase'
import type { Firebase } from './Firebase'
import { hasFirebaseApp } from './hasFirebaseApp'

interface DebugChannel {
  enableDebugMode(): Promise<unknown>
  disableDebugMode(): Promise<unknown>
  getInstallationId(): Promise<unknown>
}

export function openFirebase(notebook: DiagnosticsNotebook): Firebase {
  if (!hasFirebaseApp()) return absentFirebase(notebook)
  const debugChannel: DebugChannel | undefined = NativeModules['com.kovarelo/firebase_debug']

  return {
    isAvailable: true,

    runningApp() {
      const running = getApps().find((candidate) => candidate.name === '[DEFAULT]')
      if (!running) return undefined
      const { appId = '', projectId = '' } = running.options
      const { iosBundleId } = running.options as { iosBundleId?: string }
      return { name: running.name, appId, projectId, bundleId: iosBundleId ?? '' }
    },

    async initialise(options) {
      await initializeApp(options)
    },

    enableAnalytics: async () => setAnalyticsCollectionEnabled(getAnalytics(), true),
    logEvent: async (name, parameters) => logEvent(getAnalytics(), name, parameters),
    setUserProperty: async (name, value) => setUserProperty(getAnalytics(), name, value),
    setUserId: async (pseudonym) => setUserId(getAnalytics(), pseudonym),

    async installationId() {
      const id = await debugChannel?.getInstallationId()
      return (typeof id === 'string' && id.trim()) || undefined
    },

    async setDebugMode(enabled) {
      const answer = await (enabled ? debugChannel?.enableDebugMode() : debugChannel?.disableDebugMode())
      return answer === true
    },

    async signInAnonymously() {
      const { currentUser } = getAuth()
      if (currentUser) return { id: currentUser.uid, isNew: false }
      const { user } = await signInAnonymously(getAuth())
      return { id: user.uid, isNew: true }
    },
  }
}
