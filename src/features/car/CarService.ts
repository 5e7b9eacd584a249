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
import type { CarProfile } from './CarProfile'

interface Needs {
  car: Car
  profile: CarProfile
  news: CarNews
  player: GlobalAudioService
  session: Pick<ReaderSession, 'isSignedIn' | 'onChange'>
  config: Pick<RemoteConfigService, 'getClampedInt'>
  clock?: () => number
}

/** For so long after the driver's last touch a car counts as in use. */
const inUse = 5 * minutes
/** How the newspaper's settings call each list, and between how many minutes it may set its lifetime for a car at rest. */
const lifetimes = {
  home: ['home', 5, 60],
  threeMin: ['three_min', 60, 1440],
  playlist: ['playlist', 60, 1440],
} as const
/** Cars ask anew whenever they are told of a refresh, so one that failed may not follow at once. */
const pause = 30 * seconds

type Details = Readonly<Record<string, unknown>>

/** Shows the app's lists on the screen of a car, and lets the driver steer the one player of the app from there. */
export class CarService {
  private prefersSummary = true
  private loadedAt = Number.NEGATIVE_INFINITY
  private triedAt = Number.NEGATIVE_INFINITY
  private touchedAt = Number.NEGATIVE_INFINITY
  private refreshed = Promise.resolve()
  private readonly clock: () => number
  /** What both kinds of cars ask for, by name. */
  private readonly answers: Record<string, (details: Details) => unknown>

  constructor(private readonly needs: Needs) {
    const { car, profile, player, session } = needs
    this.clock = needs.clock ?? Date.now
    this.answers = {
      [profile.newsMethod]: () => this.getNews(),
      setPreferSummary: ({ preferSummary }) => {
        this.prefersSummary = preferSummary === true
        return this.getNews()
      },
      playAudio: ({ newsId, category }) => this.play(Number(newsId), category),
      pauseAudio: () => player.pause(),
      stopAudio: () => player.stopAndClearPlayer(),
      seekTo: ({ position }) => player.seek(Number(position) / 1000),
      handleCarPlaySharedPlayerCommand: (details) => this.steer(details),
    }
    car.answer((method, details) => {
      if (method !== profile.newsMethod) this.touchedAt = this.clock()
      return this.answers[method]?.(isJsonObject(details) ? details : {})
    })
    session.onChange(() => void this.refresh())
    const { placeInterval } = profile
    reaction(
      () => {
        const { current, isPlaying, speed, sound } = player
        const place = Math.floor(sound.position / placeInterval)
        return [current?.url, isPlaying, sound.duration, speed, place].join('|')
      },
      () => this.showPlayer(),
      { fireImmediately: true },
    )
  }

  /** A car gets an answer in time, if need be with what an earlier drive has left. */
  private async getNews() {
    const isDue = this.clock() - this.loadedAt >= this.lifetime && this.clock() - this.triedAt > pause
    if (isDue) this.refreshed = this.refresh()
    // Android asks once for each list, all at the same time.
    if (this.needs.news.isMissing) await within(this.needs.profile.patience, this.refreshed)
    return carLists.flatMap((list) => this.needs.news.itemsOf(list).map((item) => this.shown(item, list)))
  }

  /** After so long a car that asks again gets newer lists: all together, so the first that has aged decides. */
  private get lifetime(): number {
    const { config, player } = this.needs
    const isActive = player.isPlaying || this.clock() - this.touchedAt <= inUse
    const ofEach = Object.values(lifetimes).map(([name, lowest, highest]) =>
      isActive
        ? config.getClampedInt(`vehicle_android_auto_active_ttl_${name}_minutes`, 5, 60)
        : config.getClampedInt(`vehicle_android_auto_inactive_ttl_${name}_minutes`, lowest, highest),
    )
    return Math.min(...ofEach) * minutes
  }

  private async refresh() {
    const { news } = this.needs
    this.triedAt = this.clock()
    const refreshed = news.refresh(() => {
      if (news.failed.size === 0) this.loadedAt = this.clock()
    })
    this.tellStates()
    await refreshed
    this.tellStates()
    this.tell('refreshNews')
  }

  private tellStates() {
    const { news, profile, session } = this.needs
    const states = carLists.map((list) => {
      const isEmpty = news.itemsOf(list).length === 0
      const showOfflinePlaceholder = isEmpty && news.failed.has(list)
      return [profile.names[list], { showOfflinePlaceholder, isLoading: isEmpty && news.loading.has(list) }]
    })
    this.tell(...profile.tellLock(!session.isSignedIn))
    this.tell('setSourceLoadStates', { states: Object.fromEntries(states) })
  }

  private shown(item: CarItem, list: CarList) {
    const { newsId, title, section, image, fullAudioUrl, summaryUrl } = item
    const source = this.needs.profile.names[list]
    return {
      id: newsId,
      title,
      section,
      audioUrl: this.needs.profile.audioUrlOf(item, this.prefersSummary),
      imageUrl: image ?? '',
      hasAudio: true,
      category: source,
      source,
      summaryUrl,
      fullUrl: fullAudioUrl,
    }
  }

  /** The whole list becomes the player's queue: it goes on by itself, also while the phone is locked. */
  private async play(newsId: number, category: unknown) {
    const { news, player, profile } = this.needs
    const list = carLists.find((each) => profile.names[each] === category) ?? 'home'
    const items = news.itemsOf(list)
    const start = items.findIndex((item) => item.newsId === newsId)
    if (start < 0) return { success: false, message: '' }
    const url = (item: CarItem) => profile.audioUrlOf(item, this.prefersSummary)
    const queue = items.map((item) => ({ ...item, source: list, url: url(item) }))
    const resumed = player.holds(queue[start]!.url)
    player.replaceSharedQueue(queue, { start, owner: list })
    const success = await player.playFromCar()
    const { position, duration } = player.sound
    return { success, message: '', positionMs: position * 1000, durationMs: duration * 1000, resumed }
  }

  private async steer({ command, positionMs, playbackRate }: Details) {
    const { player } = this.needs
    const commands: Record<string, () => unknown> = {
      play: () => player.playFromCar(),
      pause: () => player.pause(),
      stop: () => player.stopAndClearPlayer(),
      seek: () => player.seek(Number(positionMs) / 1000),
      next: () => player.nextIndex !== undefined && player.next(),
      previous: () => player.index > 0 && player.previous(),
      setPlaybackRate: () => Number(playbackRate) > 0 && player.setSpeed(Number(playbackRate)),
    }
    const steer = commands[String(command)]
    const success = steer !== undefined && (await steer()) !== false
    const { position: currentTime, duration } = player.sound
    return { success, isPlaying: player.isPlaying, currentTime, duration }
  }

  private showPlayer() {
    const { player, profile } = this.needs
    const { current, isPlaying, speed, sound } = player
    if (!current?.newsId) return this.tell('clearSharedPlayerState')
    const { newsId, title, album, section = album, source = 'home', url, fullAudioUrl = url, image } = current
    this.tell('syncSharedPlayerState', {
      id: newsId,
      newsId,
      title,
      section,
      category: profile.names[source],
      audioUrl: url,
      fullAudioUrl,
      imageUrl: image ?? '',
      isPlaying,
      currentTime: sound.position,
      duration: sound.duration,
      playbackRate: speed,
    })
  }

  private tell(method: string, details?: object) {
    this.needs.car.call(method, details).catch((error) => log.debug(`[CAR] ${method}: ${error}`))
  }
}
