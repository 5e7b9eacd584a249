export type Maker = 'android_auto' | 'carplay'

/** What the two makers' systems say to the app, each in its own words: all else they do with its player. */
const words = {
  android_auto: {
    news: 'getNewsForAndroidAuto',
    connected: 'onAndroidAutoConnected',
    disconnected: 'onAndroidAutoDisconnected',
  },
  carplay: {
    news: 'getNewsForCarPlay',
    connected: 'onCarPlayConnected',
    disconnected: 'onCarPlayDisconnected',
  },
} as const

type Inside = Window & typeof globalThis

/** The phone beside the car, and the line between the two: the app runs in a frame that tells by its name which car it is. */
export class CarPhone {
  readonly frame = document.createElement('iframe')
  private readonly waiting = new Map<number, (answer: unknown) => void>()
  private count = 0
  /** What sounded last, and the buttons that the app has answers for. */
  private sound: HTMLMediaElement | undefined
  private readonly buttons = new Map<string, MediaSessionActionHandler | null>()

  constructor(
    private readonly maker: Maker,
    hear: (method: string, details: never) => void,
  ) {
    const { frame, waiting } = this
    Object.assign(frame, { title: 'El teléfono', name: `car:${maker}`, src: '/home', allow: 'autoplay' })
    addEventListener('message', ({ source, data }) => {
      if (source !== frame.contentWindow || typeof data !== 'string') return
      const { id, method, details, answer } = JSON.parse(data)
      if (method) {
        if (method === 'ready') this.holdSound(frame.contentWindow as Inside)
        hear(method, details as never)
        this.send({ id, answer: true })
      } else {
        waiting.get(id)?.(answer)
        waiting.delete(id)
      }
    })
  }

  say(wish: keyof (typeof words)[Maker], details: object = {}): Promise<unknown> {
    return this.call(words[this.maker][wish], details)
  }

  call(method: string, details: object): Promise<unknown> {
    this.count += 1
    const id = this.count
    this.send({ id, method, details })
    return new Promise((resolve) => this.waiting.set(id, resolve))
  }

  /** The buttons of a car are those of a locked phone and a headset: the app hears of them from its player. */
  press(button: 'play' | 'pause' | 'nexttrack' | 'previoustrack') {
    const { buttons, sound, maker } = this
    const answer = buttons.get(button)
    if (answer) answer({ action: button })
    else if (button === 'pause') sound?.pause()
    else if (button === 'play' && sound?.currentSrc && !sound.error) void sound.play()
    else if (button === 'play' && maker === 'android_auto') void this.call('resumeAudio', {})
  }

  /** In a tunnel the phone itself knows that it has no network. */
  async setNetwork(hasNetwork: boolean) {
    await fetch('/_newsroom/offline', { method: hasNetwork ? 'DELETE' : 'PUT' })
    const inside = this.frame.contentWindow
    if (!inside) return
    Object.defineProperty(inside.navigator, 'onLine', { value: hasNetwork, configurable: true })
    inside.dispatchEvent(new Event(hasNetwork ? 'online' : 'offline'))
  }

  /** The app has made no sound yet. */
  private holdSound({ HTMLMediaElement, MediaSession }: Inside) {
    const hold = (sound: HTMLMediaElement) => (this.sound = sound)
    const { buttons } = this
    const { play } = HTMLMediaElement.prototype
    HTMLMediaElement.prototype.play = function () {
      hold(this)
      return play.call(this)
    }
    const { setActionHandler } = MediaSession.prototype
    MediaSession.prototype.setActionHandler = function (button, answer) {
      buttons.set(button, answer)
      setActionHandler.call(this, button, answer)
    }
  }

  private send(message: object) {
    this.frame.contentWindow?.postMessage(JSON.stringify(message), location.origin)
  }
}
