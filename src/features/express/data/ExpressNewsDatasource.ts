import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import { log } from '@/core/diagnostics/log'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { listOf } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import { type ExpressNewsItem, expressNewsItemFromJson } from './ExpressNewsItem'

const address = 'servicios/feeds/kv-express/10'

/** The bulletin "En 3 minutos", as the newsroom put it together. */
export class ExpressNewsDatasource {
  constructor(
    private readonly api: Pick<ApiClient, 'getJson' | 'reportFailure'>,
    private readonly lifetimes: Pick<CacheLifetimes, 'of'>,
  ) {}

  /** A reader who comes back after so long gets the newest bulletin. */
  get lifetime(): number {
    return this.lifetimes.of('cache_ttl_news_express_minutes')
  }

  fetchExpressNews(forceRefresh = false): Promise<ExpressNewsItem[]> {
    return this.api.getJson(address, (json) => this.read(json), {
      lifetime: this.lifetime,
      forceRefresh,
      feature: 'express_news',
    })
  }

  /** A damaged item costs that item and one report. */
  private read(json: unknown): ExpressNewsItem[] {
    if (!listOf(json)) throw new TypeError('The bulletin must be a list')
    return readEach(json, expressNewsItemFromJson, (error) => {
      log.debug(`[EXPRESS] Damaged item left out: ${error}`)
      this.api.reportFailure(`${address} [item]`, error, { method: 'GET', feature: 'express_news' })
    })
  }
}
