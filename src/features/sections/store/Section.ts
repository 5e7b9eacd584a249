import { makeAutoObservable, runInAction } from 'mobx'
import { Latest } from '@/core/async/latest'
import type { Board } from '@/features/boards/model/Board'
import type { Article } from '@/features/news/model/Article'
import { newNewsOf } from '../data/newsIdentityKey'
import type { SectionFeeds } from '../data/SectionFeeds'
import { isSubsection, isTravelSection } from '../data/sectionPaths'
import { Shelf } from './Shelf'

/** How far the reader has come in a section whose news arrive page by page. */
interface SectionPagination {
  /** The last page that was loaded. */
  page: number
  hasMore: boolean
  isLoadingMore: boolean
  /** Why the next page could not be had; asking again may help. */
  failure: unknown
}

export type Feeds = Pick<
  SectionFeeds,
  'getSectionNews' | 'getSubSectionNews' | 'getBoardsBySection' | 'lifetimes' | 'travelPath'
>

/** One section as the reader knows it: its own news, boards and pages, kept while the reader is elsewhere. */
export class Section {
  pagination: SectionPagination | undefined = undefined
  private readonly newsShelf: Shelf<Article>
  private readonly boardsShelf: Shelf<Board>
  private readonly latest = new Latest()
  /** One list in pages, without boards. */
  readonly isSubsection: boolean
  /** Its boards are laid out as a magazine. */
  readonly isTravel: boolean

  constructor(
    readonly path: string,
    private readonly feeds: Feeds,
    clock: () => number,
  ) {
    this.newsShelf = new Shelf(clock)
    this.boardsShelf = new Shelf(clock)
    this.isSubsection = isSubsection(path, feeds.travelPath)
    this.isTravel = isTravelSection(path, feeds.travelPath)
    makeAutoObservable<this, 'feeds' | 'latest' | 'newsShelf' | 'boardsShelf'>(
      this,
      {
        path: false,
        isSubsection: false,
        isTravel: false,
        feeds: false,
        latest: false,
        newsShelf: false,
        boardsShelf: false,
      },
      { autoBind: true },
    )
  }

  get news(): readonly Article[] {
    return this.newsShelf.items ?? []
  }

  get boards(): readonly Board[] {
    return this.boardsShelf.items ?? []
  }

  get isLoading(): boolean {
    return this.newsShelf.isLoading || this.boardsShelf.isLoading
  }

  /** The top of its page is known: whatever else arrives goes below. */
  get isOpen(): boolean {
    const { items, failure, isLoading } = this.boardsShelf
    if (!this.newsShelf.items) return this.boards.length > 0
    const awaitsBoards = !this.isSubsection && (isLoading || !this.pagination)
    return items !== undefined || failure !== undefined || !awaitsBoards
  }

  /** The news could not be had, which is not the same as having none. */
  get hasFailed(): boolean {
    return this.newsShelf.failure !== undefined
  }

  /** Why some of it is missing or may be outdated. */
  get failure(): unknown {
    return this.newsShelf.failure ?? this.boardsShelf.failure ?? this.pagination?.failure
  }

  /** The last of the section's news is in the list. */
  get isComplete(): boolean {
    return this.newsShelf.items !== undefined && !this.pagination?.hasMore
  }

  /** Loads what is missing or too old; with `forceRefresh` everything. */
  async open(forceRefresh = false): Promise<void> {
    await Promise.all([this.loadNews(forceRefresh), this.loadBoards(forceRefresh)])
  }

  /** Goes on where something could not be had. */
  async resume(): Promise<void> {
    if (this.newsShelf.failure || this.boardsShelf.failure) await this.open(true)
    else await this.loadMore()
  }

  loadNews(forceRefresh = false): Promise<void> {
    const { sectionNews, subsectionNews } = this.feeds.lifetimes
    const lifetime = this.pagination ? subsectionNews : sectionNews
    return this.newsShelf.fill(lifetime, () => this.askForNews(forceRefresh), forceRefresh)
  }

  async loadBoards(forceRefresh = false): Promise<void> {
    // Where the news come in pages, the feed of the boards is that of the pages.
    if (this.isSubsection || this.pagination) return
    const ask = () => this.feeds.getBoardsBySection(this.path, forceRefresh)
    await this.boardsShelf.fill(this.feeds.lifetimes.sectionBoards, ask, forceRefresh)
  }

  async loadMore(): Promise<void> {
    const { pagination } = this
    if (!pagination?.hasMore || pagination.isLoadingMore) return
    pagination.isLoadingMore = true
    pagination.failure = undefined
    const isCurrent = this.latest.start()
    const page = pagination.page + 1
    let failure: unknown
    const news = await this.feeds.getSubSectionNews(page, this.path).catch((error) => {
      failure = error
      return undefined
    })
    if (!isCurrent()) return
    runInAction(() => {
      pagination.isLoadingMore = false
      pagination.failure = failure
      if (!news) return
      const added = newNewsOf(news, this.news)
      pagination.hasMore = added.length > 0
      pagination.page = page
      if (added.length > 0) this.newsShelf.items = [...this.news, ...added]
    })
  }

  /** Small sections have no list of their own latest news, only pages. */
  private async askForNews(forceRefresh: boolean): Promise<readonly Article[]> {
    const news = this.isSubsection ? [] : newNewsOf(await this.feeds.getSectionNews(this.path, forceRefresh))
    if (news.length > 0) {
      this.startPages(undefined)
      return news
    }
    return this.withFirstPage(newNewsOf(await this.feeds.getSubSectionNews(1, this.path, forceRefresh)))
  }

  /** A newer first page goes before the pages that the reader has read on to, as long as the two still meet. */
  private withFirstPage(first: readonly Article[]): readonly Article[] {
    const older = newNewsOf(this.news, first)
    if (this.pagination && older.length < this.news.length) return [...first, ...older]
    this.startPages(
      first.length > 0 ? { page: 1, hasMore: true, isLoadingMore: false, failure: undefined } : undefined,
    )
    return first
  }

  private startPages(pagination: SectionPagination | undefined) {
    this.latest.cancel()
    this.pagination = pagination
  }
}
