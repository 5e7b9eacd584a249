import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import type { Environment } from '@/core/config/environment'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { defaultJsonHeaders } from '@/core/network/client/apiHeaders'
import { ApiException } from '@/core/network/failures/ApiException'
import type { ReaderCredential } from '@/core/session/ReaderCredential'
import { figureOf } from '@/core/text/figureOf'
import { isJsonObject, listOf, requiredMap } from '@/core/text/json'
import { readData } from '@/core/text/readData'
import type { Article } from '@/features/news/model/Article'
import { articleItemFromJson } from '@/features/news/model/articleFromJson'
import { newNewsOf } from '@/features/sections/data/newNewsOf'
import { categoriesFromJson, type MyNewsCategory } from './MyNewsCategory'

interface Needs {
  /** Asks in the reader's name. */
  api: Pick<ApiClient, 'get' | 'getJson' | 'post' | 'invalidateUrl' | 'reportFailure'>
  environment: Pick<Environment, 'get'>
  lifetimes: Pick<CacheLifetimes, 'of'>
}

/** The topics that there are, and those of one reader. */
const ofAll: ReaderCredential = { server: 'API_PREFERENCES_NEWS', token: 'account' }
const ofReader: ReaderCredential = { server: 'API_PREFERENCES_NEWS', token: 'profile', tellsWebApp: true }
const client = 'client_id=zizidedavivevevivorur'
const feature = 'my_news'
const newsAtOnce = 30
/** Devices that write at once take turns, and are done long before. */
const mostTurns = 6

/** What the newspaper knows of a reader's topics. Each call rejects when it can't be had. */
export class MyNewsDatasource {
  constructor(private readonly needs: Needs) {}

  /** All topics that there are. */
  getCategories(): Promise<MyNewsCategory[]> {
    return this.ask('sections/get-all', categoriesFromJson, {
      lifetime: this.needs.lifetimes.of('cache_ttl_mynews_categories_minutes'),
      credential: ofAll,
    })
  }

  /** The newest stories of the reader's topics. One that belongs to two of them comes twice, and is read once. */
  getNewsByPreferences({ noCache = false } = {}): Promise<Article[]> {
    const address = `general-news/get-by-user?quantity=${newsAtOnce}&${client}`
    return this.ask(address, (json) => newNewsOf(readData(json, articleItemFromJson)), {
      lifetime: this.needs.lifetimes.of('cache_ttl_mynews_news_minutes'),
      credential: ofReader,
      forceRefresh: noCache,
    })
  }

  /** The ids of the topics that the reader has chosen, on whichever device. */
  async getPreferenceIds({ noCache = false } = {}): Promise<string[]> {
    return (await this.readChoice(noCache)).ids
  }

  /**
   * Changes the choice as it is now, and gives what it became. Another device may do the same at this moment, and each
   * would undo what the other did: so the newspaper takes a change only to what was read (`If-Match`), and whoever came
   * second reads again. One that can't tell versions apart is asked afterwards whether the change stands. Rejects when the
   * others were faster each time.
   */
  async changePreferenceIds(
    change: (ids: readonly string[]) => readonly string[],
  ): Promise<readonly string[]> {
    let wanted: readonly string[] = []
    let isTaken = false
    for (let turn = 0; turn < mostTurns; turn++) {
      const { ids, version } = await this.readChoice(true)
      wanted = change(ids)
      if (isSameChoice(ids, wanted)) return ids
      isTaken = await this.writeChoice(wanted, version)
      if (isTaken && version) return wanted
    }
    if (!isTaken) throw ApiException.forStatus(412)
    return wanted
  }

  private async readChoice(noCache: boolean): Promise<{ ids: string[]; version?: string }> {
    const { api, lifetimes } = this.needs
    const address = this.addressOf(`user-themes/get?${client}`)
    try {
      const answer = await api.get(address, {
        lifetime: lifetimes.of('cache_ttl_ids_sections_preferences_minutes'),
        forceRefresh: noCache,
        headers: this.headers,
        credential: ofReader,
      })
      // A proxy that packs the answer makes its version a weak one (`W/`): no condition holds for that.
      const version = answer.headers.get('ETag')?.match(/^(?!W\/).+/)?.[0]
      // Nobody has chosen anything yet.
      if (answer.status === 204 || answer.status === 404) return { ids: [], version }
      if (!answer.ok) throw ApiException.forStatus(answer.status)
      return { ids: idsFromJson(answer.json()), version }
    } catch (error) {
      api.reportFailure(address, error, { method: 'GET', feature })
      // A damaged answer that is kept would meet the reader again at every new attempt.
      if (!(error instanceof ApiException)) api.invalidateUrl(address)
      throw error
    }
  }

  /** False when the choice was another one by then. */
  private async writeChoice(sections: readonly string[], version: string | undefined): Promise<boolean> {
    const { api } = this.needs
    const address = this.addressOf(`user-themes/set?${client}`)
    const headers = version ? { ...this.headers, 'If-Match': version } : this.headers
    try {
      const { status } = await api.post(address, { sections }, { headers, credential: ofReader })
      if (status === 412) return false
      if (status !== 200 && status !== 201) throw ApiException.forStatus(status)
    } catch (error) {
      api.reportFailure(address, error, { method: 'POST', feature })
      throw error
    }
    api.invalidateUrl(this.addressOf('user-themes/get'))
    api.invalidateUrl(this.addressOf('general-news/get-by-user'))
    return true
  }

  private ask<T>(
    path: string,
    decode: (json: unknown) => T,
    options: { lifetime: number; credential: ReaderCredential; forceRefresh?: boolean },
  ): Promise<T> {
    const { api } = this.needs
    const request = { ...options, headers: this.headers, feature }
    return api.getJson(this.addressOf(path), decode, request)
  }

  private addressOf(path: string) {
    return `${this.needs.environment.get('API_PREFERENCES_NEWS') ?? ''}profiling/v1/${path}`
  }

  private get headers(): Record<string, string> {
    const key = this.needs.environment.get('API_KEY_MY_NEWS')
    return key ? { 'X-API-Key': key, ...defaultJsonHeaders } : defaultJsonHeaders
  }
}

/** Changes are made to this list, so a damaged one must not pass for a choice. */
function idsFromJson(json: unknown): string[] {
  const { data } = requiredMap(json)
  const ids = listOf((isJsonObject(data) ? data.sections : data) || [])
  if (!ids) throw new TypeError('A list was expected')
  return [...new Set(ids.map((id) => figureOf(id).trim()).filter(Boolean))]
}

export const isSameChoice = (one: readonly string[], other: readonly string[]) =>
  one.length === other.length && one.every((id) => other.includes(id))
