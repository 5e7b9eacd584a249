import { makeAutoObservable, reaction, untracked } from 'mobx'
import { seconds } from '@/core/time/durations'
import type { Entry } from '@/navigation/Router'
import type { PhoneWindow } from '@/platform/phoneWindow/PhoneWindow'
import type { Box } from '@/ui/layout/geometry'
import type { VideoPlayback } from '../player/VideoPlayback'

export interface FloatingFilm {
  /** As the video platform calls it. */
  film: string
  title: string
  /** Width by height. */
  shape: number
  playback: VideoPlayback
  /** Shown until the film moves in its new place. */
  still?: string
  /** The page that the reader took it from; nothing for a film that is only ever small. */
  page?: Entry
  /** Where it would rather be: the right, unless something else stands there. */
  side?: 'left' | 'right'
}

interface OverlayNeeds {
  /** Missing where the phone can't take the app's window along. */
  phoneWindow?: PhoneWindow
  screen: { showFilm(isFullScreen: boolean): void }
  clock?: () => number
}

/** For so long after a film has come back, the others around it stay quiet. */
const returnGuard = 8 * seconds

/**
 * The film that stays with the reader while they go on reading, in a corner above all pages, and outside of the app in the
 * phone's own small window. Neither browsers nor phones can carry a page from one place to another, so it gets a new one,
 * which goes on at the same second.
 */
export class GlobalVideoOverlay {
  shown?: FloatingFilm
  private shownAt = 0
  /** On the way back to its place, which may first have to be opened. */
  isReturning = false
  /** Some film fills the screen. */
  isFullScreen = false
  /** The phone has made the app's window small: nothing but the film has room in it. */
  isInPhoneWindow = false
  /** Where it lies in the window, for pages that show something there. */
  place?: Box

  /** In a window that the phone has made for the film alone. */
  private own?: VideoPlayback
  private back?: { playback: VideoPlayback; at: number }

  constructor(private readonly needs: OverlayNeeds) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
    const { phoneWindow } = needs
    if (!phoneWindow) return
    phoneWindow.subscribe(this.setInPhoneWindow)
    reaction(() => this.shapeToTakeAlong, phoneWindow.follow)
  }

  get isVisible(): boolean {
    return this.shown !== undefined
  }

  /**
   * Whoever has paused it leaves it behind: in the phone's window nobody could start it again. Nor does one begin there that
   * waits out of sight, as where its reader signs in.
   */
  private get shapeToTakeAlong(): number | undefined {
    const { playback, shape } = this.shown ?? {}
    return playback?.isBeforeReader && !playback.isPaused ? shape : undefined
  }

  show(film: FloatingFilm): void {
    if (this.shown?.playback !== film.playback) this.shown?.playback.pause()
    this.shown = film
    this.shownAt = this.now
    this.isReturning = false
  }

  /** The reader wants it where it was. It stays here until its place takes it. */
  sendBack(): void {
    this.isReturning = this.isVisible
  }

  /** The window around it is gone: it goes on in its place where the reader is there, and else it ends. */
  giveBack(): void {
    this.sendBack()
    const returning = this.shown
    setTimeout(() => {
      if (this.isReturning && this.shown === returning) this.close()
    }, 300)
  }

  /** Its place has it again, and it goes on there. */
  takeBack(): void {
    if (this.shown) this.guard(this.shown.playback)
    this.hide()
  }

  restAt(place: Box | undefined): void {
    this.place = place
  }

  /** The reader has seen enough of it, or has started something else. */
  close(): void {
    this.shown?.playback.pause()
    this.hide()
  }

  hide(): void {
    this.shown = undefined
    this.isReturning = false
  }

  /** The phone shows it in a window of its own, until the returned function is called. */
  leaveToPhone(playback: VideoPlayback): () => void {
    this.own = playback
    this.shownAt = this.now
    return () => {
      // The phone may have given it to another film.
      if (this.own === playback) this.own = undefined
      // Whoever closes it is done with that film, and may be watching one here.
      if (playback.wantsToPlay) this.guard(playback)
    }
  }

  /**
   * Which film goes first: while another one floats or has just come back, this one may not begin by itself. It may once
   * the other is gone, but not because the reader pauses that for a moment; and always when it was asked for since.
   */
  holdsBack(playback: VideoPlayback): boolean {
    const floating = this.shown?.playback ?? this.own
    if (floating)
      return (
        floating !== playback && !(playback.askedAt > this.shownAt) && untracked(() => floating.wantsToPlay)
      )
    const { back } = this
    return (
      back !== undefined &&
      back.at + returnGuard > this.now &&
      back.playback !== playback &&
      !(playback.askedAt > back.at)
    )
  }

  /** The reader has started this film since the small one is there, and doesn't want both. */
  isFollowedBy(playback: VideoPlayback): boolean {
    return this.isVisible && this.shown?.playback !== playback && playback.askedAt > this.shownAt
  }

  setFullScreen(isFullScreen: boolean): void {
    if (isFullScreen === this.isFullScreen) return
    this.isFullScreen = isFullScreen
    this.needs.screen.showFilm(isFullScreen)
  }

  private setInPhoneWindow(isSmall: boolean): void {
    this.isInPhoneWindow = isSmall
  }

  private guard(playback: VideoPlayback): void {
    this.back = { playback, at: this.now }
  }

  private get now(): number {
    return (this.needs.clock ?? Date.now)()
  }
}
