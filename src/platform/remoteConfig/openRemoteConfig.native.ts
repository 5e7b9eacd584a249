import type { FetchStatus, RemoteConfigClient } from './RemoteConfigClient'

type RemoteConfigSdk = typeof import('@react-native-firebase/remote-config')

const statusOfSdk: Record<string, FetchStatus> = {
  success: 'success',
  failure: 'failure',
  throttled: 'throttled',
}

/** Firebase Remote Config; a build without it keeps to the built-in values. */
export function openRemoteConfig(_documentUrl: string): RemoteConfigClient {
  return firebaseClient() ?? unpublished
}

function firebaseClient(): RemoteConfigClient | undefined {
  try {
    const sdk: RemoteConfigSdk = require('@react-native-firebase/remote-config')
    const config = sdk.getRemoteConfig()
    return {
      get activeValues() {
        const published = Object.entries(sdk.getAll(config)).filter(
          ([, value]) => value.getSource() === 'remote',
        )
        if (published.length === 0) return undefined
        return Object.fromEntries(published.map(([key, value]) => [key, value.asString()]))
      },
      get lastFetchStatus() {
        return statusOfSdk[sdk.lastFetchStatus(config)] ?? 'never'
      },
      get lastFetchTime() {
        const time = sdk.fetchTimeMillis(config)
        return time > 0 ? time : undefined
      },
      applySettings: ({ fetchTimeout, minimumFetchInterval }) =>
        sdk.setConfigSettings(config, {
          fetchTimeMillis: fetchTimeout,
          minimumFetchIntervalMillis: minimumFetchInterval,
        }),
      fetchAndActivate: () => sdk.fetchAndActivate(config),
    }
  } catch {
    return undefined
  }
}

const unpublished: RemoteConfigClient = {
  activeValues: undefined,
  lastFetchStatus: 'never',
  lastFetchTime: undefined,
  applySettings: async () => undefined,
  fetchAndActivate: async () => false,
}
