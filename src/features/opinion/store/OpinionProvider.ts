import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { Latest } from '@/core/async/latest'
import { log } from '@/core/diagnostics/log'
import { formatDateSpanish } from '@/core/time/spanishDates'
import type { Board } from '@/features/boards/model/Board'
import type { Article } from '@/features/news/model/Article'
import type { OpinionDay } from '../data/OpinionDay'
import type { OpinionFeeds } from '../data/OpinionFeeds'

type Feeds = Pick<OpinionFeeds, 'getOpinionData' | 'getOpinionArticlesByDate'>

const weekdays = ['Domingo', 'Lunes', 'Martes', 'Miércoles', 'Jueves', 'Viernes', 'Sábado']

/** What happened to one of the two loads, the week's and that of a date. */
interface Load {
  isLoading: boolean
  failure: unknown
}

const idle: Load = { isLoading: false, failure: undefined }
const loading: Load = { isLoading: true, failure: undefined }

/** The opinion pages: the week's days, and any other date that the reader picks. */
export class OpinionProvider {
  days: readonly OpinionDay[] = []
  caricatures: Board | undefined = undefined
  selectedDayIndex = -1
  /** The date that the reader picked from the calendar; it stays known when a weekday is shown again. */
  customDate: Date | undefined = undefined
  isCustomDate = false
  isDayMenuOpen = false
  private customDateArticles: readonly Article[] = []
  /** Until the first load has ended there is nothing to say about the week. */
  private week = loading
  private date = idle
  /** A day that the reader chose holds against one that a late answer would choose. */
  private isDayChosen = false
  private readonly latest = new Latest()

  constructor(
    private readonly feeds: Feeds,
    private readonly now: () => Date = () => new Date(),
  ) {
    makeAutoObservable<
      this,
      'feeds' | 'now' | 'latest' | 'isDayChosen' | 'customDateArticles' | 'week' | 'date'
    >(
      this,
      {
        days: observableRef,
        caricatures: observableRef,
        customDate: observableRef,
        customDateArticles: observableRef,
        week: observableRef,
        date: observableRef,
        feeds: false,
        now: false,
        latest: false,
        isDayChosen: false,
        // Changes without anybody telling.
        today: false,
      },
      { autoBind: true },
    )
  }

  get currentArticles(): readonly Article[] {
    if (this.isCustomDate) return this.customDateArticles
    return this.selectedDay?.articles ?? this.days.flatMap((day) => day.articles)
  }

  /** What the day bar says is shown: "Lunes" or "08/03/2026". */
  get selectedLabel(): string {
    if (this.isCustomDate) return formatDateSpanish(this.customDate, 'dd/MM/yyyy') ?? ''
    return this.selectedDay?.name ?? ''
  }

  /** The last day that can be picked. */
  get today(): Date {
    return this.now()
  }

  get isLoading(): boolean {
    return this.shownLoad.isLoading
  }

  /** Why there is nothing newer to show. */
  get failure(): unknown {
    return this.shownLoad.failure
  }

  /** The reader comes to the opinion pages: they open on today. */
  async open(): Promise<void> {
    this.isDayChosen = false
    this.isDayMenuOpen = false
    await this.loadOpinionData()
  }

  /** Asks once more for what is shown, the week or the chosen date. */
  async reload(): Promise<void> {
    if (this.isCustomDate && this.customDate) await this.selectCustomDate(this.customDate, true)
    else await this.loadOpinionData(true)
  }

  async loadOpinionData(forceRefresh = false): Promise<void> {
    const isCurrent = this.latest.start('week')
    this.week = loading
    try {
      const { days, caricatures } = await this.feeds.getOpinionData(forceRefresh)
      if (!isCurrent()) return
      runInAction(() => {
        this.days = days
        this.caricatures = caricatures
        this.week = idle
        if (!this.isDayChosen || !this.selectedDay) this.selectToday()
      })
    } catch (error) {
      log.debug(`OpinionProvider Error: ${error}`)
      if (!isCurrent()) return
      runInAction(() => {
        this.week = { isLoading: false, failure: error }
      })
    }
  }

  selectDay(index: number) {
    if (!this.days[index]) return
    this.latest.start('date')
    this.date = idle
    this.selectedDayIndex = index
    this.isDayChosen = true
    this.isCustomDate = false
    this.isDayMenuOpen = false
  }

  async selectCustomDate(date: Date, forceRefresh = false): Promise<void> {
    const isCurrent = this.latest.start('date')
    const isSameDate = this.isCustomDate && this.customDate?.toDateString() === date.toDateString()
    if (!isSameDate) this.customDateArticles = []
    this.customDate = date
    this.isCustomDate = true
    this.isDayMenuOpen = false
    this.date = loading
    try {
      const articles = await this.feeds.getOpinionArticlesByDate(date, forceRefresh)
      if (!isCurrent()) return
      runInAction(() => {
        this.customDateArticles = articles
        this.date = idle
      })
    } catch (error) {
      log.debug(`OpinionProvider Error loading custom date: ${error}`)
      if (!isCurrent()) return
      runInAction(() => {
        this.date = { isLoading: false, failure: error }
      })
    }
  }

  toggleDayMenu() {
    this.isDayMenuOpen = !this.isDayMenuOpen
  }

  private get selectedDay(): OpinionDay | undefined {
    return this.days[this.selectedDayIndex]
  }

  private get shownLoad(): Load {
    return this.isCustomDate ? this.date : this.week
  }

  /** A week without today keeps the day that was shown, or starts with its first. */
  private selectToday() {
    const today = this.days.findIndex(({ name }) => name === weekdays[this.now().getDay()])
    if (today >= 0) this.selectedDayIndex = today
    else if (!this.selectedDay) this.selectedDayIndex = this.days.length > 0 ? 0 : -1
  }
}
