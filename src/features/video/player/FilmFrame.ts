import { greeting, order, readReport, subscriptions } from './frameMessages'
import type { VideoPlayback } from './VideoPlayback'

const greetingInterval = 250
/** Fifteen seconds. Counted, not timed: while a phone sleeps or is busy the page has had no chance to answer. */
const patience = 60
/** For a film whose reader came while the page of another one was still awaited: three seconds since that was asked for. */
const impatience = 12

/**
 * The platform's page in a frame. To make one is dear, so it outlives its film: the next one is loaded into it, also after
 * one that the platform could not show.
 */
export class FilmFrame {
  private isLoaded = false
  /** Has answered, and takes orders from then on. */
  private isOpen = false
  /** Has been told to load another film, and may still have something to say about the last one. */
  private isTurning = false
  private film?: string
  private playback?: VideoPlayback
  /** Whose film is in the page; nobody's yet as long as it is that of the address. */
  private last?: VideoPlayback
  private timer?: ReturnType<typeof setInterval>
  /** How often it was looked for an answer. */
  private waited = 0
  private close = () => {}

  constructor(
    /** The film that the page's address names. */
    private readonly first: string,
    private readonly send: (message: string) => void,
  ) {}

  /** From now on the page is for this film, until the returned function is called. */
  show(film: string, playback: VideoPlayback): () => void {
    this.film = film
    this.playback = playback
    if (film === '') playback.fail('nameless')
    this.open()
    return () => {
      clearInterval(this.timer)
      this.close()
      this.playback = undefined
    }
  }

  /** The page is there, perhaps anew: a phone may have had to end it. */
  loaded = (): void => {
    this.ended()
    this.isLoaded = true
    this.open()
  }

  /** The page is gone; the next one has everything to learn again. */
  ended = (): void => {
    // A page that the phone has ended doesn't say that it no longer fills the screen.
    if (this.isLoaded) this.playback?.setFullScreen(false)
    this.isLoaded = this.isOpen = false
    this.last = undefined
    this.waited = 0
  }

  hear = (message: unknown) => {
    const report = readReport(message)
    if (!report) return
    if (report.isReady && !this.isOpen) {
      this.isOpen = true
      this.waited = 0
      // Errors and refused starts are told only to those who ask for them.
      subscriptions.forEach(this.send)
      this.load()
      return
    }
    const { playback } = this
    // Before it is ready a page tells how it was left the last time.
    if (!this.isOpen || !playback) return
    if (report.fault) return playback.fail(report.fault)
    if (this.isTurning) {
      if (!report.isAtStart && report.film !== this.film) return
      this.isTurning = false
      playback.begin()
    }
    playback.follow(report)
  }

  private open(): void {
    const { playback } = this
    // What can't be seen here can't be seen in another frame either.
    if (!playback || playback.state === 'failed') return
    this.close = playback.open(this.send)
    clearInterval(this.timer)
    if (this.isOpen) this.waited = 0
    this.timer = setInterval(() => {
      const isAnothers = !this.isOpen && this.film !== this.first
      if (playback.state !== 'loading') clearInterval(this.timer)
      else if (++this.waited <= (isAnothers ? impatience : patience)) this.greet()
      else {
        clearInterval(this.timer)
        // A page of its own may come at once.
        if (isAnothers) playback.retry()
        else playback.fail()
      }
    }, greetingInterval)
    if (this.isOpen) this.load()
    else this.greet()
  }

  private greet(): void {
    if (this.isLoaded && !this.isOpen) this.send(greeting)
  }

  private load(): void {
    const { playback, film } = this
    if (!playback || film === undefined || playback.state === 'failed') return
    const isThere = this.last ? this.last === playback : film === this.first
    this.last = playback
    this.isTurning = !isThere
    if (isThere) playback.begin()
    else this.send(order('cueVideoById', film))
  }
}
