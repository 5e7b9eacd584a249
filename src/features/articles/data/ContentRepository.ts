import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import type { ApiClient } from '@/core/network/client/ApiClient'
import type { ApiErrorHandler } from '@/core/network/failures/ApiErrorHandler'
import { ApiException } from '@/core/network/failures/ApiException'
import { isJsonObject } from '@/core/text/json'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { articleDetailFromJson } from '@/features/news/detail/articleDetailFromJson'
import { isLiveArticle } from './isLiveArticle'
import type { LiveArticleTracker } from './LiveArticleTracker'
import { type SideModule, sideModulesFromJson } from './SideModule'

type ArticleLifetimes = Pick<CacheLifetimes, 'of' | 'article' | 'liveArticleWords'>

export class ContentRepository {
  constructor(
    private readonly api: ApiClient,
    private readonly lifetimes: ArticleLifetimes,
    private readonly liveArticles: LiveArticleTracker,
    private readonly errors: Pick<ApiErrorHandler, 'handleError' | 'noteSuccess'>,
  ) {}

  /** How long an article read now may be shown again without asking. */
  lifetimeOf(id: number): number {
    return this.lifetimes.article(this.liveArticles.isLive(id))
  }

  async getArticleDetail(id: number, forceRefresh = false): Promise<ArticleDetail> {
    const options = { forceRefresh, feature: 'article_detail', lifetime: this.lifetimeOf(id) }
    const request = this.api.getJson(addressOf(id), decodeArticle, options)
    const article = await request.catch((error) => this.fail(error))
    this.errors.noteSuccess()
    this.noteLive(id, article)
    return article
  }

  /** To learn what a link is about. Nobody is told of a failure; `origin` is the host that the link names. */
  async probeArticle(id: number, origin?: string): Promise<ArticleDetail> {
    const address = addressOf(id)
    const article = await this.api.getJson(origin ? `${origin}/${address}` : address, decodeArticle, {
      lifetime: this.lifetimeOf(id),
      feature: 'url_navigation_article_probe',
      recovered: true,
      report: false,
    })
    this.noteLive(id, article)
    return article
  }

  private noteLive(id: number, article: ArticleDetail) {
    if (this.liveArticles.isLive(id) || !isLiveArticle(article, this.lifetimes.liveArticleWords)) return
    this.liveArticles.markLive(id)
    // It was just kept for as long as an ordinary article.
    this.api.invalidateUrl(addressOf(id))
  }

  /** A reader waits for the article, so anything but a plain refusal is told at the top of the screen too. */
  private fail(error: unknown): never {
    if (!(error instanceof ApiException && error.kind === 'status')) this.errors.handleError(error)
    throw error
  }

  /** The lists that stand under every article of a section. */
  getSectionsArticle(section: string, forceRefresh = false): Promise<SideModule[]> {
    const path = section.split('/').map(encodeURIComponent).join('/')
    return this.api.getJson(`servicios/feeds/articles/modules/${path}`, sideModulesFromJson, {
      lifetime: this.lifetimes.of('cache_ttl_sections_minutes'),
      forceRefresh,
      feature: 'article_sections',
      recovered: true,
    })
  }
}

const addressOf = (id: number) => `servicios/feeds/articulo/${id}`

function decodeArticle(json: unknown): ArticleDetail {
  return articleDetailFromJson(isJsonObject(json) ? json.data : undefined)
}
