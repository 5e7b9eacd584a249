import { within } from '@/core/async/within'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { ReaderSession } from '@/core/session/ReaderSession'
import { minutes, seconds } from '@/core/time/durations'
import type { GlobalAudioService } from '@/features/audio/player/GlobalAudioService'
import { type CarItem, type CarList, carLists, pictureOf } from './CarItem'
import type { CarNews } from './CarNews'
import type { CarProfile } from './CarProfile'
import type { CarLog } from './diagnostics/carLog'
import type { VehicleCrashlytics } from './diagnostics/VehicleCrashlytics'

interface Needs {
  profile: CarProfile
  news: CarNews
  player: Pick<GlobalAudioService, 'current' | 'isPlaying'>
  session: Pick<ReaderSession, 'isSignedIn'>
  config: Pick<RemoteConfigService, 'getClampedInt'>
  crashlytics: VehicleCrashlytics
  log: CarLog
  isConnected(): boolean
  prefersSummary(): boolean
  /** To the car; never rejects. */
  tell(method: string, details?: object): Promise<unknown>
  clock(): number
}

/** For so long after the driver's last touch a car counts as in use. */
const inUse = 5 * minutes
/** Cars ask anew whenever they are told of a refresh, so one that failed may not follow at once. */
const pause = 30 * seconds

/** Answers a car that asks for its lists, always in time, and tells it of newer ones. */
export class CarRequests {
  private triedAt = Number.NEGATIVE_INFINITY
  private touchedAt = Number.NEGATIVE_INFINITY
  private renewal: ReturnType<typeof setTimeout> | undefined
  /** What the car has, and how often it has asked. */
  private given = { content: '', count: 0 }

  constructor(private readonly needs: Needs) {}

  /** The driver has a hand on the car's screen. */
  noteTouch() {
    this.touchedAt = this.needs.clock()
  }

  /** If need be with what an earlier drive has left. */
  async getNews() {
    const { news, profile, crashlytics } = this.needs
    try {
      await this.prepare()
    } catch (error) {
      const returned = this.items().length
      crashlytics.recordError(error, 'get news payload failed', {
        action: 'get_news_payload',
        mode: 'app',
        originLayer: 'app_domain',
        surface: 'get_news',
        source: 'mixed',
        recoveryStrategy: returned > 0 ? 'persisted_snapshot' : 'none',
        userImpact: returned > 0 ? 'fallback_audio_list' : 'no_audio_list',
        itemsReturned: returned,
        fallbackItems: returned,
        context: { ...news.fallback, persisted: news.keptCount },
      })
    }
    // First, so that the car can say why a list is empty.
    this.tellStates()
    this.noteGiven()
    const items = this.items()
    const payload = this.describe(items.length)
    if (items.length === 0) crashlytics.reportNoNews(payload)
    crashlytics.reportPayloadReturned(payload)
    this.needs.log('Bridge', `Returning ${items.length} items to native ${profile.newsMethod}`)
    return items
  }

  /** What is old is renewed, unless that was tried a moment ago. */
  refreshIfDue(reason: string) {
    const { news, profile, player, config, clock, log } = this.needs
    if (clock() - this.triedAt < pause)
      return log('Refresh', `Skipping refresh reason=${reason} because it is throttled`)
    const isPlaying = player.isPlaying && player.current?.entrance === 'car'
    const isInUse = isPlaying || clock() - this.touchedAt <= inUse
    const due = carLists.filter((list) => news.ageOf(list) >= profile.lifetimeOf(list, isInUse, config))
    if (due.length === 0) return
    this.triedAt = clock()
    void this.refresh(due, reason, false)
  }

  /** Many drives begin in a garage: what could not be had there comes outside. */
  readonly followNetwork = async (hasNetwork: boolean) => {
    if (!hasNetwork) return
    const hadSetOut = this.needs.news.arrivalOf(carLists)
    this.tryAgain()
    // Without one, perhaps.
    if (await hadSetOut) this.tryAgain()
  }

  private tryAgain() {
    this.triedAt = Number.NEGATIVE_INFINITY
    if (this.needs.isConnected()) this.refreshIfDue('network_returned')
  }

  /** Whatever their age. `isForced` is for the reports: they were not due by themselves. */
  async refresh(lists: readonly CarList[], reason: string, isForced = true) {
    const { news, profile, crashlytics, log } = this.needs
    const why = { reason, force_refresh: isForced }
    const sources = lists.map((list) => profile.names[list]).join()
    const step = (event: string, fields: object) =>
      crashlytics.breadcrumb(`service_headless_refresh_${event}`, 'headless', { ...why, ...fields })
    step('started', { sources })
    await news.refresh(lists, why)
    step('finished', news.sizes)
    log('Refresh', `Headless refresh finished reason=${reason} sources=${sources}`)
    // Nobody waits for it.
    void news.check()
  }

  /** The car asks for its lists anew, and the next drive begins with them. */
  readonly tellChanges = () => {
    const { isConnected, news, tell } = this.needs
    news.keep()
    if (!isConnected() || this.content === this.given.content) return
    void tell('refreshNews')
    // The reader's own front page brings stories that nobody has listened for yet.
    void news.check()
  }

  /** What the car could have. A change that is taken back may have reached it meanwhile. */
  get exchange(): string {
    return `${this.given.count} ${this.content}`
  }

  private noteGiven() {
    this.given = { content: this.content, count: this.given.count + 1 }
  }

  /** All that a driver can see of the lists, and whose they are. */
  private get content(): string {
    const { news, session } = this.needs
    const lists = carLists.map((list) => [news.itemsOf(list).map(({ url }) => url), news.stateOf(list)])
    return JSON.stringify([session.isSignedIn, news.context.ownerFingerprint, lists])
  }

  /** The reader has left: nothing of theirs stays in the car. */
  forget() {
    const { news, tell } = this.needs
    news.forget()
    this.triedAt = Number.NEGATIVE_INFINITY
    void tell('clearCachedNews')
    void tell('refreshNews')
  }

  stopRenewing() {
    clearTimeout(this.renewal)
    this.renewal = undefined
  }

  /** The lists that a car of this maker waits for are there, or it has waited long enough. */
  async prepare() {
    const { news, profile, crashlytics } = this.needs
    this.refreshIfDue('car_open_request')
    this.renewByItself()
    const missing = profile.awaited.filter((list) => news.itemsOf(list).length === 0)
    if (missing.length === 0) return
    // All of it comes with the answer.
    this.noteGiven()
    const hasOther = carLists.some((list) => news.itemsOf(list).length > 0)
    const what = missing[0] === 'home' ? 'home' : 'three_min'
    crashlytics.breadcrumb(`get_news_without_${hasOther ? what : 'cache'}`, 'app')
    if (await within(profile.patience, news.arrivalOf(hasOther ? missing : carLists))) return
    const reason = hasOther ? `missing_${what}` : 'no_cache'
    crashlytics.reportLateNews(profile.patience, reason, this.describe(this.items().length))
  }

  /** For as long as the car is there: it asks again only when it is told of a change. */
  private renewByItself() {
    const { profile, isConnected } = this.needs
    if (!profile.renewsAfter || this.renewal !== undefined) return
    this.renewal = setTimeout(() => {
      this.renewal = undefined
      if (!isConnected()) return
      this.refreshIfDue('periodic')
      this.renewByItself()
    }, profile.renewsAfter)
  }

  private tellStates() {
    const { news, profile, session, tell } = this.needs
    const states = carLists.map((list) => [profile.names[list], news.stateOf(list)])
    for (const [method, details] of profile.tellAccess(!session.isSignedIn, news.context))
      void tell(method, details)
    void tell('setSourceLoadStates', { states: Object.fromEntries(states) })
  }

  private describe(returned: number) {
    const { news } = this.needs
    const isNew = carLists.some((list) => news.itemsOf(list).length > 0 && !news.isKept(list))
    const strategy = returned > 0 && !isNew ? ('persisted_snapshot' as const) : ('none' as const)
    return { returned, kept: news.keptCount, strategy, context: { ...news.fallback, ...news.sizes } }
  }

  private items() {
    return carLists.flatMap((list) => this.needs.news.itemsOf(list).map((item) => this.shown(item, list)))
  }

  private shown(item: CarItem, list: CarList) {
    const { newsId, title, album: section, fullAudioUrl, summaryUrl } = item
    const { names, audioUrlOf } = this.needs.profile
    const preferSummary = this.needs.prefersSummary()
    return {
      id: newsId,
      title,
      section,
      audioUrl: audioUrlOf(item, preferSummary),
      imageUrl: pictureOf(item),
      hasAudio: true,
      category: names[list],
      source: names[list],
      summaryUrl,
      fullUrl: fullAudioUrl,
      preferSummary,
    }
  }
}
