import { makeAutoObservable, observableRef } from 'mobx'
import type { Entry } from '@/navigation/Router'
import type { VideoPlayback } from '../player/VideoPlayback'

export interface FilmInWindow {
  film: string
  title: string
  playback: VideoPlayback
  /** The page that the reader took it from. */
  page: Entry
}

/**
 * The film that stays with the reader while they go on reading, in a corner above all pages. Neither browsers nor phones
 * can carry a page from one place to another, so it gets a new one there, which goes on at the same second.
 */
export class SmallWindow {
  shown?: FilmInWindow

  constructor() {
    makeAutoObservable(this, { shown: observableRef }, { autoBind: true })
  }

  open(film: FilmInWindow): void {
    if (this.shown?.playback !== film.playback) this.shown?.playback.pause()
    this.shown = film
  }

  /** Back in its place the film goes on; without a place it ends with its window. */
  close(): void {
    this.shown = undefined
  }
}
