import { reaction } from 'mobx'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { ReaderSession } from '@/core/session/ReaderSession'
import { isJsonObject } from '@/core/text/json'
import { seconds } from '@/core/time/durations'
import type { GlobalAudioService } from '@/features/audio/player/GlobalAudioService'
import type { Car } from '@/platform/car/Car'
import type { Connectivity } from '@/platform/connectivity/Connectivity'
import { carLists } from './CarItem'
import type { CarNews } from './CarNews'
import { CarPlayback, type Details } from './CarPlayback'
import type { CarProfile } from './CarProfile'
import { CarRequests } from './CarRequests'
import { type CarLog, carLog } from './diagnostics/carLog'
import type { VehicleCrashlytics } from './diagnostics/VehicleCrashlytics'
import type { VehicleTagsService } from './VehicleTagsService'

interface Needs {
  car: Car
  profile: CarProfile
  news: CarNews
  player: GlobalAudioService
  session: Pick<ReaderSession, 'isSignedIn' | 'onChange'>
  config: Pick<RemoteConfigService, 'getClampedInt'>
  connectivity: Pick<Connectivity, 'subscribe'>
  crashlytics: VehicleCrashlytics
  tags: Pick<VehicleTagsService, 'markVehicleAvailable'>
  recordEvent(name: string, properties: Details): void
  clock(): number
}

/** Shows the app's lists on the screen of a car, and lets the driver steer the one player of the app from there. */
export class CarService {
  private readonly log: CarLog
  private readonly playback: CarPlayback
  private readonly requests: CarRequests
  private isConnected = false
  private hasAsked = false
  /** What cars ask for, by name. */
  private readonly answers: Record<string, (details: Details) => unknown>

  constructor(private readonly needs: Needs) {
    const { car, profile, player, session } = needs
    this.log = carLog(car.system)
    const shared = { ...needs, log: this.log, tell: this.tell, isConnected: () => this.isConnected }
    const playback = new CarPlayback(shared)
    const requests = new CarRequests({ ...shared, prefersSummary: () => playback.prefersSummary })
    this.playback = playback
    this.requests = requests
    const pause = () => {
      player.pause()
      return true
    }
    this.answers = {
      [profile.newsMethod]: () => this.getNews(),
      onAndroidAutoConnected: ({ preferSummary }) => this.connected(preferSummary ?? true),
      onCarPlayConnected: ({ preferSummary }) => this.connected(preferSummary),
      onAndroidAutoDisconnected: () => this.disconnected(),
      onCarPlayDisconnected: () => this.disconnected(),
      markAndroidAutoInteraction: () => true,
      setPreferSummary: ({ preferSummary }) => {
        const isWanted = preferSummary ?? car.system === 'android_auto'
        const isNew = playback.setPreferSummary(isWanted === true)
        if (car.system === 'carplay') return this.getNews()
        if (isNew) void this.tell('refreshNews')
        return true
      },
      playAudio: (wish) => playback.play(wish),
      resumeAudio: async () => {
        // Whoever only says "play" may do so before there are any news.
        if (!player.current) await requests.prepare()
        return playback.resume()
      },
      pauseAudio: pause,
      // Cars say so too when the phone is taken out, and its reader wants to go on somewhere else.
      stopAudio: pause,
      seekTo: ({ position }) => playback.seek(position),
      skipToNext: () => playback.step('next'),
      skipToPrevious: () => playback.step('previous'),
      handleCarPlaySharedPlayerCommand: (details) => playback.steer(details),
    }
    car.answer((method, details) => {
      const answer = this.answers[method]
      if (!answer) return this.log('Bridge', `Unknown method: ${method}`)
      this.log('Bridge', `Received ${method}`)
      if (method !== profile.newsMethod) requests.noteTouch()
      return answer(isJsonObject(details) ? details : {})
    })
    session.onChange((isSignedIn) => {
      if (isSignedIn) void requests.refresh(['playlist'], 'user_session_persisted')
    })
    needs.connectivity.subscribe(requests.followNetwork)
    // The reader may renew the front page or save something to hear while the phone is in the car.
    reaction(() => requests.exchange, requests.tellChanges, { delay: 1 * seconds })
    playback.follow()
  }

  /** The news are on their way before the driver has opened a list. */
  start() {
    void this.requests.refresh(carLists, 'headless_initial', false)
  }

  /** The reader has left: nothing of theirs stays in the car. */
  forget() {
    this.requests.forget()
  }

  private connected(prefersSummary: unknown) {
    const { car, tags } = this.needs
    // What a car remembers is no wish for what the reader has begun on the way to it.
    if (typeof prefersSummary === 'boolean') this.playback.prefersSummary = prefersSummary
    this.isConnected = true
    void tags.markVehicleAvailable(car.system)
    this.playback.show()
    return true
  }

  /** Whoever takes the phone along hears on where they want to, and not out of a pocket. */
  private disconnected() {
    this.isConnected = false
    this.hasAsked = false
    this.requests.stopRenewing()
    this.needs.player.pause()
    return true
  }

  private getNews() {
    // Android Auto may take up again what it has only let go of, and doesn't say so.
    if (!this.isConnected) this.connected(undefined)
    this.noteUse()
    return this.requests.getNews()
  }

  /** The first list that a car asks for is a drive. */
  private noteUse() {
    const { car, tags, recordEvent } = this.needs
    if (this.hasAsked) return
    this.hasAsked = true
    void tags.markVehicleAvailable(car.system, { isDrive: true })
    if (car.system === 'carplay') recordEvent('car_session_started', { car_platform: car.system })
  }

  private readonly tell = (method: string, details?: object): Promise<unknown> =>
    this.needs.car.call(method, details).catch((error) => {
      this.log('Bridge', `Error calling ${method}: ${error}`, 'WARN')
      if (method === 'refreshNews' && this.isConnected) this.needs.crashlytics.reportSyncFailure(error)
    })
}
