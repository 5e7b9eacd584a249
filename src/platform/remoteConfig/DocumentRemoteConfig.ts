import { withTimeLimit } from '@/core/network/client/withTimeLimit'
import { freshRequest } from '../freshRequest/freshRequest'
import type { KeptText } from '../keptText/KeptText'
import { openKeptText } from '../keptText/openKeptText'
import { publishedValues } from './publishedValues'
import type { FetchSettings, FetchStatus, RemoteConfigClient } from './RemoteConfigClient'

interface Surroundings {
  /** Keeps the last document, for a start without a network. */
  readonly memory: KeptText
  readonly fetch: typeof fetch
  readonly clock: () => number
}

/** Reads the published values from one JSON document of the newsroom. */
export class DocumentRemoteConfig implements RemoteConfigClient {
  activeValues: Readonly<Record<string, string>> | undefined
  lastFetchStatus: FetchStatus = 'never'
  lastFetchTime: number | undefined
  private settings: FetchSettings = { fetchTimeout: 60_000, minimumFetchInterval: 0 }

  constructor(
    private readonly url: string,
    private readonly parts: Surroundings = {
      memory: openKeptText('remote-config'),
      fetch: (...request) => fetch(...request),
      clock: Date.now,
    },
  ) {
    this.recall()
  }

  async applySettings(settings: FetchSettings) {
    this.settings = settings
  }

  async fetchAndActivate(): Promise<boolean> {
    const age = this.parts.clock() - (this.lastFetchTime ?? Number.NEGATIVE_INFINITY)
    // A clock that was set back must not silence the newsroom.
    if (age >= 0 && age < this.settings.minimumFetchInterval) return false
    try {
      return this.activate(await this.load())
    } catch (error) {
      this.lastFetchStatus = 'failure'
      throw error
    }
  }

  private load(): Promise<Record<string, string>> {
    return withTimeLimit(this.settings.fetchTimeout, async (signal) => {
      const response = await this.parts.fetch(this.url, { ...freshRequest, signal })
      if (!response.ok) throw new Error(`The remote configuration answered ${response.status}`)
      return publishedValues(await response.json())
    })
  }

  private activate(values: Record<string, string>): boolean {
    const hasChanged = JSON.stringify(values) !== JSON.stringify(this.activeValues)
    this.activeValues = values
    this.lastFetchStatus = 'success'
    this.lastFetchTime = this.parts.clock()
    this.parts.memory.write(JSON.stringify({ fetchedAt: this.lastFetchTime, values }))
    return hasChanged
  }

  private recall() {
    try {
      const { fetchedAt, values } = JSON.parse(this.parts.memory.read() ?? '')
      this.activeValues = publishedValues(values)
      this.lastFetchTime = Number(fetchedAt)
      this.lastFetchStatus = 'success'
    } catch {
      // Nothing kept yet, or nothing readable: the next fetch decides.
    }
  }
}
