import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import { clamp } from '@/core/numbers/clamp'
import type { ExpressNewsDatasource } from '../data/ExpressNewsDatasource'
import type { ExpressNewsItem } from '../data/ExpressNewsItem'

const tutorialKey = 'express_time_tutorial_shown'

interface Needs {
  feed: Pick<ExpressNewsDatasource, 'fetchExpressNews' | 'lifetime'>
  preferences: {
    getBool(key: string): boolean | undefined
    setBool(key: string, value: boolean): Promise<unknown>
  }
  clock?: () => number
}

/** The day's bulletin and the reader's place in it. */
export class ExpressNewsProvider {
  items: readonly ExpressNewsItem[] = []
  /** True until the first load has ended. */
  isLoading = true
  failure: unknown = undefined
  currentIndex = 0
  /** How the pages are used, until the reader has seen it once. */
  tutorialVisible = false
  private loadedAt: number | undefined
  private running: Promise<void> | undefined
  private readonly clock: () => number

  constructor(private readonly needs: Needs) {
    this.clock = needs.clock ?? Date.now
    makeAutoObservable<this, 'needs' | 'clock' | 'running' | 'loadedAt'>(
      this,
      {
        items: observableRef,
        failure: observableRef,
        needs: false,
        clock: false,
        running: false,
        loadedAt: false,
      },
      { autoBind: true },
    )
  }

  get currentItem(): ExpressNewsItem | undefined {
    return this.items[this.currentIndex]
  }

  /** Each time that the reader comes to the bulletin. What failed or has aged is loaded again. */
  async initialize(): Promise<void> {
    this.tutorialVisible = this.needs.preferences.getBool(tutorialKey) !== true
    const isFresh = this.loadedAt !== undefined && this.clock() - this.loadedAt < this.needs.feed.lifetime
    if (!isFresh || this.items.length === 0) await this.loadExpressNews()
  }

  /** Never rejects. What is there stays when a load fails. */
  loadExpressNews(): Promise<void> {
    this.running ??= this.load().finally(() => {
      this.running = undefined
    })
    return this.running
  }

  showIndex(index: number) {
    this.currentIndex = clamp(index, 0, Math.max(0, this.items.length - 1))
  }

  /** To the item that is heard, for a reader who returns from the player. */
  showItem(id: number | undefined) {
    const index = this.items.findIndex((item) => item.id === id)
    if (index >= 0) this.currentIndex = index
  }

  hideTutorial() {
    this.tutorialVisible = false
    void this.needs.preferences.setBool(tutorialKey, true)
  }

  private async load() {
    this.isLoading = true
    try {
      const items = await this.needs.feed.fetchExpressNews()
      runInAction(() => this.receive(items))
      log.debug(`[EXPRESS] Loaded ${items.length} express news items`)
    } catch (error) {
      log.debug(`[EXPRESS] Error loading express news: ${error}`)
      runInAction(() => {
        this.failure = error
      })
    } finally {
      runInAction(() => {
        this.isLoading = false
      })
    }
  }

  /** The reader stays with the news that they are at, wherever it stands now. */
  private receive(items: readonly ExpressNewsItem[]) {
    const { currentItem } = this
    this.items = items
    this.failure = undefined
    this.loadedAt = this.clock()
    this.showIndex(this.currentIndex)
    this.showItem(currentItem?.id)
  }
}
