import { ApiException } from '@/core/network/failures/ApiException'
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
  private readonly missing = new Map<number, ApiException>()

  constructor(private readonly needs: Needs) {}

  page(id: number): ArticlePage {
    const page = this.pages.get(id) ?? new ArticlePage(id, this.needs)
    this.pages.delete(id)
    this.pages.set(id, page)
    const { capacity = 40 } = this.needs
    if (this.pages.size > capacity) this.pages.delete(this.pages.keys().next().value as number)
    return page
  }

  /** Finds out what the article behind a link is. */
  async probe(id: number, origin?: string): Promise<ArticleDetail> {
    const known = this.pages.get(id)?.text
    // Another host, such as that of the blogs, may have the same number for something else.
    if (!origin && known?.value && known.isFresh) return known.value
    return this.needs.repository.probeArticle(id, origin)
  }

  /** A link opens as this article: its page has it already. */
  expect(id: number, article: ArticleDetail) {
    const { text, lists } = this.page(id)
    if (text.value) return
    text.put(article, { isNew: true })
    void lists.ask()
    // A page that is loading tells it itself.
    if (!text.isLoading) this.needs.onOpened?.(article)
  }

  /** Loads what is missing or outdated. What the device has kept is there at once. */
  async getDetailArticle({ id, text, lists }: ArticlePage): Promise<void> {
    const loaded = text.ask()
    const kept = text.value ? undefined : await this.needs.keptArticle?.(id)
    if (kept && !text.value) text.put(kept)
    await loaded
    // They come with a new text, and this one may be new for a while yet.
    if (lists.failure) void lists.ask()
  }

  /**
   * What the article behind a film, a notification or a link in a page is. Nobody waits for it, so no reader hears of a
   * failure, and it doesn't count as opened. What the newsroom doesn't have is asked for once.
   */
  async lookUp(id: number): Promise<ArticleDetail> {
    const known = this.pages.get(id)?.text.value
    if (known) return known
    if (this.missing.has(id)) throw this.missing.get(id)
    try {
      return await this.needs.repository.probeArticle(id)
    } catch (error) {
      if (error instanceof ApiException && error.statusCode === 404) this.missing.set(id, error)
      throw error
    }
  }
}
