import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import type { Environment } from '@/core/config/environment'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { ApiException } from '@/core/network/failures/ApiException'
import { isJsonObject } from '@/core/text/json'
import { writtenLines } from '@/features/news/html/writtenLines'

const feature = 'article_summary'

/** Short versions of articles, written by a machine: one server writes them, another one keeps them. */
export class ArticleSummaryDatasource {
  constructor(
    private readonly api: Pick<ApiClient, 'get' | 'getJson' | 'reportFailure'>,
    private readonly lifetimes: Pick<CacheLifetimes, 'of'>,
    private readonly environment: Pick<Environment, 'get'>,
  ) {}

  /** The summary of an article, written first if need be. Both answers are kept, so asking ahead costs nothing later. */
  async getSummaryArticle(id: number): Promise<string> {
    await this.generateSummaryArticle(id)
    const address = `${this.environment.get('API_URL_SUMMARY') ?? ''}articles/${id}.json`
    return this.api.getJson(address, decodeSummary, {
      lifetime: this.lifetimes.of('cache_ttl_article_summary_hours'),
      feature,
    })
  }

  /** Only that it was accepted counts; what the server says besides is not read. */
  private async generateSummaryArticle(id: number): Promise<void> {
    const address = `${this.environment.get('API_SUMMARY') ?? ''}api/ArticleSummary?id=${id}`
    try {
      const { ok, status } = await this.api.get(address)
      if (!ok) throw ApiException.forStatus(status)
    } catch (error) {
      this.api.reportFailure(address, error, { method: 'GET', feature, recovered: true })
      throw error
    }
  }

  /** The summary read aloud. */
  audioUrlOf(id: number): string {
    return `${this.environment.get('API_URL_RESUMEN') ?? ''}${id}/summary_${id}.mp3`
  }
}

function decodeSummary(json: unknown): string {
  const summary = isJsonObject(json) ? (json.Summary ?? '') : undefined
  if (typeof summary !== 'string') throw new TypeError('A summary must be a text')
  return writtenLines(summary)
}
