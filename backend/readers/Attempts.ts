const firstPauseMs = 30_000
const longestPauseMs = 300_000
/** Who comes back after so long begins anew. */
const memoryMs = 3_600_000
const mostKnown = 20_000

interface Known {
  count: number
  at: number
  /** Until then the door stays shut. */
  openAt: number
}

/**
 * Slows down whoever tries again and again: passwords, identity cards, letters to others. Passwords are counted by reader
 * and place: counted for the reader alone, anybody could keep them out of their own account.
 */
export class Attempts {
  private readonly known = new Map<string, Known>()

  constructor(
    private readonly clock: () => Date,
    /** Everybody forgets, and the app may try two ways in for one attempt. */
    private readonly free = 10,
  ) {}

  /** How many milliseconds to wait first; 0 lets the attempt through. It counts at once, not when its answer is known. */
  begin(email: string, place: string): number {
    const now = this.clock().getTime()
    const key = keyOf(email, place)
    const before = this.known.get(key)
    if (before && before.openAt > now) return before.openAt - now

    const count = (before && now - before.at < memoryMs ? before.count : 0) + 1
    const pause = count < this.free ? 0 : Math.min(firstPauseMs * 2 ** (count - this.free), longestPauseMs)
    this.known.delete(key)
    this.known.set(key, { count, at: now, openAt: now + pause })
    for (const [oldest, { count }] of this.known) {
      if (this.known.size <= mostKnown) break
      // Made-up addresses, tried once each, must not make anybody forget who goes on guessing at a true one.
      if (count < this.free || this.known.size > 2 * mostKnown) this.known.delete(oldest)
    }
    return 0
  }

  /** It was the reader after all. Gives how many attempts it took. */
  forget(email: string, place: string): number {
    const key = keyOf(email, place)
    const { count = 0 } = this.known.get(key) ?? {}
    this.known.delete(key)
    return count
  }

  /** With a new password the reader needn't wait, wherever they are. */
  forgetAll(email: string): void {
    for (const key of this.known.keys()) if (key.startsWith(keyOf(email, ''))) this.known.delete(key)
  }
}

function keyOf(email: string, place: string): string {
  return `${email.slice(0, 200).toLowerCase()} ${place}`
}
