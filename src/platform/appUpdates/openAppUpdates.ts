import { requireOptionalNativeModule } from 'expo'
import type { ExpoInAppUpdatesModuleType } from 'expo-in-app-updates/build/ExpoInAppUpdates.types'
import { BackHandler, Platform } from 'react-native'
import type { AppUpdates } from './AppUpdates'

export function openAppUpdates(): AppUpdates | undefined {
  return Platform.OS === 'ios' ? appStore : playStore()
}

/** The library's own entry fails where the app was built without it, so its module is asked for by name. */
function playStore(): AppUpdates | undefined {
  const store = requireOptionalNativeModule<ExpoInAppUpdatesModuleType>('ExpoInAppUpdates')
  if (!store) return undefined
  return {
    async checkForUpdate() {
      const { updateAvailable, immediateAllowed = false } = await store.checkForUpdate()
      return { updateAvailable, immediateUpdateAllowed: immediateAllowed }
    },
    // The other kind of update would begin the app anew in the middle of an article.
    startImmediateUpdate: () => store.startUpdate(store.IMMEDIATE),
    closeApp: () => BackHandler.exitApp(),
  }
}

/** The library would take the app's number from the build; the newsroom publishes it. */
const appStore: AppUpdates = {
  async checkForUpdate(appId) {
    if (!/^\d+$/.test(appId)) return undefined
    const answer = await fetch(`https://itunes.apple.com/lookup?id=${appId}&country=co&_=${Date.now()}`, {
      credentials: 'omit',
    })
    if (!answer.ok) throw new Error(`The App Store answers ${answer.status}`)
    const version: unknown = (await answer.json())?.results?.[0]?.version
    return typeof version === 'string' ? { storeVersion: version, immediateUpdateAllowed: false } : undefined
  },
  startImmediateUpdate: async () => false,
}
