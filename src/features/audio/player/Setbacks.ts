import { wait } from '@/core/async/wait'
import { minutes, seconds } from '@/core/time/durations'

export type Consequence =
  /** The network took the sound with it, and brings it back. */
  | 'waitForNetwork'
  /** In the middle of a recording the first failure may have been an accident. */
  | 'tryAgain'
  /** There is no such recording. */
  | 'passOver'
  /** It has failed twice at the same place. */
  | 'giveUp'

const firstPause = 5 * seconds
const longestPause = 1 * minutes

/** Whoever has sat in silence for so long does something else by now, and no voice breaks in. */
const patience = 10 * minutes
export const isForgotten = (since: number): boolean => Date.now() - since > patience

/** What follows when a recording can't be had. Of the queue it knows nothing but its length. */
export class Setbacks {
  isOnline = true
  private missingInARow = 0
  private triedAgainAt = -1

  /** `hasInternet` asks: a phone may believe in a network that leads nowhere. */
  constructor(readonly hasInternet: () => Promise<boolean>) {}

  /** In the middle of a recording it is the network's fault, and the place is kept; at the start there is none. */
  consequenceAt(position: number): Consequence {
    if (!this.isOnline) return 'waitForNetwork'
    if (position === 0) return 'passOver'
    if (position === this.triedAgainAt) return 'giveUp'
    this.triedAgainAt = position
    return 'tryAgain'
  }

  /** One more has nothing to hear. False when that goes for a whole queue: the player doesn't turn in circles. */
  mayPassOver(queueLength: number): boolean {
    this.missingInARow += 1
    return this.missingInARow < queueLength
  }

  /** Something was heard, or the reader has chosen anew. */
  forgetMissing() {
    this.missingInARow = 0
  }

  /** Resolves when the internet is there again, which not every phone tells; false once nobody waits for it. */
  async internetReturns(isAwaited: () => boolean): Promise<boolean> {
    const since = Date.now()
    for (let pause = firstPause; isAwaited(); pause = Math.min(2 * pause, longestPause)) {
      await wait(pause)
      if (isForgotten(since)) return false
      if (isAwaited() && (await this.hasInternet())) return isAwaited()
    }
    return false
  }
}
