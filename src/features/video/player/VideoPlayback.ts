import { action, makeAutoObservable } from 'mobx'
import type { SoundFloor } from '@/core/sound/SoundFloor'
import { type FilmFault, type FrameReport, floatOrder, mayComeYet, order } from './frameMessages'

export interface VideoPlaybackOptions {
  /** It begins by the reader's own wish, so that no other film holds it back. */
  isAsked?: boolean
  isMuted?: boolean
}

/** For so long after an order, what the page does against it is its own doing. */
const obedience = 500
/** In so long a film that plays has moved on. */
const proof = 500
/** Whoever sees a film only so long after its page was asked for has come to one that waited its turn. */
const lead = 200

/**
 * A film and what the reader wants of it. The page that shows the film may come and go, the wishes stay.
 *
 * The page never says who paused it or took its sound away. But it does what it is told, so whatever it does unasked
 * the reader has done with the page's own buttons, and that is from then on their wish.
 */
export class VideoPlayback {
  state: 'loading' | 'ready' | 'failed' = 'loading'
  /** What the page does, not what it was told. */
  isPlaying = false
  /** Has been seen moving: until then the page shows its own cover. */
  hasBegun = false
  /** In whole seconds. */
  time = 0
  duration = 0
  fault?: FilmFault
  /** Each is made with a new page. */
  attempt = 0
  /** Width by height, where the page can tell. */
  shape?: number
  isFullScreen = false
  /** Shown in the phone's own small window, above all apps. */
  isFloating = false

  /** When the reader last started it by hand, if ever. */
  askedAt = Number.NEGATIVE_INFINITY
  /** From the beginning, as soon as it is seen. */
  wantsToPlay = true
  isMuted: boolean

  private isSeen = false
  /** Another film has the reader's attention: this one doesn't begin by itself. */
  private isHeldBack = false
  private send?: (message: string) => void
  private openedAt = 0
  /** Asked for while nobody looked, perhaps when nothing could be had: its silence says little. */
  private isOldPage = false
  /** What the page was last told, or the reader made it do. Some pages play after a jump: then it has to be told anew. */
  private course: 'plays' | 'waits' | 'unclear' = 'waits'
  private orderedAt = Number.NEGATIVE_INFINITY
  /** To the fraction of a second, as the page last told it. */
  private place = 0
  /** Stands still, though the page says that it plays. */
  private isStuck = false
  private proving?: ReturnType<typeof setTimeout>

  constructor(
    private readonly floor: SoundFloor,
    { isAsked = false, isMuted = false }: VideoPlaybackOptions = {},
    private readonly clock: () => number = Date.now,
  ) {
    if (isAsked) this.askedAt = clock()
    this.isMuted = isMuted
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** Goes on only if the reader wants it to. */
  get isPaused(): boolean {
    return !this.isPlaying && (!this.wantsToPlay || this.isHeldBack)
  }

  get isBeforeReader(): boolean {
    return this.isSeen || this.isFullScreen || this.isFloating
  }

  play(): void {
    this.askedAt = this.clock()
    this.isHeldBack = false
    this.goOn()
  }

  /** As before its reader was away: by itself, so that another film that they watch goes first. */
  goOn(): void {
    this.wantsToPlay = true
    this.course = 'unclear'
    this.steer()
  }

  /** Plays by itself when it is seen again, also if the reader has paused it before. */
  beginAnew(): void {
    this.wantsToPlay = true
    this.steer()
  }

  pause(): void {
    this.wantsToPlay = false
    this.steer()
  }

  setMuted(isMuted: boolean): void {
    this.isMuted = isMuted
    this.give(order(isMuted ? 'mute' : 'unMute'))
    if (this.isHeard) this.floor.take(this)
  }

  seek(seconds: number): void {
    this.time = Math.round(Math.min(Math.max(0, seconds), Math.max(0, this.duration - 1)))
    this.place = this.time
    this.tell(order('seekTo', this.time, true))
  }

  /** Out of sight a film waits; seen again it goes on, unless the reader had paused it or watches another one. */
  setSeen(isSeen: boolean, isHeldBack = false): void {
    // A page that did not come while nobody looked may come now.
    if (isSeen && !this.isSeen) {
      if (this.fault === 'unreachable') this.retry()
      else this.isOldPage = this.send !== undefined && this.clock() - this.openedAt > lead
    }
    this.isSeen = isSeen
    this.isHeldBack = isHeldBack
    this.steer()
  }

  /** Whoever makes a film as large as can be wants to hear it too. */
  setFullScreen(isFullScreen: boolean): void {
    if (isFullScreen && !this.isFullScreen && this.isMuted) this.setMuted(false)
    this.isFullScreen = isFullScreen
  }

  /** Asks the page for the phone's own small window. Not every page has one: `isFloating` tells. */
  float(): void {
    this.tell(floatOrder)
  }

  /**
   * Phones may hold a page while its reader is away, and the page knows nothing of it. After their return a film counts as
   * playing only if it moves; one that stands still can be started with a tap.
   */
  proveAfterReturn(): void {
    clearTimeout(this.proving)
    if (!this.isPlaying) return
    const { place } = this
    this.proving = setTimeout(
      action(() => {
        if (!this.isPlaying || this.place > place) return
        this.isStuck = true
        this.isPlaying = this.wantsToPlay = false
      }),
      proof,
    )
  }

  /** What nobody sees comes when it is seen. */
  networkReturned(): void {
    if (!mayComeYet(this.fault)) return
    if (this.isBeforeReader) this.retry()
    else this.fault = 'unreachable'
  }

  retry(): void {
    this.state = 'loading'
    this.fault = undefined
    this.isOldPage = false
    this.attempt++
  }

  /** Gets a page, which has to load the film first. It is its own until the returned function is called. */
  open(send: (message: string) => void): () => void {
    this.send = send
    this.openedAt = this.clock()
    this.state = 'loading'
    return action(() => {
      // The next page may already be there.
      if (this.send !== send) return
      if (this.course === 'plays') this.tell(order('pauseVideo'))
      this.send = undefined
      this.stop()
    })
  }

  /** The film is in the page, and goes on where the last page stopped. */
  begin(): void {
    if (this.state !== 'loading') return
    this.state = 'ready'
    this.give(order(this.isMuted ? 'mute' : 'unMute'))
    const hasStopped = this.time > 0 && this.time < this.duration - 1
    if (hasStopped) this.tell(order('seekTo', this.time, true))
    this.course = hasStopped ? 'unclear' : 'waits'
    this.steer()
  }

  fail(fault: FilmFault = 'unreachable'): void {
    const mayBeOld = fault === 'unreachable' && this.state === 'loading' && this.isOldPage && this.isSeen
    if (mayBeOld) this.retry()
    else {
      this.state = 'failed'
      this.fault = fault
      this.stop()
    }
  }

  /** What the page has to say of the film. */
  follow(report: FrameReport): void {
    // A page that has failed can still fill the screen, and leave it.
    if (report.isFullScreen !== undefined) this.setFullScreen(report.isFullScreen)
    if (this.state !== 'ready') return
    const wasHeard = this.isHeard
    const isObeying = this.clock() - this.orderedAt < obedience
    if (report.duration) this.duration = Math.round(report.duration)
    if (report.time !== undefined) this.moveTo(report.time)
    if (report.shape) this.shape = report.shape
    if (report.isFloating !== undefined) this.setFloating(report.isFloating)
    if (report.isBlocked && !this.isMuted) this.beginSilently()
    // One that stands at its end says so again with whatever it tells, also after it was asked to begin anew.
    else if (report.isBlocked || (report.hasEnded && this.isPlaying)) this.settle(false)

    if (report.isMuted !== undefined && report.isMuted !== this.isMuted) {
      if (isObeying) this.tell(order(this.isMuted ? 'mute' : 'unMute'))
      else this.isMuted = report.isMuted
    }
    if (report.isPlaying !== undefined && report.isPlaying !== this.isPlaying) {
      this.isPlaying = report.isPlaying
      this.hasBegun ||= this.isPlaying
      if (this.isPlaying !== this.mayPlay) {
        // Nobody presses the buttons of what can't be seen.
        if (isObeying || !this.isBeforeReader) this.tell(order(this.mayPlay ? 'playVideo' : 'pauseVideo'))
        else {
          this.settle(this.isPlaying)
          if (this.isPlaying) this.askedAt = this.clock()
          this.isHeldBack = false
        }
      }
    }
    if (this.isHeard && !wasHeard) this.floor.take(this)
  }

  private moveTo(place: number): void {
    // It was only slow to wake up.
    if (this.isStuck && place > this.place) {
      this.isStuck = false
      this.isPlaying = this.wantsToPlay = true
    }
    this.place = place
    this.time = Math.floor(place)
  }

  /** Whoever closes the phone's window far from the film's place has seen enough: there it waits. */
  private setFloating(isFloating: boolean): void {
    this.isFloating = isFloating
    this.steer()
  }

  /** Browsers let nothing sound before the reader has touched the page, but moving pictures they allow. */
  private beginSilently(): void {
    this.setMuted(true)
    this.course = 'unclear'
    this.steer()
  }

  private get mayPlay(): boolean {
    return this.wantsToPlay && this.isBeforeReader && !this.isHeldBack
  }

  private get isHeard(): boolean {
    return this.isPlaying && !this.isMuted
  }

  /** It has come to this without an order of ours. */
  private settle(wantsToPlay: boolean): void {
    this.wantsToPlay = wantsToPlay
    this.course = wantsToPlay ? 'plays' : 'waits'
  }

  private steer(): void {
    const course = this.mayPlay ? 'plays' : 'waits'
    if (course === this.course || this.state !== 'ready') return
    this.course = course
    // Told to play once more, it says nothing new: only its moving tells.
    this.isStuck &&= this.mayPlay
    this.give(order(this.mayPlay ? 'playVideo' : 'pauseVideo'))
  }

  private give(message: string): void {
    this.orderedAt = this.clock()
    this.tell(message)
  }

  private tell(message: string): void {
    if (this.state === 'ready') this.send?.(message)
  }

  private stop(): void {
    clearTimeout(this.proving)
    this.isStuck = false
    this.isPlaying = false
    this.hasBegun = false
    this.isFloating = false
  }
}
