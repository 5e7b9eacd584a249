import { runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { Connection } from '@/core/network/connection/Connection'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import type { ContentRepository } from '../data/ContentRepository'
import { ArticlePage } from './ArticlePage'

interface Options {
  /** How many articles are remembered; the one not looked at for longest goes first. */
  capacity?: number
  now?: () => number
  /** An article is there to be read; what its readers may want next can be made ready. */
  onOpened?: (article: ArticleDetail) => void
  connection?: Pick<Connection, 'reloadOnReturn'>
  /** The article as the device keeps it, for readers without a connection. */
  keptArticle?: (id: number) => Promise<ArticleDetail | undefined>
}

/**
 * The articles of this visit by their id. A screen asks for its own page and keeps it, so no other
 * article can take its place, and a page that was seen before is there at once.
 */
export class DetailArticleProvider {
  private readonly pages = new Map<number, ArticlePage>()
  private readonly capacity: number
  private readonly now: () => number
  private readonly onOpened: (article: ArticleDetail) => void
  private readonly connection: Options['connection']
  private readonly keptArticle: (id: number) => Promise<ArticleDetail | undefined>

  constructor(
    private readonly repository: ContentRepository,
    {
      capacity = 40,
      now = Date.now,
      onOpened = () => {},
      connection,
      keptArticle = async () => undefined,
    }: Options = {},
  ) {
    this.keptArticle = keptArticle
    this.onOpened = onOpened
    this.connection = connection
    this.capacity = capacity
    this.now = now
  }

  page(id: number): ArticlePage {
    const page = this.pages.get(id) ?? new ArticlePage(id)
    this.pages.delete(id)
    this.pages.set(id, page)
    if (this.pages.size > this.capacity) this.pages.delete(this.pages.keys().next().value as number)
    return page
  }

  /** An article that was already loaded elsewhere, for instance to find out where its link leads. */
  setPreloadedArticle(article: ArticleDetail) {
    this.show(this.page(article.id), article)
  }

  /** Finds out what the article behind a link is; its page then has it already. */
  async probe(id: number, origin?: string): Promise<ArticleDetail> {
    const known = this.page(id)
    if (known.article && known.freshUntil > this.now()) return known.article
    const article = await this.repository.probeArticle(id, origin)
    if (!known.article) this.setPreloadedArticle(article)
    return article
  }

  /** Loads what is missing or outdated. What is there stays on the screen meanwhile. */
  async getDetailArticle(page: ArticlePage, { forceRefresh = false } = {}): Promise<void> {
    const isFresh = page.article !== undefined && page.freshUntil > this.now()
    if (!forceRefresh && (isFresh || page.load)) return page.load
    runInAction(() => {
      page.loadError = undefined
      page.load = this.load(page, forceRefresh)
    })
    return page.load
  }

  /** The article behind a card that shows something else of it, such as its video; absent when there is none. */
  async fetchArticleCached(id: number): Promise<ArticleDetail | undefined> {
    if (id <= 0) return undefined
    const page = this.page(id)
    if (!page.isMissing) await this.getDetailArticle(page)
    return page.article
  }

  private async load(page: ArticlePage, forceRefresh: boolean) {
    const isCurrent = page.latestLoad.start()
    if (!page.article) void this.showKept(page)
    try {
      const article = await this.repository.getArticleDetail(page.id, forceRefresh)
      if (isCurrent()) this.show(page, article, forceRefresh)
    } catch (error) {
      if (!isCurrent()) return
      log.debug(`Error getDetailArticle: ${error}`)
      runInAction(() => {
        page.load = undefined
        page.loadError = error
      })
    }
  }

  /** There at once; the newest text takes its place when it comes. */
  private async showKept(page: ArticlePage) {
    const article = await this.keptArticle(page.id)
    if (!article || page.article) return
    runInAction(() => {
      page.article = article
    })
  }

  private show(page: ArticlePage, article: ArticleDetail, forceRefresh = false) {
    runInAction(() => {
      page.article = article
      page.load = undefined
      page.loadError = undefined
      page.freshUntil = this.now() + this.repository.lifetimeOf(page.id)
    })
    void this.getSectionsArticle(page, article.section, forceRefresh)
    this.onOpened(article)
  }

  private async getSectionsArticle(page: ArticlePage, section: string, forceRefresh: boolean) {
    try {
      const sections = await this.repository.getSectionsArticle(section, forceRefresh)
      runInAction(() => {
        page.sections = sections
      })
    } catch (error) {
      log.debug(`Error getSectionsArticle: ${error}`)
      this.connection?.reloadOnReturn(error, () => this.getSectionsArticle(page, section, forceRefresh))
    }
  }
}
