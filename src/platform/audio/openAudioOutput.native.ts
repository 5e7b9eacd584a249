import { type AudioListener, type AudioOutput, type Recording, type Sound, silence } from './AudioOutput'

type ExpoAudio = typeof import('expo-audio')

/** Nothing in a build without the library. */
export function openAudioOutput(): AudioOutput | undefined {
  try {
    return new PhoneAudio(require('expo-audio') as ExpoAudio)
  } catch {
    return undefined
  }
}

/**
 * One player of the library, which the phone's lock screen follows. The library's own playlist would put "next" and
 * "previous" there too, but it can't go on after a failure: Android never prepares it again, iOS doesn't tell of one.
 * No timers in here, since Android stops them while the screen is locked.
 */
class PhoneAudio implements AudioOutput {
  private readonly player: import('expo-audio').AudioPlayer
  private listener?: AudioListener
  private sound = silence
  private recording?: Recording
  private prepared?: { url: string; fetched: Promise<void> }
  private isOnLockScreen = false
  /** Where to begin once there is something to begin with. */
  private start = 0

  constructor(private readonly library: ExpoAudio) {
    // Kept active between two recordings: an app in the background doesn't get the loudspeaker back.
    this.player = library.createAudioPlayer(null, { keepAudioSessionActive: true })
    this.player.addListener('playbackStatusUpdate', (status) => this.onStatus(status))
    attempt(
      library.setAudioModeAsync({
        interruptionMode: 'doNotMixPersistent',
        playsInSilentMode: true,
        shouldPlayInBackground: true,
      }),
    )
  }

  listen(listener: AudioListener) {
    this.listener = listener
  }

  load(recording: Recording | undefined, position = 0) {
    // What is playing would make the library play the next one at once.
    this.player.pause()
    this.recording = recording
    this.start = position
    this.sound = recording ? { ...silence, phase: 'loading', position } : silence
    this.player.replace(recording?.url ?? null)
    if (recording && this.isOnLockScreen) this.player.updateLockScreenMetadata(shownOf(recording))
    if (!recording) this.leaveLockScreen()
  }

  prepare(next: Recording | undefined) {
    const { library, prepared } = this
    if (next?.url === prepared?.url) return
    // Android keeps a whole recording in memory until it is told otherwise, and that only once it has arrived.
    if (prepared) attempt(prepared.fetched.then(() => library.clearPreloadedSource(prepared.url)))
    this.prepared = next && { url: next.url, fetched: library.preload(next.url) }
    if (this.prepared) attempt(this.prepared.fetched)
  }

  async play() {
    if (!this.recording) return
    // Before the first sound: without its controls Android doesn't let an app sound in the background.
    if (!this.isOnLockScreen) {
      this.isOnLockScreen = true
      const buttons = { showSeekBackward: true, showSeekForward: true }
      this.player.setActiveForLockScreen(true, shownOf(this.recording), buttons)
    }
    this.player.play()
    this.tell({ isPlaying: true })
  }

  pause() {
    this.player.pause()
    this.tell({ isPlaying: false })
  }

  seek(position: number) {
    if (this.sound.phase === 'loading' && this.sound.duration === 0) this.start = position
    else attempt(this.player.seekTo(position))
    this.tell({ position, phase: this.sound.phase === 'ended' ? 'ready' : this.sound.phase })
  }

  setSpeed(speed: number) {
    this.player.setPlaybackRate(speed)
  }

  setVolume(volume: number) {
    this.player.volume = volume
  }

  private leaveLockScreen() {
    this.prepare(undefined)
    if (!this.isOnLockScreen) return
    this.player.clearLockScreenControls()
    this.isOnLockScreen = false
  }

  /**
   * What the library tells may still be about the recording before this one, so it only says when to look. Its
   * `currentStatus` is no good for that: on iOS it waits until the recording has loaded.
   */
  private onStatus({ error, didJustFinish }: import('expo-audio').AudioStatus) {
    const { player, sound } = this
    // A recording that has ended or failed looks like one that is loading.
    if (sound.phase === 'none' || sound.phase === 'ended' || sound.phase === 'failed') return
    if (error) return this.tell({ phase: 'failed', isPlaying: false })
    // iOS takes no position for what it has not loaded yet.
    if (this.start > 0) {
      if (!player.isLoaded) return
      attempt(player.seekTo(this.start))
      this.start = 0
      return
    }
    const position = player.currentTime
    if (didJustFinish && position > 0) {
      // Otherwise Android plays on after the next seek.
      player.pause()
      return this.tell({ phase: 'ended', isPlaying: false })
    }
    const isWaiting = !player.isLoaded || player.isBuffering
    this.tell({
      phase: isWaiting ? 'loading' : 'ready',
      isPlaying: isWaiting ? sound.isPlaying : player.playing,
      position,
      duration: player.duration,
    })
  }

  private tell(change: Partial<Sound>) {
    this.sound = { ...this.sound, ...change }
    this.listener?.soundChanged(this.sound)
  }
}

function shownOf({ title, album, image }: Recording) {
  return { title, albumTitle: album, artworkUrl: image }
}

/** A setting that the phone refuses leaves it as it is. */
function attempt(work: Promise<unknown>) {
  work.catch(() => {})
}
