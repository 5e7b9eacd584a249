import { makeAutoObservable } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { PlayerSlot } from '../player/PlayerSlot'

/** Milliseconds without a movement, after which the pages lie still. */
const stillness = 150

export interface WindowSettings {
  /** Neighbours get their player in advance; otherwise all that are drawn have one. */
  isPreloading: boolean
  /** Without preloading: neighbours still wait for the current film. */
  isDeferred: boolean
  slotsBefore: number
  slotsAfter: number
  /** Milliseconds. */
  mountDelay: number
}

/**
 * Which pages of a pager may hold a player, for players are dear. The current page always does; its neighbours once it has
 * loaded and the reader rests on it; all others show their still. A page just left keeps its player while it is near.
 */
export class WarmPlayerWindow {
  page = 0
  private warm: ReadonlySet<number> = new Set()
  private ready: ReadonlySet<number> = new Set()
  private timer?: ReturnType<typeof setTimeout>
  private isResting = false
  private movedAt = Number.NEGATIVE_INFINITY
  private readonly logged = new Map<number, PlayerSlot>()

  constructor(
    private readonly settings: () => WindowSettings,
    /** Its name in the log. */
    private readonly flow: 'navbar_en_video' | 'board_videos',
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** Whether a player stays for the next film that comes to its place: there are no more places than players then. */
  get areKept(): boolean {
    const { isPreloading, slotsBefore, slotsAfter } = this.settings()
    return !isPreloading || (slotsBefore > 0 && slotsAfter > 0)
  }

  /** How many pages to each side of the current one are drawn: at least the next, which a finger brings into sight. */
  get reach(): { before: number; after: number } {
    const { isPreloading, slotsBefore, slotsAfter } = this.settings()
    return isPreloading
      ? { before: Math.max(1, slotsBefore), after: Math.max(1, slotsAfter) }
      : { before: 1, after: 1 }
  }

  slotOf(page: number): PlayerSlot {
    const slot = this.decide(page)
    if (this.logged.get(page) !== slot) {
      this.logged.set(page, slot)
      log.debug(`[VERTICAL_YOUTUBE_WINDOW] flow=${this.flow} page=${page} slot_mode=${slot}`)
    }
    return slot
  }

  /** Its player is there. */
  pageLoaded(page: number) {
    if (this.ready.has(page)) return
    this.ready = new Set(this.ready).add(page)
    if (page === this.page) this.warmUp()
  }

  changePage(next: number) {
    clearTimeout(this.timer)
    const near = this.pagesAround(next)
    this.warm = new Set([this.page, ...this.warm].filter((page) => near.includes(page)))
    this.ready = new Set([...this.ready].filter((page) => page === next || near.includes(page)))
    for (const page of this.logged.keys()) if (page !== next && !near.includes(page)) this.logged.delete(page)
    this.page = next
    this.warmUp()
  }

  noteMove = () => {
    this.movedAt = Date.now()
  }

  /** While the pager is before the reader, until the returned function is called: then nobody needs another player. */
  open(): () => void {
    this.isResting = false
    this.warmUp()
    return () => {
      this.isResting = true
      clearTimeout(this.timer)
    }
  }

  private decide(page: number): PlayerSlot {
    if (page === this.page) return 'active'
    const { isPreloading, isDeferred } = this.settings()
    if (isPreloading) return this.warm.has(page) ? 'warm' : 'cold'
    return !isDeferred || this.ready.has(this.page) ? 'warm' : 'cold'
  }

  private warmUp() {
    clearTimeout(this.timer)
    const { isPreloading, mountDelay } = this.settings()
    if (this.isResting) return
    if (isPreloading && this.ready.has(this.page)) this.timer = setTimeout(this.openNeighbours, mountDelay)
  }

  /** A new player holds up the finger, so it is made between two swipes. */
  private openNeighbours() {
    const rest = this.movedAt + stillness - Date.now()
    if (rest > 0) {
      this.timer = setTimeout(this.openNeighbours, rest)
      return
    }
    this.warm = new Set(this.pagesAround(this.page))
  }

  /** Without the page itself. */
  private pagesAround(page: number): number[] {
    const { isPreloading, slotsBefore, slotsAfter } = this.settings()
    // All that are drawn have a player then, and keep it.
    const { before, after } = isPreloading ? { before: slotsBefore, after: slotsAfter } : this.reach
    const places = Array.from({ length: before + after + 1 }, (_, index) => index - before)
    return places.filter((place) => place !== 0).map((place) => page + place)
  }
}
