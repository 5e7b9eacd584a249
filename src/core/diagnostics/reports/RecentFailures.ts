const WINDOW_MS = 10_000
const MAX_REMEMBERED = 500

/** Tells repeats of a failure from new ones. Each repeat starts the ten seconds anew. */
export class RecentFailures {
  private readonly seen = new Map<string, { at: number; suppressed: number }>()

  constructor(private readonly clock: () => number) {}

  /** How many times the failure has now been suppressed: 0 when it is to be reported. */
  note(fingerprint: string): number {
    const now = this.clock()
    for (const [key, { at }] of this.seen) {
      if (now - at > WINDOW_MS) this.seen.delete(key)
    }
    const known = this.seen.get(fingerprint)
    const suppressed = known ? known.suppressed + 1 : 0
    this.seen.set(fingerprint, { at: now, suppressed })
    if (this.seen.size > MAX_REMEMBERED) this.seen.delete(this.seen.keys().next().value ?? '')
    return suppressed
  }
}
