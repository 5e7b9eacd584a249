import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { formatDateSpanish } from '@/core/time/spanishDates'
import type { Article } from '@/features/news/model/Article'
import type { OpinionData } from './OpinionDay'
import { opinionArticlesFromJson, opinionDataFromJson } from './opinionFromJson'

/** The opinion pages of the week and of any day in the archive. Both reject with a message for the reader. */
export class OpinionFeeds {
  constructor(
    private readonly api: Pick<ApiClient, 'getJson'>,
    private readonly lifetimes: Pick<CacheLifetimes, 'of'>,
  ) {}

  getOpinionData(forceRefresh = false): Promise<OpinionData> {
    return this.api.getJson('servicios/feeds/category/opinion', opinionDataFromJson, {
      lifetime: this.lifetimes.of('cache_ttl_opinion_data_minutes'),
      forceRefresh,
      feature: 'opinion',
    })
  }

  getOpinionArticlesByDate(date: Date, forceRefresh = false): Promise<Article[]> {
    const day = formatDateSpanish(date, 'yyyy-MM-dd')
    return this.api.getJson(`servicios/feeds/articles-by-date/opinion?date=${day}`, opinionArticlesFromJson, {
      lifetime: this.lifetimes.of('cache_ttl_opinion_by_date_minutes'),
      forceRefresh,
      feature: 'opinion',
      // The reader is told and can ask again.
      report: false,
    })
  }
}
