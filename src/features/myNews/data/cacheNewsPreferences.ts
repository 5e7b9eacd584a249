import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import type { Environment } from '@/core/config/environment'
import { log } from '@/core/diagnostics/log'
import type { ApiClient } from '@/core/network/client/ApiClient'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { isJsonObject } from '@/core/text/json'

/** Where a reader has put a category of news. Named as the account API and earlier versions of the app have it. */
interface NewsCategoryPosition {
  id_category: number
  position: number
}

interface Needs {
  /** Asks in the reader's name. */
  api: Pick<ApiClient, 'getJson'>
  environment: Pick<Environment, 'get'>
  lifetimes: Pick<CacheLifetimes, 'of'>
  preferences: Pick<SharedPreferencesService, 'setText'>
}

/** Keeps the order in which the reader's account has the categories of news. A sign-in never fails for it. */
export async function cacheNewsPreferences({
  api,
  environment,
  lifetimes,
  preferences,
}: Needs): Promise<void> {
  try {
    const address = `${environment.get('API_AUTH') ?? ''}v2/preferences`
    const positions = await api.getJson(address, positionsFromJson, {
      lifetime: lifetimes.of('cache_ttl_news_preferences_minutes'),
      credential: { server: 'API_AUTH', token: 'renewal' },
      feature: 'news_preferences',
      recovered: true,
    })
    await preferences.setText('menu_preferences_cache', JSON.stringify(positions))
  } catch (error) {
    log.debug(`error get prefrences ${error}`)
  }
}

function positionsFromJson(json: unknown): NewsCategoryPosition[] {
  const list = ['data', 'preferences', 'categories_position'].reduce(
    (inside: unknown, key) => (isJsonObject(inside) ? inside[key] : undefined),
    json,
  )
  if (!Array.isArray(list)) throw new TypeError('A list of positions was expected')
  return list.map((entry) => {
    const { id_category, position } = isJsonObject(entry) ? entry : {}
    if (!Number.isInteger(id_category) || !Number.isInteger(position))
      throw new TypeError('A position needs two whole numbers')
    return { id_category: id_category as number, position: position as number }
  })
}
