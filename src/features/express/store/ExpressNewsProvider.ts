import { makeAutoObservable } from 'mobx'
import { Loaded } from '@/core/async/Loaded'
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
  readonly bulletin: Loaded<readonly ExpressNewsItem[]>
  currentIndex = 0
  /** How the pages are used, until the reader has seen it once. */
  tutorialVisible = false
  /** For a phone whose storage can't be opened: there the mark is lost. */
  private isTutorialOver = false

  constructor(private readonly needs: Needs) {
    const { feed, clock } = needs
    this.bulletin = new Loaded((_, isForced) => feed.fetchExpressNews(isForced), {
      lifetime: () => feed.lifetime,
      clock,
      // The reader stays with the news that they are at, wherever it stands now. Without it, the bulletin begins anew.
      onAnswer: (_, { before }) => {
        const item = before?.[this.currentIndex]
        this.currentIndex = 0
        this.showItem(item?.id)
      },
    })
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  get items(): readonly ExpressNewsItem[] {
    return this.bulletin.value ?? []
  }

  /** Each time that the reader comes to the bulletin. What failed or has aged is loaded again. */
  async initialize(patience?: number): Promise<void> {
    this.tutorialVisible = !this.isTutorialOver && this.needs.preferences.getBool(tutorialKey) !== true
    await this.bulletin.visit(patience)
  }

  /** The reader turns the page: a newer bulletin that came while they read begins here. */
  showIndex(index: number) {
    this.currentIndex = clamp(index, 0, Math.max(0, this.items.length - 1))
    this.bulletin.goOn()
    this.bulletin.begin()
  }

  /** To the item that is heard, for a reader who returns from the player. */
  showItem(id: number | undefined) {
    const index = this.items.findIndex((item) => item.id === id)
    if (index >= 0) this.currentIndex = index
  }

  hideTutorial() {
    this.tutorialVisible = false
    this.isTutorialOver = true
    void this.needs.preferences.setBool(tutorialKey, true)
  }
}
