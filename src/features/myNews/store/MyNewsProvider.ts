import { makeAutoObservable, runInAction } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { Loaded } from '@/core/async/Loaded'
import { log } from '@/core/diagnostics/log'
import type { Connection } from '@/core/network/connection/Connection'
import type { ReaderSession } from '@/core/session/ReaderSession'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { minutes } from '@/core/time/durations'
import type { Article } from '@/features/news/model/Article'
import type { MyNewsCategory } from '../data/MyNewsCategory'
import { isSameChoice, type MyNewsDatasource } from '../data/MyNewsDatasource'

interface Needs {
  datasource: Pick<
    MyNewsDatasource,
    'getCategories' | 'getNewsByPreferences' | 'getPreferenceIds' | 'changePreferenceIds'
  >
  preferences: Pick<SharedPreferencesService, 'getTextList' | 'setTextList'>
  session: Pick<ReaderSession, 'isSignedIn' | 'onChange'>
  connection?: Pick<Connection, 'reloadOnReturn'>
  analytics: Pick<AnalyticsService, 'recordUsage' | 'ensureUsage'>
  /** Whoever sends notifications goes by the same choice: of all these topics the reader wants the chosen ones. */
  onChosen: (topics: { chosen: readonly string[]; all: readonly string[] }) => Promise<unknown>
  clock?: () => number
}

/** What the reader switches on and off, by the ids of the topics. */
export type Changes = ReadonlyMap<string, boolean>

interface SavingOptions {
  /** The reader has just said of which of all topics they want to hear. */
  isForNotifications?: boolean
}

const idsKey = 'my_news_preferences_ids'
/** Another device may have changed the choice meanwhile; but nobody is asked at every look. */
const lookAgainAfter = 1 * minutes

/** The topics that the reader follows, and their news. The newspaper keeps the choice for all of the reader's devices. */
export class MyNewsProvider {
  /** Every topic, each section before its parts. They come with the reader's choice among them. */
  readonly topics: Loaded<readonly MyNewsCategory[]>
  /** The stories of the topics that the reader follows. */
  readonly stories: Loaded<readonly Article[]>
  isSaving = false
  /** Nothing while it isn't known: what isn't known must not be overwritten. */
  private chosenIds: readonly string[] | undefined = undefined
  private unsaved: Changes = new Map()
  private lookedAt = Number.NEGATIVE_INFINITY
  /** Counts the changes of the choice, and of the reader: an answer from before one of them is outdated. */
  private writes = 0

  constructor(private readonly needs: Needs) {
    const { connection, datasource } = needs
    this.topics = new Loaded(async (_, noCache) => {
      const [topics] = await Promise.all([datasource.getCategories(), this.loadPreferenceIds({ noCache })])
      return topics
    })
    this.stories = new Loaded(
      async (_, noCache) => {
        await this.loadPreferenceIds({ noCache })
        return datasource.getNewsByPreferences({ noCache })
      },
      { connection },
    )
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
    needs.session.onChange(this.reset)
  }

  get categories(): readonly MyNewsCategory[] {
    return this.topics.value ?? []
  }

  get news(): readonly Article[] {
    return this.stories.value ?? []
  }

  /** What the reader follows. Without an account that is nothing. */
  get selectedIds(): readonly string[] {
    return this.chosenIds ?? []
  }

  /** What the reader follows, and what there is to follow, is known. */
  get isReady(): boolean {
    return this.categories.length > 0 && (!this.needs.session.isSignedIn || this.chosenIds !== undefined)
  }

  get hasChosen(): boolean {
    return this.selectedIds.length > 0
  }

  /** As the reader sees it: with what was switched and not saved yet. */
  isSelected(id: string): boolean {
    return this.unsaved.get(id) ?? this.selectedIds.includes(id)
  }

  get selectedCategories(): MyNewsCategory[] {
    return this.categories.filter(({ id }) => this.isSelected(id))
  }

  get areAllSelected(): boolean {
    return this.categories.length > 0 && this.selectedCategories.length === this.categories.length
  }

  toggleCategory(id: string) {
    if (!this.categories.some((category) => category.id === id)) return
    this.unsaved = new Map([...this.unsaved, [id, !this.isSelected(id)]])
  }

  /** What was switched and not saved is as if it had never been. */
  forgetUnsaved() {
    this.unsaved = new Map()
  }

  /** Once for all who need them. */
  async ensureCategories(): Promise<void> {
    if (!this.isReady) await this.topics.ask()
  }

  /** The reader comes to their news. */
  async visit(): Promise<void> {
    if (this.news.length === 0) await this.loadNews()
    await this.lookAgain()
  }

  async loadNews({ noCache = false } = {}): Promise<void> {
    if (this.needs.session.isSignedIn) await (noCache ? this.stories.refresh() : this.stories.ask())
  }

  /** The reader comes back to their news: they may have chosen other topics on another device. */
  async lookAgain(): Promise<void> {
    const now = (this.needs.clock ?? Date.now)()
    if (!this.needs.session.isSignedIn || now - this.lookedAt < lookAgainAfter) return
    const known = this.chosenIds
    try {
      await this.loadPreferenceIds({ noCache: true })
    } catch (error) {
      return log.debug(`Error cargando ids de las categorías de noticias: ${error}`)
    }
    if (known && !isSameChoice(known, this.selectedIds)) await this.loadNews({ noCache: true })
  }

  /** Saves what was switched. */
  saveSelectedCategories(options?: SavingOptions): Promise<boolean> {
    return this.save(this.unsaved, options)
  }

  setAllSelected(isSelected: boolean): Promise<boolean> {
    return this.save(new Map(this.categories.map(({ id }) => [id, isSelected])), { isForNotifications: true })
  }

  /**
   * True once the newspaper has it. Only what is named here changes; the rest is as the reader's devices left it. So it is
   * with notifications: whoever follows a topic without them is not sent any because they follow another one.
   */
  async save(changes: Changes, { isForNotifications = false }: SavingOptions = {}): Promise<boolean> {
    if (this.isSaving || !this.needs.session.isSignedIn) return false
    const before = this.selectedIds
    const isCurrent = this.newChoice()
    this.isSaving = true
    try {
      const ids = await this.needs.datasource.changePreferenceIds((there) => withChanges(there, changes))
      if (!isCurrent()) return false
      this.know(ids)
      this.forgetUnsaved()
      this.needs.analytics.recordUsage('myNews')
      // The choice is saved, whatever becomes of the rest.
      const isNews = ({ id }: MyNewsCategory) => before.includes(id) !== ids.includes(id)
      const topics = this.topicsAmong(isForNotifications ? this.categories : this.categories.filter(isNews))
      await this.needs.onChosen(topics).catch((error) => log.debug(`Topics not told: ${error}`))
      return true
    } catch (error) {
      log.debug(`MYNEWS: Error en saveSectionsPreferencesNews: ${error}`)
      return false
    } finally {
      if (isCurrent())
        runInAction(() => {
          this.isSaving = false
        })
    }
  }

  /** After a sign-in: the choice comes from the reader's other devices, and with it the topics of notifications. */
  async followReader(): Promise<void> {
    await this.topics.refresh()
    // Without knowing what was chosen, everything would count as declined.
    if (this.isReady && this.needs.session.isSignedIn)
      await this.needs.onChosen(this.topicsAmong(this.categories))
  }

  private topicsAmong(categories: readonly MyNewsCategory[]) {
    const nameOf = ({ name }: MyNewsCategory) => name
    const chosen = categories.filter(({ id }) => this.selectedIds.includes(id))
    return { chosen: chosen.map(nameOf), all: categories.map(nameOf) }
  }

  /** What the device remembers is there at once, also without a network. */
  private async loadPreferenceIds({ noCache }: { noCache: boolean }): Promise<void> {
    const { datasource, preferences, session } = this.needs
    // What is being written is newer than what could be read.
    if (!session.isSignedIn || this.isSaving) return
    const kept = preferences.getTextList(idsKey)
    if (this.chosenIds === undefined && kept) this.chosenIds = kept
    if (!noCache && this.chosenIds) return
    const { writes } = this
    const isCurrent = () => writes === this.writes
    try {
      const ids = await datasource.getPreferenceIds({ noCache })
      if (isCurrent()) this.know(ids)
    } catch (error) {
      if (isCurrent() && !this.chosenIds) throw error
      log.debug(`Error cargando preferencias guardadas desde servidor: ${error}`)
    }
  }

  /** What is read from now on is newer than all that was asked for before. */
  private newChoice(): () => boolean {
    const writes = ++this.writes
    return () => writes === this.writes
  }

  private know(ids: readonly string[]) {
    this.lookedAt = (this.needs.clock ?? Date.now)()
    this.chosenIds = ids
    if (ids.length > 0) this.needs.analytics.ensureUsage('myNews', 1)
    void this.needs.preferences.setTextList(idsKey, ids)
  }

  /** Nothing of one reader is left for the next. */
  private reset() {
    const { value } = this.topics
    this.topics.forget()
    if (value) this.topics.put(value)
    this.stories.forget()
    this.newChoice()
    this.chosenIds = undefined
    this.lookedAt = Number.NEGATIVE_INFINITY
    this.isSaving = false
    this.forgetUnsaved()
  }
}

const withChanges = (ids: readonly string[], changes: Changes): string[] => [
  ...ids.filter((id) => changes.get(id) !== false),
  ...[...changes].filter(([id, isWanted]) => isWanted && !ids.includes(id)).map(([id]) => id),
]
