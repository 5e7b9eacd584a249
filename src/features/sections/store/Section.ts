import { makeAutoObservable } from 'mobx'
import { Loaded } from '@/core/async/Loaded'
import type { Board } from '@/features/boards/model/Board'
import { newsIdentityKey } from '@/features/boards/model/itemKeys'
import type { Article } from '@/features/news/model/Article'
import { newNewsOf } from '../data/newNewsOf'
import type { SectionFeeds } from '../data/SectionFeeds'
import { isTravelSection } from '../data/sectionPaths'

/** How far the reader has come in a section whose news arrive page by page. */
interface SectionPagination {
  /** The last page that was loaded. */
  page: number
  hasMore: boolean
}

/** Several parts of the app may ask for the same within a moment: that is one load. */
const burst = 1200

/** So many pages can be full of what is known. A feed that begins anew after its end would go on for ever. */
const mostMoved = 3

export type Feeds = Pick<
  SectionFeeds,
  'getSectionNews' | 'getSubSectionNews' | 'getBoardsBySection' | 'lifetimes' | 'travelPath'
>

/** One section as the reader knows it: its own news, boards and pages, kept while the reader is elsewhere. */
export class Section {
  news: readonly Article[] = []
  pagination: SectionPagination | undefined = undefined
  readonly more = new Loaded(({ page }) => this.findMore(page), {
    question: () => (this.pagination?.hasMore ? { page: this.pagination.page + 1 } : undefined),
    onAnswer: ({ news, page }) => this.add(news, page),
  })
  private readonly newest: Loaded<{ news: readonly Article[]; isPaged: boolean }>
  private readonly boardsLoad: Loaded<readonly Board[]>
  /** Its boards are laid out as a magazine. */
  readonly isTravel: boolean

  constructor(
    readonly path: string,
    private readonly feeds: Feeds,
    clock: () => number,
    /** One list in pages, without boards. */
    readonly isSubsection: boolean,
  ) {
    this.newest = new Loaded((_, isForced) => this.findNews(isForced), {
      lifetime: () => {
        const key = this.pagination ? 'cache_ttl_subsection_news_minutes' : 'cache_ttl_section_news_minutes'
        return Math.max(feeds.lifetimes.of(key), burst)
      },
      clock,
      onAnswer: ({ news, isPaged }) => this.receive(news, isPaged),
    })
    this.boardsLoad = new Loaded((_, isForced) => feeds.getBoardsBySection(path, isForced), {
      lifetime: () => Math.max(feeds.lifetimes.of('cache_ttl_section_boards_minutes'), burst),
      clock,
    })
    this.isTravel = isTravelSection(path, feeds.travelPath)
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  get boards(): readonly Board[] {
    return this.boardsLoad.value ?? []
  }

  get isLoading(): boolean {
    return this.newest.isLoading || this.boardsLoad.isLoading
  }

  /** The top of its page is known: whatever else arrives goes below. */
  get isOpen(): boolean {
    const { value, failure, isLoading } = this.boardsLoad
    if (!this.newest.value) return this.boards.length > 0
    const awaitsBoards = !this.isSubsection && (isLoading || !this.pagination)
    return value !== undefined || failure !== undefined || !awaitsBoards
  }

  /** The news could not be had, which is not the same as having none. */
  get hasFailed(): boolean {
    return this.newest.failure !== undefined
  }

  /** Why what stands here may be outdated. Where the news come in pages, nobody asks for the boards again. */
  get failure(): unknown {
    return this.newest.failure ?? (this.pagination ? undefined : this.boardsLoad.failure)
  }

  /** The last of the section's news is in the list. */
  get isComplete(): boolean {
    return this.newest.value !== undefined && !this.pagination?.hasMore
  }

  /** Loads what is missing or too old; with `forceRefresh` everything. */
  async open(forceRefresh = false): Promise<void> {
    await Promise.all([this.loadNews(forceRefresh), this.loadBoards(forceRefresh)])
  }

  /** Goes on where something could not be had. */
  async resume(): Promise<void> {
    if (this.failure) await this.open(true)
    else await this.loadMore()
  }

  async loadNews(forceRefresh = false): Promise<void> {
    if (forceRefresh) return this.newest.refresh()
    await this.newest.visit()
    // Who has read on through its pages is not called back by something newer.
    if ((this.pagination?.page ?? 1) === 1) this.newest.goOn()
  }

  async loadBoards(forceRefresh = false): Promise<void> {
    // Where the news come in pages, the feed of the boards is that of the pages.
    if (this.isSubsection || this.pagination) return
    await (forceRefresh ? this.boardsLoad.refresh() : this.boardsLoad.ask())
  }

  loadMore(): Promise<void> {
    return this.more.ask()
  }

  /** Small sections have no list of their own latest news, only pages. */
  private async findNews(isForced: boolean) {
    const news = this.isSubsection ? [] : newNewsOf(await this.feeds.getSectionNews(this.path, isForced))
    if (news.length > 0) return { news, isPaged: false }
    return { news: newNewsOf(await this.feeds.getSubSectionNews(1, this.path, isForced)), isPaged: true }
  }

  /** A newer first page goes before the pages that the reader has read on to, as long as the two still meet. */
  private receive(first: readonly Article[], isPaged: boolean) {
    const older = newNewsOf(this.news, first)
    if (isPaged && this.pagination && older.length < this.news.length) {
      this.news = [...first, ...older]
      return
    }
    const hadPages = this.pagination !== undefined
    this.news = first
    this.pagination = isPaged && first.length > 0 ? { page: 1, hasMore: true } : undefined
    this.more.forget()
    // Nobody has asked for its boards as long as its news came in pages.
    if (hadPages && !this.pagination) void this.loadBoards()
  }

  /** What was published since has moved all that is known to later pages. One that comes again is the last. */
  private async findMore(page: number): Promise<{ news: readonly Article[]; page: number }> {
    let before: string | undefined
    for (let place = page; ; place++) {
      const news = await this.feeds.getSubSectionNews(place, this.path)
      const first = news[0] && newsIdentityKey(news[0])
      const hasMoved = first !== undefined && first !== before && newNewsOf(news, this.news).length === 0
      if (!hasMoved || place === page + mostMoved) return { news, page: place }
      before = first
    }
  }

  private add(news: readonly Article[], page: number) {
    const added = newNewsOf(news, this.news)
    this.news = [...this.news, ...added]
    this.pagination = { page, hasMore: added.length > 0 }
  }
}
