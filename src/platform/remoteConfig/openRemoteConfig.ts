import { DocumentRemoteConfig } from './DocumentRemoteConfig'
import type { RemoteConfigClient } from './RemoteConfigClient'

/** `documentUrl` is where a browser finds the published values. */
export const openRemoteConfig = (documentUrl: string): RemoteConfigClient =>
  new DocumentRemoteConfig(documentUrl)
