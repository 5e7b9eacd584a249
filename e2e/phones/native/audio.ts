import { Platform } from 'react-native'

type Button = 'next' | 'previous' | 'forward' | 'back'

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
  ask: (_event: { for: string }) => {},

  /** As the library does on iOS, each time it shows something. */
  show(title?: string) {
    NativeAudio.calls.push(title === undefined ? 'shows nothing' : `shows ${title}`)
    lockScreen.buttons = title === undefined ? [] : ['back', 'forward']
  },

  press(button: 'next' | 'previous') {
    if (!lockScreen.buttons.includes(button))
      throw new Error(`The lock screen only has ${lockScreen.buttons}`)
    lockScreen.ask({ for: button })
  },
}

/** Ours, in `modules/lock-screen`. */
export const lockScreenModule = {
  addListener(_: 'asked', listener: typeof lockScreen.ask) {
    lockScreen.ask = listener
    return { remove() {} }
  },
  offer(hasNext: boolean, isOneOfSeveral: boolean) {
    const pair: Button[] = hasNext ? ['previous', 'next'] : ['previous']
    lockScreen.buttons = isOneOfSeveral ? pair : ['back', 'forward']
  },
  ...(Platform.OS === 'android' && {
    show: async (_player: NativeAudio, title: string) => void NativeAudio.calls.push(`shows ${title}`),
  }),
}

/** The player of the phone: what it tells arrives a moment later, and doesn't say of which recording. */
export class NativeAudio {
  /** The one that the app made last. */
  static current: NativeAudio
  /** What was asked of it and of the lock screen. */
  static calls: string[] = []
  /** The other apps are silent, or it is. */
  static isActive = false

  source?: string
  isLoaded = false
  isBuffering = false
  duration = 60
  currentTime = 0
  playbackRate = 1
  private isStarted = false
  private listener?: (status: object) => void

  constructor() {
    NativeAudio.current = this
  }

  get playing() {
    return this.isStarted && this.isLoaded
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
    if (!uri && Platform.OS === 'android') lockScreen.show()
    setTimeout(() => {
      if (this.source !== uri) return
      // Neither system loads anything without encryption but from the network around it.
      const isOpen = uri?.startsWith('http://') && !uri.startsWith('http://localhost')
      this.isLoaded = uri !== undefined && !uri.includes('missing') && !isOpen
      this.tell(this.isLoaded || !uri ? {} : { error: 'Response code: 404' })
      this.tell()
    }, 5)
  }
  play() {
    this.isStarted = NativeAudio.isActive
    this.tell()
  }
  pause() {
    this.isStarted = false
    this.tell()
  }
  async seekTo(position: number) {
    this.currentTime = position
  }
  setPlaybackRate(rate: number) {
    this.playbackRate = Math.fround(rate)
  }
  remove() {}
  setActiveForLockScreen(_isActive: boolean, shown: Shown) {
    // The service that it would start isn't in the app.
    if (Platform.OS === 'android') throw new Error('Failed to activate lock screen controls')
    lockScreen.show(readable(shown))
  }
  updateLockScreenMetadata(shown: Shown) {
    lockScreen.show(readable(shown))
  }
  clearLockScreenControls() {
    lockScreen.show()
  }

  /** The recording is over. */
  end() {
    this.currentTime = this.duration
    this.isStarted = false
    this.tell({ didJustFinish: true })
  }

  tell(status: object = {}) {
    const { playbackRate } = this
    setImmediate(() => this.listener?.({ error: null, didJustFinish: false, playbackRate, ...status }))
  }
}
