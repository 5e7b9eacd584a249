import { Platform } from 'react-native'
import { nativeSdk } from '../nativeSdk/nativeSdk'

type Library = typeof import('react-native-appsflyer')

/** Learns from which campaign an installation came. iPhones want the app's number in the store as well. */
export async function startAppsFlyer(devKey: string, appId: string | undefined): Promise<void> {
  if (Platform.OS === 'ios' && !appId) throw new Error('No number of the app in the store')
  const sdk = nativeSdk('RNAppsFlyer', () => require('react-native-appsflyer') as Library)
  // iPhones get the library without that part, where the function doesn't exist: see `$RNAppsFlyerStrictMode`.
  if (Platform.OS === 'android') sdk?.default.disableAdvertisingIdentifier(true)
  const listeners = { onInstallConversionDataListener: true, onDeepLinkListener: true }
  await sdk?.default.initSdk({ devKey, appId, isDebug: false, ...listeners })
}
