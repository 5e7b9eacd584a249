import { Platform } from 'react-native'
import { later, tasks } from './clocks'
import { nativeSide } from './state'

type Button = 'next' | 'previous' | 'forward' | 'back'

const isAndroid = Platform.OS === 'android'

/** What a locked phone shows of the sound; its buttons are those of a headset, a watch and a car too. */
interface Shown {
  title: string
  artworkUrl?: string
}

/** `Metadata` in `AudioRecords` has an `URL`, into which both systems turn no text but an address. */
function readable({ title, artworkUrl }: Shown): string {
  if (artworkUrl !== undefined && !/^https?:/.test(artworkUrl))
    throw new Error(`"${artworkUrl}" is no address`)
  return title
}

export const lockScreen = {
  buttons: [] as Button[],
  /** The app wants to be heard, even where nothing sounds. */
  isWanted: false,
  hear: (_event: { for: string }) => {},

  /** As the library does on iOS, each time it shows something. */
  show(title?: string) {
    NativeAudio.calls.push(title === undefined ? 'shows nothing' : `shows ${title}`)
    lockScreen.buttons = title === undefined ? [] : ['back', 'forward']
  },

  press(button: 'next' | 'previous' | 'play' | 'pause') {
    if (button === 'next' || button === 'previous') {
      if (!lockScreen.buttons.includes(button))
        throw new Error(`The lock screen only has ${lockScreen.buttons}`)
    } else if (!NativeAudio.current?.source) return
    // `HeardPlayer` silences the player itself, and tells the app.
    if (button === 'pause' && isAndroid) {
      lockScreen.isWanted = false
      NativeAudio.current.stop()
    }
    lockScreen.ask(button)
  },

  ask(wish: string) {
    setImmediate(() => lockScreen.hear({ for: wish }))
  },
}

/** Ours, in `modules/lock-screen`. */
export const lockScreenModule = {
  addListener(_: 'asked', listener: typeof lockScreen.hear) {
    lockScreen.hear = listener
    return { remove() {} }
  },
  offer(hasNext: boolean, isOneOfSeveral: boolean) {
    const pair: Button[] = hasNext ? ['previous', 'next'] : ['previous']
    lockScreen.buttons = isOneOfSeveral ? pair : ['back', 'forward']
  },
  want(isWanted: boolean) {
    lockScreen.isWanted = isWanted
  },
  ...(isAndroid && {
    show: async (_player: NativeAudio, title: string) => void NativeAudio.calls.push(`shows ${title}`),
  }),
}
// `Awake`: while it sounds, the phone needs no help.
tasks.add(() => lockScreen.isWanted && !NativeAudio.current.playing)

/** The player of the phone: what it tells arrives a moment later, and doesn't say of which recording. */
export class NativeAudio {
  /** The one that the app made last. */
  static current: NativeAudio
  /** What was asked of it and of the lock screen. */
  static calls: string[] = []
  /** The other apps are silent, or it is. */
  static isActive = false
  /** In milliseconds, until a recording has arrived. */
  static delay = 5
  /** On iOS the next `replace` takes what came of it, also if that is a failure: `replaceWithPreloadedItem`. */
  private static ahead = new Map<string | undefined, { isLost: boolean }>()

  static async fetchAhead({ uri }: { uri: string }) {
    NativeAudio.calls.push(`fetches ${uri}`)
    if (!isAndroid) NativeAudio.ahead.set(uri, { isLost: !nativeSide.hasNetwork })
  }

  source?: string
  isLoaded = false
  isBuffering = false
  duration = 60
  currentTime = 0
  playbackRate = 1
  /** It sounds as soon as it can. */
  private isStarted = false
  /** A call has silenced it, and its end brings it back. */
  private isInterrupted = false
  private listener?: (status: object) => void

  constructor() {
    NativeAudio.current = this
  }

  get playing() {
    return this.isStarted && this.isLoaded && this.currentTime < this.duration
  }
  addListener(_event: string, listener: (status: object) => void) {
    this.listener = listener
    return { remove() {} }
  }
  replace(source: { uri: string } | null) {
    const uri = source?.uri
    this.source = uri
    this.currentTime = 0
    this.isLoaded = false
    // Its lock screen follows what is loaded.
    if (!uri && isAndroid) lockScreen.show()
    later(() => this.arrive(uri), NativeAudio.delay)
  }
  private arrive(uri?: string) {
    if (this.source !== uri) return
    // Neither system loads anything without encryption but from the network around it.
    const isOpen = uri?.startsWith('http://') && !uri.startsWith('http://localhost')
    const isLost = NativeAudio.ahead.get(uri)?.isLost ?? !nativeSide.hasNetwork
    NativeAudio.ahead.delete(uri)
    this.isLoaded = uri !== undefined && !uri.includes('missing') && !isOpen && !isLost
    // `HeardPlayer` asks once more for the floor.
    if (this.playing && telephone.isBusy) this.yieldToCall()
    this.tell(this.isLoaded || !uri ? {} : { error: 'Response code: 404' })
    this.tell()
  }
  play() {
    // Android puts it off until the call is over, iOS forgets it.
    if (telephone.isBusy) this.isInterrupted = isAndroid
    else this.isStarted = NativeAudio.isActive
    this.tell()
  }
  pause() {
    this.isInterrupted = false
    this.stop()
  }
  /** `AVPlayer` needs a moment for it, and tells the old place meanwhile. */
  async seekTo(position: number) {
    if (!isAndroid) {
      this.tell()
      await new Promise<void>((arrive) => later(arrive, NativeAudio.delay))
    }
    this.currentTime = position
    this.tell()
  }
  setPlaybackRate(rate: number) {
    this.playbackRate = Math.fround(rate)
  }
  remove() {}
  setActiveForLockScreen(_isActive: boolean, shown: Shown) {
    // The service that it would start isn't in the app.
    if (isAndroid) throw new Error('Failed to activate lock screen controls')
    lockScreen.show(readable(shown))
  }
  updateLockScreenMetadata(shown: Shown) {
    lockScreen.show(readable(shown))
  }
  clearLockScreenControls() {
    lockScreen.show()
  }

  /** Whoever stops it: unless the app has said that it doesn't want to be heard, `HeardPlayer` takes it for a wish. */
  stop() {
    const isOurs = !this.isStarted || this.isInterrupted
    this.isStarted = false
    if (isAndroid && lockScreen.isWanted && !isOurs) lockScreen.ask('pause')
    this.tell()
  }
  yieldToCall() {
    this.isInterrupted = true
    this.stop()
  }
  goOnAfterCall() {
    if (this.isInterrupted) this.play()
    this.isInterrupted = false
  }

  /** The recording is over. */
  end() {
    this.currentTime = this.duration
    // Android plays on if somebody goes back now.
    if (!isAndroid) this.isStarted = false
    this.tell({ didJustFinish: true })
  }

  /** In the middle of it the network is gone. */
  fail() {
    this.isLoaded = false
    this.tell({ error: 'Unable to connect' })
  }

  tell(status: object = {}) {
    const { playbackRate } = this
    setImmediate(() => this.listener?.({ error: null, didJustFinish: false, playbackRate, ...status }))
  }
}

/** Both libraries silence for a call only what is heard, and go on with that alone. */
export const telephone = {
  isBusy: false,
  ring() {
    telephone.isBusy = true
    if (NativeAudio.current.playing) NativeAudio.current.yieldToCall()
    if (!isAndroid) lockScreen.ask('yield')
  },
  hangUp() {
    telephone.isBusy = false
    NativeAudio.current.goOnAfterCall()
  },
}

/** The listener begins to hear something in another app. */
export function hearOtherApp() {
  const { current } = NativeAudio
  if (isAndroid || current.playing) current.stop()
  if (!isAndroid) lockScreen.ask('yield')
}

export function pullOutHeadphones() {
  const { current } = NativeAudio
  if (isAndroid || current.playing) current.stop()
  if (!isAndroid) lockScreen.ask('pause')
}

/** `audioVideoManager` in Google's library for iPhones, which the app may keep from the loudspeaker. */
export const filmsInAds = {
  isKeptOut: false,
  /** Muted, as they all are. */
  play() {
    if (!isAndroid && !filmsInAds.isKeptOut) NativeAudio.current.stop()
  },
}
