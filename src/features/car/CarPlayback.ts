import { reaction, when } from 'mobx'
import { wait } from '@/core/async/wait'
import { within } from '@/core/async/within'
import { trimmedText } from '@/core/text/json'
import { seconds } from '@/core/time/durations'
import type { GlobalAudioService } from '@/features/audio/player/GlobalAudioService'
import type { Track } from '@/features/audio/player/Track'
import { type CarItem, type CarList, carLists, pictureOf } from './CarItem'
import type { CarNews } from './CarNews'
import type { CarProfile } from './CarProfile'
import type { CarLog } from './diagnostics/carLog'
import type { VehicleCrashlytics } from './diagnostics/VehicleCrashlytics'

export type Details = Readonly<Record<string, unknown>>

interface Needs {
  profile: CarProfile
  news: Pick<CarNews, 'itemsOf' | 'keptCount'>
  player: GlobalAudioService
  crashlytics: Pick<VehicleCrashlytics, 'breadcrumb' | 'recordError'>
  log: CarLog
  isConnected(): boolean
  /** What campaigns may know of drivers. */
  recordEvent(name: string, properties: Details): void
  /** To the car; never rejects. */
  tell(method: string, details?: object): Promise<unknown>
  clock(): number
}

/** After the ring, so that nobody hears two voices as one. */
const silence = 2 * seconds
/** A driver who has chosen waits no longer for the player, which shows that it still loads. */
const patience = 5 * seconds
/** Whoever plays what is as good as over hears it anew. */
const end = 0.3

const contentSources: Record<CarList, string> = {
  home: 'home',
  threeMin: 'three_minutes',
  playlist: 'playlist',
}

/** Why the player begins without a choice on the car's screen, in the words of the reports. */
type Reason = 'start_playback' | 'resume_playback' | 'remote_command:play'

/** The driver's hand on the one player of the app. */
export class CarPlayback {
  /** The short version of each recording, where there is one. */
  prefersSummary = true
  /** The article that campaigns have heard of last. */
  private counted: number | undefined
  /** Nothing was heard when the driver asked for the other version. */
  private isChangeDue = false

  constructor(private readonly needs: Needs) {}

  /** Its whole list becomes the player's queue: it goes on by itself, also while the phone is locked. */
  async play(wish: Details) {
    const { news, player, profile, crashlytics, log, clock } = this.needs
    const askedAt = clock()
    const newsId = Number(wish.newsId)
    const named = carLists.find((each) => profile.names[each] === wish.category) ?? 'home'
    const hasIt = (list: CarList) => news.itemsOf(list).some((item) => item.newsId === newsId)
    // A car that knows no more than its number may name a list that it has left for another.
    const list = wish.audioUrl || hasIt(named) ? named : (carLists.find(hasIt) ?? named)
    const queue = this.queueWith(newsId, list) ?? this.strayTrack(newsId, list, wish)
    const start = queue.findIndex((track) => track.newsId === newsId)
    const track = queue[start]
    if (!track) {
      crashlytics.breadcrumb('play_audio_missing_payload', 'app', { news_id: newsId, ...this.known })
      return { success: false, message: '' }
    }
    const { duration, position } = player.sound
    const isHeld = player.holds(track) && player.phase !== 'ended'
    const isAlmostOver = isHeld && duration > 0 && duration - position <= end
    const resumed = isHeld && !isAlmostOver
    if (!resumed) this.counted = undefined
    player.replaceSharedQueue(queue, this.options(list, start))
    if (isAlmostOver) player.seek(0)
    const success = (await this.begin()) && (await this.canBeHad(track))
    const result = success ? 'play_result' : 'play_failed'
    log('PlaybackLatency', `${result} newsId=${newsId} totalMs=${clock() - askedAt}`)
    return success ? { success, message: '', ...this.place, resumed } : { success, message: '' }
  }

  /** False when the phone refuses. A driver who has chosen something else meanwhile has missed nothing. */
  private async begin(reason?: Reason): Promise<boolean> {
    const { player } = this.needs
    // Whoever has silenced it did so on the phone, and a car has no button for that.
    if (player.volume === 0) player.setVolume(1)
    try {
      await player.begin()
      return true
    } catch (error) {
      this.reportFailure(error, player.current?.newsId, reason)
      return false
    }
  }

  /** What waits for the network comes by itself, and so does what is slow. */
  private async canBeHad({ newsId }: Track): Promise<boolean> {
    const { player } = this.needs
    const isStillWanted = () => player.current?.newsId === newsId
    await when(() => !isStillWanted() || player.phase !== 'loading', { timeout: patience }).catch(() => {})
    const isMissing = isStillWanted() && player.hasFailed
    if (isMissing) this.reportFailure(new Error('There is no such recording'), newsId)
    return !isMissing
  }

  private reportFailure(error: unknown, newsId = -1, reason?: Reason) {
    const action = reason ? 'shared_player_play' : 'play_audio'
    this.needs.crashlytics.recordError(error, `${action.replace(/_/g, ' ')} failed`, {
      action,
      mode: 'app',
      originLayer: 'app_domain',
      context: { news_id: newsId, ...(reason && { reason }) },
    })
  }

  /** Goes on, or begins with the day's news. */
  async resume(reason: Reason = 'resume_playback'): Promise<boolean> {
    const { news, player, profile } = this.needs
    if (player.current) return this.begin(reason)
    const list = carLists.find((each) => news.itemsOf(each).length > 0)
    if (!list) return false
    const { newsId } = news.itemsOf(list)[0]!
    return (await this.play({ newsId, category: profile.names[list] })).success
  }

  /** False when the next or the one before doesn't exist. */
  step(command: 'next' | 'previous'): boolean {
    const { player } = this.needs
    if (command === 'next' ? player.nextIndex === undefined : player.index === 0) return false
    player[command]()
    return true
  }

  seek(position: unknown): boolean {
    if (!isNumber(position)) return false
    const { player } = this.needs
    player.seek(Math.trunc(position) / 1000)
    this.showState()
    return true
  }

  /** All that CarPlay's own player may ask for. */
  async steer({ command, positionMs, playbackRate }: Details) {
    const { player } = this.needs
    const commands: Record<string, () => unknown> = {
      play: () => this.resume('remote_command:play'),
      pause: () => player.pause(),
      stop: () => player.pause(),
      seek: () => this.seek(positionMs),
      next: () => this.step('next'),
      previous: () => this.step('previous'),
      setPlaybackRate: () => isNumber(playbackRate) && playbackRate > 0 && player.setSpeed(playbackRate),
    }
    const steer = commands[String(command)]
    const success = steer !== undefined && (await steer()) !== false
    // Also after a short step within the recording, of which cars aren't told otherwise.
    if (success) this.show()
    const { position: currentTime, duration } = player.sound
    return { success, isPlaying: player.isPlaying, currentTime, duration }
  }

  /** What is heard begins anew in its other version, what is silent once it goes on. False when it was so before. */
  setPreferSummary(prefersSummary: boolean): boolean {
    if (this.prefersSummary === prefersSummary) return false
    this.prefersSummary = prefersSummary
    if (this.needs.player.isPlaying) this.changeVersion()
    else this.isChangeDue = true
    return true
  }

  /** What follows changes too, also where this one goes on: it may have one version only, or have left the car's list. */
  private changeVersion() {
    const { player, news } = this.needs
    const { current, index } = player
    const list = current?.source
    if (!current?.newsId || !list || player.owner !== list) return
    const items = news.itemsOf(list)
    const queue = player.queue.map((track) => {
      const item = items.find(({ newsId }) => newsId === track.newsId)
      return item ? this.trackOf(item, list) : track
    })
    if (!player.holds(queue[index]!)) {
      player.replaceSharedQueue(queue, this.options(list, index))
      void this.begin('start_playback')
    } else if (current.entrance === 'car') player.rearrange(queue)
  }

  /** Tells the car what is heard, and how far it is, for as long as it is there. */
  follow() {
    const { player, profile, isConnected } = this.needs
    reaction(
      () => {
        const { current, speed, sound } = player
        const place = Math.floor(sound.position / profile.placeInterval)
        return [current?.url, this.state, speed, place].join('|')
      },
      () => isConnected() && this.show(),
    )
    reaction(
      () => this.state,
      () => isConnected() && this.showState(),
    )
    reaction(
      () => player.isPlaying && player.phase === 'ready' && player.current,
      (heard) => heard && isConnected() && this.count(heard),
    )
    // Cars have the buttons of a locked phone, which ask the player itself.
    reaction(
      () => player.isPlaying,
      (isPlaying) => {
        if (!isPlaying) return
        if (this.isChangeDue && isConnected()) this.changeVersion()
        this.isChangeDue = false
      },
    )
  }

  /** What the driver has picked, and all that follows it. Whoever pauses goes on with the same. */
  private count({ entrance, newsId, source = 'home', title, section }: Track) {
    if (entrance !== 'car' || newsId === this.counted) return
    this.counted = newsId
    this.needs.recordEvent('car_content_played', {
      content_source: contentSources[source],
      news_id: newsId,
      title,
      ...(section && { section }),
    })
  }

  private get state(): string {
    const { isPlaying, sound } = this.needs.player
    return [isPlaying, sound.phase, sound.duration].join('|')
  }

  /** Some cars hear of it apart from what is played. */
  private showState() {
    const { player, profile, tell } = this.needs
    if (!profile.stateMethod || !player.current) return
    const { positionMs: position, durationMs: duration } = this.place
    void tell(profile.stateMethod, { isPlaying: player.isPlaying, position, duration })
  }

  show() {
    const { player, profile, tell } = this.needs
    const { current, isPlaying, speed, sound } = player
    if (!current?.newsId) return void tell('clearSharedPlayerState')
    const { newsId, title, album, section, source = 'home', url, fullAudioUrl = url } = current
    void tell('syncSharedPlayerState', {
      id: newsId,
      newsId,
      title,
      section: section || album || title,
      album,
      category: profile.names[source],
      audioUrl: url,
      fullAudioUrl,
      imageUrl: pictureOf(current),
      isPlaying,
      hasFailed: player.hasFailed,
      currentTime: sound.position,
      duration: sound.duration,
      playbackRate: speed,
      isWaiting: player.isWaiting,
      hasPrevious: player.index > 0,
      hasNext: player.nextIndex !== undefined,
    })
  }

  /** How much the car could have meant, in the words of the reports. */
  private get known() {
    const { news } = this.needs
    const items = carLists.flatMap((list) => news.itemsOf(list)).length
    return { items, persisted_items: news.keptCount }
  }

  private get place() {
    const { position, duration } = this.needs.player.sound
    return { positionMs: Math.round(position * 1000), durationMs: Math.round(duration * 1000) }
  }

  private options(owner: CarList, start: number) {
    const { profile, tell, isConnected } = this.needs
    const interlude = async () => {
      // After the drive its list goes on without a ring.
      if (!isConnected()) return
      await within(silence, tell('playCompletionBeep'))
      await wait(silence)
    }
    return { start, owner, ...(profile.ringsBetween && { interlude }) }
  }

  /** Nothing when it isn't there. The car may name a list that it has left by now. */
  private queueWith(newsId: number, list: CarList): Track[] | undefined {
    const items = this.needs.news.itemsOf(list)
    return items.some((item) => item.newsId === newsId)
      ? items.map((item) => this.trackOf(item, list))
      : undefined
  }

  private trackOf(item: CarItem, source: CarList): Track {
    const { summaryUrl, ...track } = item
    const url = this.needs.profile.audioUrlOf(item, this.prefersSummary)
    const isSummary = url === summaryUrl && item.fullAudioUrl !== url
    return { ...track, source, url, entrance: 'car', ...(isSummary && { otherwise: item.fullAudioUrl }) }
  }

  /** The car still shows what has left its list: it says itself what that is. */
  private strayTrack(newsId: number, source: CarList, wish: Details): Track[] {
    const said = (key: string) => trimmedText(wish[key])
    const [url, title, section] = [said('audioUrl'), said('title'), said('section')]
    if (!url || !title) return []
    this.needs.crashlytics.breadcrumb('play_audio_recovered_from_native_payload', 'app', {
      news_id: newsId,
      source: this.needs.profile.names[source],
      ...this.known,
    })
    const texts = { title, section, album: section, image: said('imageUrl') || undefined }
    const recordings = { url, fullAudioUrl: said('fullUrl') || url, summaryUrl: said('summaryUrl') }
    return [this.trackOf({ newsId, ...texts, ...recordings }, source)]
  }
}

const isNumber = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value)
