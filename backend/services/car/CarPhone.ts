export type Maker = 'android_auto' | 'carplay'

/** What the two makers' systems say to the app, each in its own words. */
const words = {
  android_auto: {
    news: 'getNewsForAndroidAuto',
    connected: 'onAndroidAutoConnected',
    disconnected: 'onAndroidAutoDisconnected',
    play: ['resumeAudio'],
    pause: ['pauseAudio'],
    next: ['skipToNext'],
    previous: ['skipToPrevious'],
  },
  carplay: {
    news: 'getNewsForCarPlay',
    connected: 'onCarPlayConnected',
    disconnected: 'onCarPlayDisconnected',
    play: ['handleCarPlaySharedPlayerCommand', { command: 'play' }],
    pause: ['handleCarPlaySharedPlayerCommand', { command: 'pause' }],
    next: ['handleCarPlaySharedPlayerCommand', { command: 'next' }],
    previous: ['handleCarPlaySharedPlayerCommand', { command: 'previous' }],
  },
} as const

export type Wish = 'news' | 'connected' | 'disconnected' | 'play' | 'pause' | 'next' | 'previous'

/** The phone beside the car, and the line between the two: the app runs in a frame that tells by its name which car it is. */
export class CarPhone {
  readonly frame = document.createElement('iframe')
  private readonly waiting = new Map<number, (answer: unknown) => void>()
  private count = 0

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
        hear(method, details as never)
        this.send({ id, answer: true })
      } else {
        waiting.get(id)?.(answer)
        waiting.delete(id)
      }
    })
  }

  say(wish: Wish, details: object = {}): Promise<unknown> {
    const said = words[this.maker][wish]
    const [method, more = {}] = typeof said === 'string' ? [said] : said
    return this.call(method, { ...more, ...details })
  }

  call(method: string, details: object): Promise<unknown> {
    this.count += 1
    const id = this.count
    this.send({ id, method, details })
    return new Promise((resolve) => this.waiting.set(id, resolve))
  }

  /** In a tunnel the phone itself knows that it has no network. */
  async setNetwork(hasNetwork: boolean) {
    await fetch('/_newsroom/offline', { method: hasNetwork ? 'DELETE' : 'PUT' })
    const inside = this.frame.contentWindow
    if (!inside) return
    Object.defineProperty(inside.navigator, 'onLine', { value: hasNetwork, configurable: true })
    inside.dispatchEvent(new Event(hasNetwork ? 'online' : 'offline'))
  }

  private send(message: object) {
    this.frame.contentWindow?.postMessage(JSON.stringify(message), location.origin)
  }
}
