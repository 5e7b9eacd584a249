export interface FetchSettings {
  /** Milliseconds. */
  readonly fetchTimeout: number
  /** An answer younger than this, in milliseconds, is not asked for again. */
  readonly minimumFetchInterval: number
}

export type FetchStatus = 'success' | 'failure' | 'throttled' | 'never'

/** Where the newsroom publishes its switches and texts. */
export interface RemoteConfigClient {
  /** Every published value as text; nothing while this device has never received any. */
  readonly activeValues: Readonly<Record<string, string>> | undefined
  readonly lastFetchStatus: FetchStatus
  /** Of the last successful fetch, in milliseconds since the epoch. */
  readonly lastFetchTime: number | undefined
  applySettings(settings: FetchSettings): Promise<void>
  /** True when values changed. Rejects when the newsroom can't be reached. */
  fetchAndActivate(): Promise<boolean>
}
