import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import { nativeSdk } from '../nativeSdk/nativeSdk'
import type { PushTags } from './PushTags'

type OneSignalSdk = typeof import('react-native-onesignal')

/** Nothing in a build without the push service. Until that has started, each call rejects. */
export function openPushTags(_: DiagnosticsNotebook): PushTags | undefined {
  const sdk = nativeSdk('OneSignal', () => require('react-native-onesignal') as OneSignalSdk)
  if (!sdk) return undefined
  const { User } = sdk.OneSignal
  return {
    async isSubscribed() {
      const { pushSubscription } = User
      return (await pushSubscription.getOptedInAsync()) && Boolean(await pushSubscription.getIdAsync())
    },
    add: async (tags) => User.addTags({ ...tags }),
    remove: async (names) => User.removeTags([...names]),
    read: async () => ({ ...(await User.getTags()) }),
  }
}
