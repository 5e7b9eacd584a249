import { WebStorageArea } from '../preferences/WebStorageArea'
import { DocumentRemoteConfig } from './DocumentRemoteConfig'
import type { RemoteConfigClient } from './RemoteConfigClient'

/** `documentUrl` is where a browser finds the published values. */
export function openRemoteConfig(documentUrl: string): RemoteConfigClient {
  return new DocumentRemoteConfig({
    url: documentUrl,
    memory: new WebStorageArea(() => localStorage, 'kovarelo-remote-config.'),
    fetch: (...request) => fetch(...request),
    clock: Date.now,
  })
}
