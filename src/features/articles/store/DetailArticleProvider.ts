import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { type ArticleNeeds, ArticlePage } from './ArticlePage'

interface Needs extends ArticleNeeds {
  /** How many articles are remembered; the one not looked at for longest goes first. */
  capacity?: number
  /** The article as the device keeps it, for readers without a connection. */
  keptArticle?: (id: number) => Promise<ArticleDetail | undefined>
}

/**
 * The articles of this visit by their id. A screen asks for its own page and keeps it, so no other
 * article can take its place, and a page that was seen before is there at once.
 */
export class DetailArticleProvider {
  private readonly pages = new Map<number, ArticlePage>()

  constructor(private readonly needs: Needs) {}

  page(id: number): ArticlePage {
    const page = this.pages.get(id) ?? new ArticlePage(id, this.needs)
    this.pages.delete(id)
    this.pages.set(id, page)
    const { capacity = 40 } = this.needs
    if (this.pages.size > capacity) this.pages.delete(this.pages.keys().next().value as number)
    return page
  }

  /** Finds out what the article behind a link is; its page then has it already. */
  async probe(id: number, origin?: string): Promise<ArticleDetail> {
    const { text, lists } = this.page(id)
    if (text.value && text.isFresh) return text.value
    const article = await this.needs.repository.probeArticle(id, origin)
    if (!text.value) {
      text.put(article, { isNew: true })
      void lists.ask()
      this.needs.onOpened?.(article)
    }
    return article
  }

  /** Loads what is missing or outdated. What the device has kept is there at once. */
  async getDetailArticle({ id, text }: ArticlePage): Promise<void> {
    const loaded = text.ask()
    const kept = text.value ? undefined : await this.needs.keptArticle?.(id)
    if (kept && !text.value) text.put(kept)
    await loaded
  }

  /** The article behind a card that shows something else of it, such as its video; absent when there is none. */
  async fetchArticleCached(id: number): Promise<ArticleDetail | undefined> {
    if (id <= 0) return undefined
    const page = this.page(id)
    if (!page.isMissing) await this.getDetailArticle(page)
    return page.text.value
  }
}
