import { NativeModules, Platform } from 'react-native'
import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import { nativeSdk } from '../nativeSdk/nativeSdk'
import { type CleverTapSdk, notificationChannel } from './CleverTapSdk'

type Library = typeof import('clevertap-react-native')

/** Nothing in a build without the service's keys, which are in the phone's own part of the app. */
export function openCleverTap(_: DiagnosticsNotebook): CleverTapSdk | undefined {
  const sdk = nativeSdk('CleverTapReact', () => require('clevertap-react-native') as Library)
  if (!sdk) return undefined
  return {
    start() {
      sdk.setDebugLevel(0)
      sdk.enableDeviceNetworkInfoReporting(true)
      const { id, name, description, importance } = notificationChannel
      if (Platform.OS === 'android') sdk.createNotificationChannel(id, name, description, importance, true)
    },
    // The library writes into what it is given.
    recordEvent: (name, properties) => sdk.recordEvent(name, { ...properties }),
    setProfile: (properties) => sdk.profileSet({ ...properties }),
    onUserLogin: (profile) => sdk.onUserLogin({ ...profile }),
    // An empty list is refused on both systems, and the one before it would stay.
    setMultiValues: (name, values) =>
      values.length > 0
        ? sdk.profileSetMultiValuesForKey([...values], name)
        : sdk.profileRemoveValueForKey(name),
    removeValue: (name) => sdk.profileRemoveValueForKey(name),
    setLocation: (latitude, longitude) => sdk.setLocation(latitude, longitude),
    // The library's own function would print the token.
    setPushToken: (token) => NativeModules.CleverTapReact.setFCMPushTokenAsString(token),
  }
}
