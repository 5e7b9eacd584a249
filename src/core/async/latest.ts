/**
 * Keeps only the newest of several overlapping loads: the reader has opened another section, typed on or
 * signed out meanwhile, and the older answer must not win.
 *
 * ```ts
 * const isCurrent = this.latest.start()
 * const news = await this.feeds.news(section)
 * if (!isCurrent()) return
 * ```
 */
export class Latest {
  private readonly newest = new Map<string, symbol>()

  /** Overtakes the earlier loads of the same slot. A store that shows one thing at a time needs one slot. */
  start(slot = ''): () => boolean {
    const load = Symbol()
    this.newest.set(slot, load)
    return () => this.newest.get(slot) === load
  }

  /** Drops whatever is still under way, in every slot. */
  cancel() {
    this.newest.clear()
  }
}
