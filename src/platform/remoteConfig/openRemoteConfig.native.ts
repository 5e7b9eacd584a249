import * as sdk from '@react-native-firebase/remote-config'
import { hasFirebaseApp } from '../firebase/hasFirebaseApp'
import { DocumentRemoteConfig } from './DocumentRemoteConfig'
import type { FetchStatus, RemoteConfigClient } from './RemoteConfigClient'

const statusOfSdk: Record<string, FetchStatus> = {
  success: 'success',
  failure: 'failure',
  throttled: 'throttled',
}

/** Firebase Remote Config, once the project is connected; without one, the document that browsers read as well. */
export function openRemoteConfig(documentUrl: string): RemoteConfigClient {
  const document = new DocumentRemoteConfig(documentUrl)
  let service: RemoteConfigClient | undefined
  const client = () => {
    service ??= firebaseClient()
    return service ?? document
  }
  return {
    get activeValues() {
      return client().activeValues
    },
    get lastFetchStatus() {
      return client().lastFetchStatus
    },
    get lastFetchTime() {
      return client().lastFetchTime
    },
    applySettings: (settings) => client().applySettings(settings),
    fetchAndActivate: () => client().fetchAndActivate(),
  }
}

function firebaseClient(): RemoteConfigClient | undefined {
  if (!hasFirebaseApp()) return undefined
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
      return statusOfSdk[config.lastFetchStatus] ?? 'never'
    },
    get lastFetchTime() {
      return config.fetchTimeMillis > 0 ? config.fetchTimeMillis : undefined
    },
    async applySettings({ fetchTimeout, minimumFetchInterval }) {
      config.settings = { fetchTimeoutMillis: fetchTimeout, minimumFetchIntervalMillis: minimumFetchInterval }
      // Brings the values of the last visit. On Android `ensureInitialized` fetches, and all other native calls wait for it.
      await sdk.activate(config)
    },
    fetchAndActivate: () => sdk.fetchAndActivate(config),
  }
}
