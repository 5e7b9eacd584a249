import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import { log } from '@/core/diagnostics/log'
import type { ApiClient } from '@/core/network/client/ApiClient'
import type { ApiErrorHandler } from '@/core/network/failures/ApiErrorHandler'
import { ApiException } from '@/core/network/failures/ApiException'
import { isJsonObject, readEach } from '@/core/text/json'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { articleDetailFromJson } from '@/features/news/detail/articleDetailFromJson'
import { isLiveArticle } from './isLiveArticle'
import type { LiveArticleTracker } from './LiveArticleTracker'
import { type SideModule, sideModuleFromJson } from './SideModule'

type ArticleLifetimes = Pick<CacheLifetimes, 'article' | 'articleSections' | 'liveArticleWords'>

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
    const address = `servicios/feeds/articulo/${id}`
    const options = { forceRefresh, feature: 'article_detail', lifetime: this.lifetimeOf(id) }
    const request = this.api.getJson(address, decodeArticle, options)
    const article = await request.catch((error) => this.fail(error))
    this.errors.noteSuccess()
    if (!this.liveArticles.isLive(id) && isLiveArticle(article, this.lifetimes.liveArticleWords)) {
      this.liveArticles.markLive(id)
      // It was just kept for as long as an ordinary article.
      this.api.invalidateUrl(address)
    }
    return article
  }

  /** To learn what a link is about. Nobody is told of a failure; `origin` is the host that the link names. */
  probeArticle(id: number, origin?: string): Promise<ArticleDetail> {
    const address = `servicios/feeds/articulo/${id}`
    return this.api.getJson(origin ? `${origin}/${address}` : address, decodeArticle, {
      lifetime: this.lifetimeOf(id),
      feature: 'url_navigation_article_probe',
      recovered: true,
      report: false,
    })
  }

  /** A reader waits for the article, so anything but a plain refusal is told at the top of the screen too. */
  private fail(error: unknown): never {
    if (!(error instanceof ApiException && error.kind === 'status')) this.errors.handleError(error)
    throw error
  }

  /** The lists that stand under every article of a section. */
  getSectionsArticle(section: string, forceRefresh = false): Promise<SideModule[]> {
    const path = section.split('/').map(encodeURIComponent).join('/')
    return this.api.getJson(`servicios/feeds/articles/modules/${path}`, decodeSideModules, {
      lifetime: this.lifetimes.articleSections,
      forceRefresh,
      feature: 'article_sections',
      recovered: true,
    })
  }
}

function decodeArticle(json: unknown): ArticleDetail {
  return articleDetailFromJson(isJsonObject(json) ? json.data : undefined, {
    onDamagedBlock: (type, error) => log.debug('[ARTICLE]', `Damaged block "${type}" left out: ${error}`),
  })
}

function decodeSideModules(json: unknown): SideModule[] {
  if (!Array.isArray(json)) return []
  return readEach(json, sideModuleFromJson, (error) =>
    log.debug(`getSectionsArticle: skipping malformed section item. Error: ${error}`),
  )
}
