import { makeAutoObservable } from 'mobx'
import { Loaded } from '@/core/async/Loaded'
import { log } from '@/core/diagnostics/log'
import type { PerformanceService } from '@/core/diagnostics/performance/PerformanceService'
import { ownKeys } from '@/core/text/ownKeys'
import { seconds } from '@/core/time/durations'
import type { BoardsFeed } from '@/features/boards/data/BoardsFeed'
import type { Board } from '@/features/boards/model/Board'
import { isFrieze } from '@/features/boards/model/boardNames'
import { newsIdentityKey } from '@/features/boards/model/itemKeys'
import type { KeptFrontPage } from './KeptFrontPage'

interface BoardNewsNeeds {
  feed: Pick<BoardsFeed, 'getBoardsNews' | 'edition'>
  kept: Pick<KeptFrontPage, 'read' | 'write' | 'savedAt' | 'tag'>
  performance: Pick<PerformanceService, 'startTrace' | 'stopTrace' | 'startupTraceAttributes'>
  /** The market quotes are as old as the news around them. */
  loadEconomicsIndicators?: () => unknown
  clock?: () => number
}

/** For so long an answer is new enough for whoever comes back. */
const refreshPause = 60 * seconds
const startupTrace = 'startup_home_feed'

/** The boards of the front page, and when they were last brought up to date. */
export class BoardNewsProvider {
  boards: readonly Board[] = []
  /** Of when the boards are. */
  editionAt: number | undefined
  /** When the newsroom last answered. Unset while only the edition of an earlier visit is there. */
  lastUpdate: number | undefined
  private closedNews: string | undefined = undefined
  private readonly latest: Loaded<readonly Board[]>
  private early: { boards: Promise<readonly Board[]>; at: number } | undefined
  private readonly clock: () => number

  constructor(private readonly needs: BoardNewsNeeds) {
    this.clock = needs.clock ?? Date.now
    this.latest = new Loaded((_, isForced) => this.find(isForced), {
      lifetime: () => refreshPause,
      clock: this.clock,
      onAnswer: (boards) => this.adopt(boards),
    })
    this.boards = needs.kept.read()
    this.editionAt = needs.kept.savedAt
    if (needs.kept.tag) needs.feed.edition = { tag: needs.kept.tag, value: this.boards }
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  get isLoading(): boolean {
    return this.latest.isLoading
  }

  /** Why the last load failed; nothing once one has succeeded. */
  get failure(): unknown {
    return this.latest.failure
  }

  /**
   * The reader has closed the urgent frieze: it stays away until the app starts again, which on phones may take days, or
   * until there is other urgent news.
   */
  get breakingNewsClosed(): boolean {
    return this.closedNews === this.breakingNews
  }

  closeBreakingNews() {
    this.closedNews = this.breakingNews
  }

  private get breakingNews(): string {
    const [article] = this.boards.find(isFrieze)?.articles ?? []
    return article ? newsIdentityKey(article) : ''
  }

  /**
   * Lets the first request go out while the app is still starting, so that the first thing drawn can be news. The
   * first load takes over its answer, unless the reader comes to the front page only later.
   */
  prefetch() {
    this.early ??= { boards: this.findFirst(), at: this.clock() }
    const { early } = this
    early.boards.then(this.showFirst, () => {
      // Whoever comes only now has not waited for it: they are to have news, not an old failure.
      early.at = 0
    })
  }

  private showFirst(boards: readonly Board[]) {
    if (this.boards.length > 0 || boards.length === 0) return
    this.boards = boards
    this.editionAt = this.clock()
  }

  /** Brings the boards up to date if they are due. */
  loadBoards(): Promise<void> {
    return this.latest.ask()
  }

  /** The first load of this visit, or nothing to do. */
  async ensureLoaded(): Promise<void> {
    if (this.lastUpdate === undefined) await this.loadBoards()
  }

  /** Asks the newsroom in any case. */
  renewBoards(): Promise<void> {
    return this.latest.refresh()
  }

  /** Asks the newsroom, unless it has answered within the last minute. An empty or failed page may always ask. */
  async forceRefreshBoards(): Promise<void> {
    if (this.latest.isFresh && this.boards.length > 0) {
      const age = this.clock() - this.lastUpdate!
      log.debug(`BoardsNewsView: Skipping force refresh (last update ${age}ms ago)`)
      return
    }
    await this.renewBoards()
  }

  private async find(isForced: boolean): Promise<readonly Board[]> {
    const startedAt = this.clock()
    const isFirst = this.boards.length === 0 && !isForced
    let found: readonly Board[] = []
    log.debug(`[PERF][START] boards_load | forceRefresh=${isForced}`)
    try {
      const { early } = this
      this.early = undefined
      const isDue = isForced || !early || startedAt - early.at >= refreshPause
      const asked = () => this.needs.feed.getBoardsNews({ forceRefresh: isForced })
      found = await (!isDue ? early.boards : isFirst ? this.findFirst() : asked())
      return found
    } catch (error) {
      log.debug(`Error loadBoards: ${error}`)
      throw error
    } finally {
      log.debug(`[PERF][END] boards_load | boards=${found.length} (${this.clock() - startedAt}ms)`)
    }
  }

  /** What a launch waits for is timed. */
  private async findFirst(): Promise<readonly Board[]> {
    const { feed, performance } = this.needs
    let found: readonly Board[] = []
    void performance.startTrace(startupTrace, performance.startupTraceAttributes('pending'))
    try {
      found = await feed.getBoardsNews()
      return found
    } finally {
      const result = found.length > 0 ? 'success' : 'failure'
      void performance.stopTrace(startupTrace, performance.startupTraceAttributes(result))
    }
  }

  /** An empty feed is a slip of the newsroom: what the reader has stays. */
  private adopt(boards: readonly Board[]) {
    this.lastUpdate = this.clock()
    if (boards.length === 0) return
    this.boards = withKnownBoards(boards, this.boards)
    this.editionAt = this.lastUpdate
    this.needs.loadEconomicsIndicators?.()
    this.needs.kept.write(this.boards, this.needs.feed.edition?.tag)
  }
}

/** A board that says the same as before stays the same object, so that nothing of it is drawn again. */
function withKnownBoards(boards: readonly Board[], known: readonly Board[]): readonly Board[] {
  if (boards === known) return known
  // One that stands there twice stays two: what follows a board must not follow both.
  const byText = new Map(namedByText(known))
  const merged = namedByText(boards).map(([name, board]) => byText.get(name) ?? board)
  const isUnchanged = merged.length === known.length && merged.every((board, index) => board === known[index])
  return isUnchanged ? known : merged
}

function namedByText(boards: readonly Board[]): [string, Board][] {
  const keyOf = ownKeys()
  return boards.map((board) => [keyOf(JSON.stringify(board)), board])
}
