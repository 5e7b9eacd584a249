import { makeAutoObservable } from 'mobx'
import { Loaded } from '@/core/async/Loaded'
import { formatDateSpanish } from '@/core/time/spanishDates'
import type { Board } from '@/features/boards/model/Board'
import type { Article } from '@/features/news/model/Article'
import type { OpinionDay } from '../data/OpinionDay'
import type { OpinionFeeds } from '../data/OpinionFeeds'

type Feeds = Pick<OpinionFeeds, 'getOpinionData' | 'getOpinionArticlesByDate'>

const weekdays = ['Domingo', 'Lunes', 'Martes', 'Miércoles', 'Jueves', 'Viernes', 'Sábado']

/** The opinion pages: the week's days, and any other date that the reader picks. */
export class OpinionProvider {
  selectedDayIndex = -1
  /** The date that the reader picked from the calendar; it stays known when a weekday is shown again. */
  customDate: Date | undefined = undefined
  isCustomDate = false
  isDayMenuOpen = false
  /** A day that the reader chose holds against one that a late answer would choose. */
  private isDayChosen = false
  /** The day that the reader has read on in. Another one starts at its top. */
  private begun: string | undefined = undefined
  private readonly week = new Loaded((_, isForced) => this.feeds.getOpinionData(isForced), {
    onAnswer: ({ days }, { before }) => {
      // A day that nobody had written on yet may have come before it.
      const shown = before?.days[this.selectedDayIndex]
      if (shown) this.selectedDayIndex = days.findIndex(({ name }) => name === shown.name)
      if (!this.isDayChosen || !this.selectedDay) this.selectToday()
    },
  })
  private readonly date = new Loaded(
    (date, isForced) => this.feeds.getOpinionArticlesByDate(date, isForced),
    { question: () => this.customDate },
  )

  constructor(
    private readonly feeds: Feeds,
    /** Its own hours are those at the newspaper's: the days of the week are named there. */
    private readonly now: () => Date,
  ) {
    // Today changes without anybody telling.
    makeAutoObservable<this, 'todayIndex'>(
      this,
      { today: false, todayIndex: false },
      { autoBind: true, deep: false },
    )
  }

  get days(): readonly OpinionDay[] {
    return this.week.value?.days ?? []
  }

  get caricatures(): Board | undefined {
    return this.week.value?.caricatures
  }

  get currentArticles(): readonly Article[] {
    if (this.isCustomDate) return this.date.value ?? []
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

  /** Until the first load has ended there is nothing to say about the week. Later ones leave an empty day as it is. */
  get isLoading(): boolean {
    const { value, isLoading, failure } = this.shown
    return value === undefined && (isLoading || !failure)
  }

  /** The reader wants something newer than what they see. */
  get isRefreshing(): boolean {
    return this.shown.isRefreshing
  }

  /** Why there is nothing newer to show. */
  get failure(): unknown {
    return this.shown.failure
  }

  /** The reader comes to the opinion pages: they open on today. */
  async open(patience?: number): Promise<void> {
    this.isDayChosen = false
    this.isDayMenuOpen = false
    this.begun = undefined
    await this.loadOpinionData(patience)
  }

  /** Asks once more for what is shown, the week or the chosen date. */
  reload(): Promise<void> {
    return this.shown.refresh()
  }

  /** Nobody wished for it: what could not be had can be had again. */
  async resume(): Promise<void> {
    await this.shown.ask()
    this.leaveNothing()
  }

  async loadOpinionData(patience?: number): Promise<void> {
    // What could not be had of a picked date may be there by now, and so may what nobody had written yet.
    if (this.isCustomDate && (this.failure || this.currentArticles.length === 0)) void this.date.ask()
    await this.week.visit(patience)
    this.leaveNothing()
  }

  /** The reader has come this far down. Back at the very top, they want what is new. */
  readTo(offset: number) {
    this.begun = offset > 0 ? this.selectedLabel : undefined
    if (this.begun === undefined) this.week.goOn()
    else this.week.begin()
  }

  selectDay(index: number) {
    if (!this.days[index]) return
    this.selectedDayIndex = index
    // Back at today, the reader goes on with the days.
    this.isDayChosen = index !== this.todayIndex
    this.isCustomDate = false
    this.isDayMenuOpen = false
  }

  async selectCustomDate(date: Date): Promise<void> {
    this.customDate = date
    this.isCustomDate = true
    this.isDayMenuOpen = false
    await this.date.ask()
  }

  /** Whoever looks for another day has done with this one. */
  toggleDayMenu() {
    this.week.goOn()
    this.isDayMenuOpen = !this.isDayMenuOpen
  }

  /** Nobody is in the middle of an empty day, nor at the very top of any other. */
  private leaveNothing() {
    if (this.begun !== this.selectedLabel || this.currentArticles.length === 0) this.week.goOn()
  }

  private get todayIndex(): number {
    return this.days.findIndex(({ name }) => name === weekdays[this.now().getDay()])
  }

  private get selectedDay(): OpinionDay | undefined {
    return this.days[this.selectedDayIndex]
  }

  private get shown() {
    return this.isCustomDate ? this.date : this.week
  }

  /** A week without today keeps the day that was shown, or starts with its first. */
  private selectToday() {
    const today = this.todayIndex
    if (today >= 0) this.selectedDayIndex = today
    else if (!this.selectedDay) this.selectedDayIndex = this.days.length > 0 ? 0 : -1
  }
}
