import { makeAutoObservable, runInAction } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { Loaded } from '@/core/async/Loaded'
import { Latest } from '@/core/async/latest'
import { log } from '@/core/diagnostics/log'
import type { Connection } from '@/core/network/connection/Connection'
import { ApiException } from '@/core/network/failures/ApiException'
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
  session: Pick<ReaderSession, 'isSignedIn' | 'reader' | 'ensureSignedIn' | 'onChange'>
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
  readonly stories: Loaded<readonly Article[], true>
  isSaving = false
  private unsaved: Changes = new Map()
  /** Nothing while it isn't known: what isn't known must not be overwritten. */
  private readonly choice: Loaded<readonly string[], true>
  private readonly saving = new Latest()

  constructor(private readonly needs: Needs) {
    const { clock, connection, datasource, session } = needs
    const question = () => session.isSignedIn || undefined
    this.choice = new Loaded((_, noCache) => datasource.getPreferenceIds({ noCache }), {
      question,
      lifetime: () => lookAgainAfter,
      clock,
      onAnswer: (ids) => this.keep(ids),
    })
    this.topics = new Loaded(
      async (_, noCache) => {
        const [topics] = await Promise.all([datasource.getCategories(), this.loadPreferenceIds(noCache)])
        return topics
      },
      { connection },
    )
    this.stories = new Loaded(
      async (_, noCache) => {
        const choice = this.loadPreferenceIds(noCache)
        await choice.catch(() => {})
        const news = await datasource.getNewsByPreferences({ noCache })
        // Without any, only the choice tells whether there is nothing or nothing was chosen.
        if (news.length === 0) await choice
        return news
      },
      { question, connection },
    )
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
    session.onChange(this.reset)
  }

  get categories(): readonly MyNewsCategory[] {
    return this.topics.value ?? []
  }

  get news(): readonly Article[] {
    return this.stories.value ?? []
  }

  /** What the reader follows. Without an account that is nothing. */
  get selectedIds(): readonly string[] {
    return this.choice.value ?? []
  }

  /** What the reader follows, and what there is to follow, is known. */
  get isReady(): boolean {
    return this.categories.length > 0 && (!this.needs.session.isSignedIn || this.choice.value !== undefined)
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

  toggleCategory(id: string, isWanted = !this.isSelected(id)) {
    if (!this.categories.some((category) => category.id === id)) return
    this.unsaved = new Map([...this.unsaved, [id, isWanted]])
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
    await this.stories.ask()
    await this.lookAgain()
  }

  /** The reader comes back to their news: they may have chosen other topics on another device. */
  async lookAgain(): Promise<void> {
    if (this.choice.isFresh) return
    const known = this.choice.value
    await this.choice.refresh()
    if (known && !isSameChoice(known, this.selectedIds)) await this.stories.refresh()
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
  async save(changes: Changes, options: SavingOptions = {}): Promise<boolean> {
    const { session } = this.needs
    if (this.isSaving || !session.isSignedIn) return false
    const before = this.selectedIds
    const uid = session.reader?.uid
    const isCurrent = this.saving.start()
    this.isSaving = true
    try {
      const ids = await this.needs.datasource.changePreferenceIds((there) => withChanges(there, changes))
      if (!isCurrent()) return false
      this.choose(ids)
      this.needs.analytics.recordUsage('myNews')
      // The choice is saved, whatever becomes of the rest.
      const isNews = ({ id }: MyNewsCategory) => before.includes(id) !== ids.includes(id)
      const topics = this.topicsAmong(
        options.isForNotifications ? this.categories : this.categories.filter(isNews),
      )
      await this.needs.onChosen(topics).catch((error) => log.debug(`Topics not told: ${error}`))
      return true
    } catch (error) {
      log.debug(`MYNEWS: Error en saveSectionsPreferencesNews: ${error}`)
      // The session had ended without anybody noticing: the choice holds if the same reader signs in once more.
      const hasEnded = error instanceof ApiException && error.statusCode === 401 && !session.isSignedIn
      const isBack = hasEnded && (await session.ensureSignedIn()) && session.reader?.uid === uid
      return isBack && this.save(changes, options)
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

  /** What the device remembers is there at once, also without a network. Rejects while nothing is known. */
  private async loadPreferenceIds(noCache: boolean): Promise<void> {
    const { choice } = this
    const kept = this.needs.preferences.getTextList(idsKey)
    if (!choice.value && kept) choice.put(kept)
    if (noCache) await choice.refresh()
    // Whoever had chosen nothing here may have done so on another device.
    else if (!this.hasChosen) await choice.ask()
    if (this.hasChosen) this.needs.analytics.ensureUsage('myNews', 1)
    if (!choice.value && choice.failure) throw choice.failure
  }

  private choose(ids: readonly string[]) {
    // What was asked for before is outdated.
    this.choice.forget()
    this.choice.put(ids, { isNew: true })
    this.keep(ids)
    this.forgetUnsaved()
  }

  private keep(ids: readonly string[]) {
    void this.needs.preferences.setTextList(idsKey, ids)
  }

  /** Nothing of one reader is left for the next. */
  private reset() {
    const { value, isLoading, failure } = this.topics
    this.topics.forget()
    if (value) this.topics.put(value)
    // Whoever waits for the topics waits for those of everybody.
    else if (isLoading || failure !== undefined) void this.topics.ask()
    this.stories.forget()
    this.choice.forget()
    this.saving.cancel()
    this.isSaving = false
    this.forgetUnsaved()
  }
}

const withChanges = (ids: readonly string[], changes: Changes): string[] => [
  ...ids.filter((id) => changes.get(id) !== false),
  ...[...changes].filter(([id, isWanted]) => isWanted && !ids.includes(id)).map(([id]) => id),
]
