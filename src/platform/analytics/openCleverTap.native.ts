import { nativeSdk } from '../nativeSdk/nativeSdk'
import type { AnalyticsReceiver } from './AnalyticsReceiver'

type CleverTapSdk = typeof import('clevertap-react-native')

/** Nothing in a build without the service's keys, which are in the phone's own part of the app. */
export function openCleverTap(): AnalyticsReceiver | undefined {
  const sdk = nativeSdk('CleverTapReact', () => require('clevertap-react-native') as CleverTapSdk)
  if (!sdk) return undefined
  sdk.setDebugLevel(0)
  sdk.enableDeviceNetworkInfoReporting(true)
  return {
    name: 'CleverTap',
    logEvent: async (name, parameters) => sdk.recordEvent(name, parameters),
    setUserProperty: async (name, value) => sdk.profileSet({ [name]: value }),
  }
}
