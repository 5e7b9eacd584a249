import { NativeModules } from 'react-native'
import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import { absentFirebase } from './absentFirebase'
import type { Firebase } from './Firebase'
import { firebaseSdk, runningFirebase } from './firebaseSdk'

type AnalyticsSdk = typeof import('@react-native-firebase/analytics')
type AuthSdk = typeof import('@react-native-firebase/auth')

interface DebugChannel {
  enableDebugMode(): Promise<unknown>
  disableDebugMode(): Promise<unknown>
  getInstallationId(): Promise<unknown>
}

export function openFirebase(notebook: DiagnosticsNotebook): Firebase {
  const app = runningFirebase()
  if (!app) return absentFirebase(notebook)

  const analytics = () =>
    firebaseSdk('NativeRNFBTurboAnalytics', () => require('@react-native-firebase/analytics') as AnalyticsSdk)
  const auth = () =>
    firebaseSdk('NativeRNFBTurboAuth', () => require('@react-native-firebase/auth') as AuthSdk)
  const debugChannel: DebugChannel | undefined = NativeModules['com.kovarelo/firebase_debug']

  return {
    isAvailable: true,

    runningApp() {
      const running = app.getApps().find((candidate) => candidate.name === '[DEFAULT]')
      if (!running) return undefined
      const { appId = '', projectId = '' } = running.options
      const { iosBundleId } = running.options as { iosBundleId?: string }
      return { name: running.name, appId, projectId, bundleId: iosBundleId ?? '' }
    },

    async initialise(options) {
      await app.initializeApp(options)
    },

    async enableAnalytics() {
      const sdk = analytics()
      await sdk?.setAnalyticsCollectionEnabled(sdk.getAnalytics(), true)
    },

    async logEvent(name, parameters) {
      const sdk = analytics()
      await sdk?.logEvent(sdk.getAnalytics(), name, parameters)
    },

    async setUserProperty(name, value) {
      const sdk = analytics()
      await sdk?.setUserProperty(sdk.getAnalytics(), name, value)
    },

    async setUserId(pseudonym) {
      const sdk = analytics()
      await sdk?.setUserId(sdk.getAnalytics(), pseudonym)
    },

    async installationId() {
      const id = await debugChannel?.getInstallationId()
      return (typeof id === 'string' && id.trim()) || undefined
    },

    async setDebugMode(enabled) {
      const answer = await (enabled ? debugChannel?.enableDebugMode() : debugChannel?.disableDebugMode())
      return answer === true
    },

    async signInAnonymously() {
      const sdk = auth()
      if (!sdk) return undefined
      const { currentUser } = sdk.getAuth()
      if (currentUser) return { id: currentUser.uid, isNew: false }
      const { user } = await sdk.signInAnonymously(sdk.getAuth())
      return { id: user.uid, isNew: true }
    },
  }
}
