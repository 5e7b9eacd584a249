import {
  type AudioPlayer,
  type AudioStatus,
  createAudioPlayer,
  setAudioModeAsync,
  setIsAudioActiveAsync,
} from 'expo-audio'
import { NativeModules, Platform } from 'react-native'
import { secured } from '../requests/secured'
import {
  type AudioListener,
  type AudioOutput,
  type Recording,
  type Sound,
  silence,
  type Wish,
} from './AudioOutput'
import { FetchedAhead } from './FetchedAhead'
import { PhoneLockScreen } from './PhoneLockScreen'

export const openAudioOutput = (): AudioOutput => new PhoneAudio()

/**
 * One player of the library, which the phone's lock screen follows. The library's own playlist would put "next" and
 * "previous" there too, but it can't go on after a failure: Android never prepares it again, iOS doesn't tell of one.
 * No timers in here, since Android stops them while the screen is locked.
 */
class PhoneAudio implements AudioOutput {
  readonly hasVolume = true
  private listener?: AudioListener
  private sound = silence
  private recording?: Recording
  private speed = 1
  /** The other apps are silent. */
  private hasFloor = false
  /** Nobody has changed their mind while the other apps were asked. */
  private isWanted = false
  /** Where to begin once there is something to begin with. */
  private start = 0
  /** On its way there. Until it has arrived iOS tells the place before. */
  private way?: { to: number }
  private readonly lockScreen = new PhoneLockScreen((wish) => this.onWish(wish))
  private readonly ahead = new FetchedAhead()
  private opened?: AudioPlayer

  /** Made for the first recording: most starts of the app never come to one. */
  private get player() {
    this.opened ??= this.open()
    return this.opened
  }

  private open() {
    // Kept active between two recordings: an app in the background doesn't get the loudspeaker back.
    const player = createAudioPlayer(null, { keepAudioSessionActive: true })
    player.addListener('playbackStatusUpdate', (status) => this.onStatus(status))
    player.setPlaybackRate(this.speed)
    return player
  }

  listen(listener: AudioListener) {
    this.listener = listener
  }

  load(recording: Recording | undefined, position = 0) {
    // What is playing would make the library play the next one at once.
    this.silence()
    this.recording = recording
    this.start = position
    this.way = undefined
    this.sound = recording ? { ...silence, phase: 'loading', position } : silence
    this.player.replace(recording ? secured(recording.url) : null)
    if (!recording) this.leave()
    else if (this.hasFloor) this.lockScreen.show(this.player, recording)
  }

  prepare(next: Recording | undefined, isOneOfSeveral = false) {
    this.lockScreen.offer(next !== undefined, isOneOfSeveral)
    this.ahead.follows(next && secured(next.url))
  }

  async play() {
    if (!this.recording) return
    this.isWanted = true
    if (!this.hasFloor) await this.takeFloor()
    if (!this.isWanted) return
    this.player.play()
    this.lockScreen.want(true)
    this.tell({ isPlaying: true })
  }

  pause() {
    this.silence()
    this.tell({ isPlaying: false })
  }

  private silence() {
    this.isWanted = false
    // Told first: any other pause is somebody else's.
    this.lockScreen.want(false)
    this.opened?.pause()
  }

  seek(position: number) {
    if (this.sound.phase === 'loading' && this.sound.duration === 0) this.start = position
    else this.goTo(position)
    this.tell({ position, phase: this.sound.phase === 'ended' ? 'ready' : this.sound.phase })
  }

  private goTo(to: number) {
    const way = { to }
    const arrive = () => {
      if (this.way === way) this.way = undefined
    }
    this.way = way
    this.player.seekTo(to).then(arrive, arrive)
  }

  setSpeed(speed: number) {
    this.speed = speed
    this.opened?.setPlaybackRate(speed)
  }

  setVolume(volume: number) {
    this.player.volume = volume
  }

  /** Not before the first sound: Android's side switches the loudspeaker on, also during a telephone call. */
  private async takeFloor() {
    keepFromAds(true)
    await setAudioModeAsync({
      // On iOS the persistent one would never give the reader's music back.
      interruptionMode: Platform.OS === 'ios' ? 'doNotMix' : 'doNotMixPersistent',
      playsInSilentMode: true,
      shouldPlayInBackground: true,
    })
    await setIsAudioActiveAsync(true)
    this.hasFloor = true
    // Before the sound: without its controls Android doesn't let an app sound in the background.
    if (this.recording) this.lockScreen.show(this.player, this.recording)
    // The reader has closed the player meanwhile: their own music may go on.
    else this.leave()
  }

  private leave() {
    this.prepare(undefined)
    if (!this.hasFloor) return
    this.hasFloor = false
    this.lockScreen.clear(this.player)
    attempt(setIsAudioActiveAsync(false))
    keepFromAds(false)
  }

  private onWish(wish: Wish | 'yield') {
    if (wish !== 'yield') return this.listener?.wished(wish)
    // The library silences only what is heard, and goes on with it after a call.
    if (this.sound.phase !== 'ready') this.listener?.wished('pause')
  }

  /**
   * What the library tells may still be about the recording before this one, so it only says when to look. Its
   * `currentStatus` is no good for that: on iOS it waits until the recording has loaded.
   */
  private onStatus({ error, didJustFinish, playbackRate }: AudioStatus) {
    const { player, sound } = this
    // A recording that has ended or failed looks like one that is loading.
    if (sound.phase === 'none' || sound.phase === 'ended' || sound.phase === 'failed') return
    if (error) return this.tell({ phase: 'failed', isPlaying: false })
    // iOS takes no position for what it has not loaded yet.
    if (this.start > 0) {
      if (!player.isLoaded) return
      this.goTo(this.start)
      this.start = 0
      return
    }
    const position = player.currentTime
    if (didJustFinish && position > 0) return this.tell({ phase: 'ended', isPlaying: false })
    // After a telephone call iOS goes on at the usual speed.
    if (player.playing && Math.abs(playbackRate - this.speed) > 0.01) player.setPlaybackRate(this.speed)
    const isWaiting = !player.isLoaded || player.isBuffering
    if (!isWaiting && player.duration > 0) this.ahead.remains(player.duration - position)
    this.tell({
      phase: isWaiting ? 'loading' : 'ready',
      isPlaying: isWaiting ? sound.isPlaying : player.playing,
      position: this.way?.to ?? position,
      duration: player.duration,
    })
  }

  private tell(change: Partial<Sound>) {
    this.sound = { ...this.sound, ...change }
    this.listener?.soundChanged(this.sound)
  }
}

/**
 * On iPhones, Google's library sets the loudspeaker for each film in an advertisement, muted or not. What the reader hears
 * would stop, or end with the light of the screen.
 */
function keepFromAds(isOurs: boolean) {
  if (Platform.OS === 'ios')
    NativeModules.RNGoogleMobileAdsModule?.setAudioSessionIsApplicationManaged(isOurs)
}

/** A setting that the phone refuses leaves it as it is. */
function attempt(work: Promise<unknown>) {
  work.catch(() => {})
}
