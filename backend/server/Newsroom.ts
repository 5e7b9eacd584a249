import type { Content } from '../edition/Edition'
import type { Readers } from '../readers/Readers'
import type { AppPage } from './appPage/AppPage'
import type { RemoteConfig } from './RemoteConfig'
import type { Server } from './Server'

/** What the services share. */
export interface Newsroom {
  readonly content: Content
  readonly clock: () => Date
  readonly remoteConfig: RemoteConfig
  readonly readers: Readers
  /** For pictures and recordings, which can be made again. */
  readonly cacheFolder: string
  /** For what must go on after a restart. Without it, all is forgotten at the end. */
  readonly keptFolder?: string
  /** Folder of the built app. It stays the same for as long as the newsroom runs. */
  readonly app: string
  /** That of the build before, whose pages are still open somewhere. */
  readonly earlierApp?: string
  readonly appPage: AppPage
  /** For whoever watches it run. */
  readonly log: (line: string) => void
  /** Where the stand-ins for other companies' services are. Known as soon as somebody can ask. */
  outsidePort: number
  /** The newspaper's own. */
  port: number
}

/** Everything below one base address. Services know the newsroom, but not each other. */
export type Service = (server: Server, newsroom: Newsroom) => Promise<void>
