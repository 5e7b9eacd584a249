import { makeObservable, observableStruct, runInAction } from 'mobx'
import { wait } from '@/core/async/wait'
import { log } from '@/core/diagnostics/log'
import { clamp } from '@/core/numbers/clamp'
import { lenientBoolean } from '@/core/text/json'
import { repairAccents } from '@/core/text/repairAccents'
import { parseTextList } from '@/core/text/textList'
import { hours, minutes, seconds } from '@/core/time/durations'
import type { FetchSettings, RemoteConfigClient } from '@/platform/remoteConfig/RemoteConfigClient'
import type { Connection } from '../network/connection/Connection'
import type {
  FlagKey,
  NumberKey,
  RemoteConfigDefaults,
  RemoteConfigKey,
  TextKey,
} from './remoteConfigDefaults'

const normalFetch: FetchSettings = { fetchTimeout: 60 * seconds, minimumFetchInterval: 1 * hours }

/** So many, a network that comes back has brought them, or a server that was busy. */
const quickAttempts = 5

/**
 * The switches and texts that the newsroom changes without a new version of the app. No reader fails: what
 * wasn't published, or can't be read, is the built-in default.
 *
 * Readers are observable: an `observer` screen that asks for a flag is drawn again when a refresh changes it.
 */
export class RemoteConfigService {
  private published: Readonly<Record<string, string>> = {}

  constructor(
    private readonly client: RemoteConfigClient,
    private readonly defaults: RemoteConfigDefaults,
    private readonly connection?: Pick<Connection, 'whenBack'>,
  ) {
    makeObservable<this, 'published'>(this, { published: observableStruct })
    this.adoptValues()
  }

  /** What the last visit has brought: a phone tells it only when asked. Never rejects. */
  async recall(): Promise<void> {
    await this.restoreFetchSettings()
    this.adoptValues()
  }

  /** At start-up. As long as nothing newer can be had, the values of the last visit hold, else the defaults. */
  async initialise(attempt = 1): Promise<void> {
    try {
      await this.fetch(normalFetch)
    } catch (error) {
      log.debug(`RemoteConfigService: Error fetching Remote Config: ${error}`)
      // What this device can never have is asked for ever more seldom: the connection's own pauses soon end.
      const pause = attempt < quickAttempts ? 0 : 2 ** (attempt - quickAttempts) * minutes
      this.connection?.whenBack(async () => {
        await wait(pause)
        await this.initialise(attempt + 1)
      }, this)
    }
  }

  /** When the reader pulls the home down. True when new values arrived; never rejects. Younger ones will do. */
  async forceRefresh(youngerThan = 0): Promise<boolean> {
    try {
      return await this.fetch({ ...normalFetch, minimumFetchInterval: youngerThan })
    } catch {
      return false
    } finally {
      await this.restoreFetchSettings()
    }
  }

  get lastFetchStatus() {
    return this.client.lastFetchStatus
  }

  get lastFetchTime() {
    return this.client.lastFetchTime
  }

  /** Somebody in the newsroom has decided it. */
  isPublished(key: RemoteConfigKey): boolean {
    return this.published[key] !== undefined
  }

  getInt(key: NumberKey): number {
    return this.publishedInt(key) ?? this.defaults[key]
  }

  /** A number that may have a fraction. */
  getDouble(key: NumberKey): number {
    const number = Number(this.published[key]?.trim() || Number.NaN)
    return Number.isFinite(number) ? number : this.defaults[key]
  }

  /** A share from 0 to 1, such as a sampling rate. Any other number counts as a slip: the default holds. */
  getShare(key: NumberKey): number {
    const share = this.getDouble(key)
    return share >= 0 && share <= 1 ? share : this.defaults[key]
  }

  /** "true" and "1" are on, in any case and with blanks around; any other text is off. */
  getFlag(key: FlagKey): boolean {
    const text = this.published[key]?.trim() ?? ''
    return text === '' ? this.defaults[key] : lenientBoolean(text, false)
  }

  /** A number within bounds. What was published below 1 counts as a slip: the default holds. */
  getClampedInt(key: NumberKey, lowest: number, highest = Number.MAX_SAFE_INTEGER): number {
    const number = this.publishedInt(key) ?? 0
    return number < 1 ? this.defaults[key] : clamp(number, lowest, highest)
  }

  /** As published, or the default when nothing was. */
  getString(key: RemoteConfigKey): string {
    return this.published[key] ?? String(this.defaults[key])
  }

  /** A text for readers' eyes: never blank when there is a default, and with its accents mended. */
  getText(key: TextKey): string {
    return repairAccents(this.published[key]?.trim() || this.defaults[key])
  }

  /** What can be made of the published text or, where that is nothing, of the default. */
  getParsed<Value>(key: TextKey, parse: (text: string) => Value | undefined): Value | undefined {
    return parse(this.published[key] ?? '') ?? parse(this.defaults[key])
  }

  getStringList(key: TextKey): string[] {
    const items = (text: string) => {
      const list = parseTextList(text)
      return list.length > 0 ? list : undefined
    }
    return this.getParsed(key, items) ?? []
  }

  get isHomeExpressVideoEnabled(): boolean {
    return this.getFlag('home_express_video_enabled')
  }

  get isElectionsMapBottomNavEnabled(): boolean {
    return this.getFlag('elections_map_bottom_nav_enabled')
  }

  /** Days that a declined question about notifications stays quiet. */
  get notificationsSnoozeDays(): number {
    return this.getClampedInt('notifications_soft_prompt_snooze_days', 1)
  }

  private publishedInt(key: NumberKey): number | undefined {
    const text = this.published[key]?.trim() ?? ''
    return /^[+-]?\d+$/.test(text) ? Number(text) : undefined
  }

  private async fetch(settings: FetchSettings): Promise<boolean> {
    await this.client.applySettings(settings)
    // A phone can tell the values of the last visit only from here on.
    this.adoptValues()
    try {
      return await this.client.fetchAndActivate()
    } finally {
      this.adoptValues()
    }
  }

  private adoptValues() {
    runInAction(() => {
      this.published = this.client.activeValues ?? {}
    })
  }

  private async restoreFetchSettings() {
    try {
      await this.client.applySettings(normalFetch)
    } catch (error) {
      log.debug(`RemoteConfigService: Error restoring Remote Config fetch settings: ${error}`)
    }
  }
}
