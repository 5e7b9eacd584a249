import { reaction } from 'mobx'
import { within } from '@/core/async/within'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { log } from '@/core/diagnostics/log'
import type { ReaderSession } from '@/core/session/ReaderSession'
import { isJsonObject } from '@/core/text/json'
import { minutes, seconds } from '@/core/time/durations'
import type { GlobalAudioService } from '@/features/audio/player/GlobalAudioService'
import type { Car } from '@/platform/car/Car'
import { type CarItem, type CarList, carLists } from './CarItem'
import type { CarNews } from './CarNews'
import { CarPlayback, type Details } from './CarPlayback'
import type { CarProfile } from './CarProfile'
import type { VehicleCrashlytics } from './diagnostics/VehicleCrashlytics'
import type { VehicleTagsService } from './VehicleTagsService'

interface Needs {
  car: Car
  profile: CarProfile
  news: CarNews
  player: GlobalAudioService
  session: Pick<ReaderSession, 'isSignedIn' | 'onChange'>
  config: Pick<RemoteConfigService, 'getClampedInt'>
  crashlytics: VehicleCrashlytics
  tags: Pick<VehicleTagsService, 'markVehicleAvailable'>
  recordEvent(name: string, properties: Details): void
  clock(): number
}

/** For so long after the driver's last touch a car counts as in use. */
const inUse = 5 * minutes
/** A car that has asked for nothing since then gets no newer lists by itself. */
const forgotten = 10 * minutes
/** Cars ask anew whenever they are told of a refresh, so one that failed may not follow at once. */
const pause = 30 * seconds

/** Shows the app's lists on the screen of a car, and lets the driver steer the one player of the app from there. */
export class CarService {
  private readonly playback: CarPlayback
  private isConnected = false
  private hasAsked = false
  private triedAt = Number.NEGATIVE_INFINITY
  private touchedAt = Number.NEGATIVE_INFINITY
  private askedAt = Number.NEGATIVE_INFINITY
  private refreshed: Promise<void> = Promise.resolve()
  private renewal: ReturnType<typeof setTimeout> | undefined
  /** What the car was given last. */
  private given = ''
  /** What cars ask for, by name. */
  private readonly answers: Record<string, (details: Details) => unknown>

  constructor(private readonly needs: Needs) {
    const { car, profile, player, session } = needs
    const playback = new CarPlayback({ ...needs, tell: this.tell })
    this.playback = playback
    this.answers = {
      [profile.newsMethod]: () => this.getNews(),
      onAndroidAutoConnected: ({ preferSummary }) => this.connected(preferSummary),
      onCarPlayConnected: ({ preferSummary }) => this.connected(preferSummary),
      onAndroidAutoDisconnected: () => this.disconnected(),
      onCarPlayDisconnected: () => this.disconnected(),
      setPreferSummary: ({ preferSummary }) => {
        playback.setPreferSummary(preferSummary === true)
        return this.getNews()
      },
      playAudio: (wish) => playback.play(wish),
      resumeAudio: () => playback.resume(),
      pauseAudio: () => player.pause(),
      // Cars say so too when the phone is taken out, and its reader wants to go on somewhere else.
      stopAudio: () => player.pause(),
      seekTo: ({ position }) => seek(player, position),
      skipToNext: () => playback.step('next'),
      skipToPrevious: () => playback.step('previous'),
      handleCarPlaySharedPlayerCommand: (details) => this.steer(details),
    }
    car.answer((method, details) => {
      if (method !== profile.newsMethod) this.touchedAt = needs.clock()
      return this.answers[method]?.(isJsonObject(details) ? details : {})
    })
    session.onChange((isSignedIn) => {
      if (isSignedIn) void this.refresh(['playlist'])
    })
    // The reader may renew the front page or save something to hear while the phone is in the car.
    reaction(() => this.content, this.tellChanges, { delay: 1 * seconds })
    playback.follow(() => this.isConnected)
  }

  /** The reader has left: nothing of theirs stays in the car. */
  forget() {
    this.needs.news.forget()
    this.triedAt = Number.NEGATIVE_INFINITY
    void this.tell('clearCachedNews')
    this.tellStates()
    void this.tell('refreshNews')
  }

  private connected(prefersSummary: unknown) {
    const { car, tags } = this.needs
    this.isConnected = true
    if (typeof prefersSummary === 'boolean') this.playback.setPreferSummary(prefersSummary)
    void tags.markVehicleAvailable(car.system)
    this.playback.show()
    return true
  }

  /** Whoever takes the phone along hears on where they want to, and not out of a pocket. */
  private disconnected() {
    this.isConnected = false
    clearTimeout(this.renewal)
    this.renewal = undefined
    this.needs.player.pause()
    return true
  }

  /** A car gets an answer in time, if need be with what an earlier drive has left. */
  private async getNews() {
    const { news, profile, crashlytics, clock } = this.needs
    this.askedAt = clock()
    // Android Auto may take up again what it has only let go of, and doesn't say so.
    if (!this.isConnected) this.connected(undefined)
    this.noteUse()
    this.renewByItself()
    this.refreshIfDue()
    const lacksNews = profile.awaited.some((list) => news.itemsOf(list).length === 0)
    if (lacksNews && !(await within(profile.patience, this.refreshed)))
      crashlytics.breadcrumb('get_news_refresh_budget_exceeded', 'app', { budget_ms: profile.patience })
    this.given = this.content
    const items = carLists.flatMap((list) => news.itemsOf(list).map((item) => this.shown(item, list)))
    const isKept = carLists.some((list) => news.isKept(list))
    crashlytics.reportPayloadReturned(items.length, {
      fallback: isKept ? 'persisted_snapshot' : 'none',
      context: news.fallback,
    })
    return items
  }

  /** The first list that a car asks for is a drive. */
  private noteUse() {
    const { car, tags, recordEvent } = this.needs
    if (this.hasAsked) return
    this.hasAsked = true
    void tags.markVehicleAvailable(car.system, { isDrive: true })
    if (car.system === 'carplay') recordEvent('car_session_started', { car_platform: car.system })
  }

  private renewByItself() {
    const { profile, clock } = this.needs
    if (!profile.renewsAfter || this.renewal !== undefined) return
    this.renewal = setTimeout(() => {
      this.renewal = undefined
      if (clock() - this.askedAt > forgotten) return
      this.refreshIfDue()
      this.renewByItself()
    }, profile.renewsAfter)
  }

  private refreshIfDue() {
    const { news, profile, player, config, clock } = this.needs
    if (clock() - this.triedAt < pause) return
    const isInUse = player.isPlaying || clock() - this.touchedAt <= inUse
    const due = carLists.filter((list) => news.ageOf(list) >= profile.lifetimeOf(list, isInUse, config))
    if (due.length > 0) this.refreshed = this.refresh(due)
  }

  private async refresh(lists: readonly CarList[]) {
    const { news, clock } = this.needs
    this.triedAt = clock()
    const refreshed = news.refresh(lists)
    this.tellStates()
    await refreshed
    this.tellStates()
    this.tellChanges()
    // Nobody waits for it.
    void news.check().then(this.tellChanges)
  }

  /** The car asks for its lists anew. */
  private tellChanges = () => {
    if (this.isConnected && this.content !== this.given) void this.tell('refreshNews')
  }

  /** All that a driver can see of the lists. */
  private get content(): string {
    const { news } = this.needs
    return JSON.stringify(
      carLists.map((list) => [news.itemsOf(list).map(({ url }) => url), news.failed.has(list)]),
    )
  }

  private tellStates() {
    const { news, profile, session } = this.needs
    const states = carLists.map((list) => {
      const isEmpty = news.itemsOf(list).length === 0
      const showOfflinePlaceholder = isEmpty && news.failed.has(list)
      return [profile.names[list], { showOfflinePlaceholder, isLoading: isEmpty && news.loading.has(list) }]
    })
    void this.tell(...profile.tellLock(!session.isSignedIn))
    void this.tell('setSourceLoadStates', { states: Object.fromEntries(states) })
  }

  private shown(item: CarItem, list: CarList) {
    const { newsId, title, section, image, fullAudioUrl, summaryUrl } = item
    const { names, audioUrlOf } = this.needs.profile
    return {
      id: newsId,
      title,
      section,
      audioUrl: audioUrlOf(item, this.playback.prefersSummary),
      imageUrl: image ?? '',
      hasAudio: true,
      category: names[list],
      source: names[list],
      summaryUrl,
      fullUrl: fullAudioUrl,
    }
  }

  private async steer({ command, positionMs, playbackRate }: Details) {
    const { player } = this.needs
    const commands: Record<string, () => unknown> = {
      play: () => this.playback.resume(),
      pause: () => player.pause(),
      stop: () => player.pause(),
      seek: () => seek(player, positionMs),
      next: () => this.playback.step('next'),
      previous: () => this.playback.step('previous'),
      setPlaybackRate: () => isNumber(playbackRate) && playbackRate > 0 && player.setSpeed(playbackRate),
    }
    const steer = commands[String(command)]
    const success = steer !== undefined && (await steer()) !== false
    const { position: currentTime, duration } = player.sound
    return { success, isPlaying: player.isPlaying, currentTime, duration }
  }

  private readonly tell = (method: string, details?: object): Promise<unknown> =>
    this.needs.car.call(method, details).catch((error) => log.debug(`[CAR] ${method}: ${error}`))
}

const isNumber = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value)

function seek(player: GlobalAudioService, position: unknown): boolean {
  if (!isNumber(position)) return false
  player.seek(Math.trunc(position) / 1000)
  return true
}
