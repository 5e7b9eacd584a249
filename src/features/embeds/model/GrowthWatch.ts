import { seconds } from '@/core/time/durations'

/** Fonts and pictures come late: until then a page may grow as it likes. */
const settlesWithin = 4 * seconds
const leastStep = 8
const mostGrowths = 3
const mostEqualSteps = 3

/**
 * Some pages grow for ever: by adding to themselves, or because they want to be a little higher than their frame. The text
 * below would never stand still.
 */
export class GrowthWatch {
  private begunAt = 0
  private growths = 0
  private equalSteps = 0
  private step = 0
  private before = 0
  private highest = 0

  constructor(private readonly now: () => number = Date.now) {
    this.begin()
  }

  begin() {
    this.begunAt = this.now()
    this.growths = 0
    this.equalSteps = 0
    this.step = 0
    this.highest = 0
  }

  /** The height at which the page is to stay from now on; nothing as long as its growth is usual. `cause`: what made it grow. */
  note(height: number, current: number | undefined, cause: string): number | undefined {
    const step = height - (current ?? height)
    const isHighest = height > this.highest
    if (isHighest) this.highest = height
    if (step < leastStep) return undefined
    if (cause === 'touch') {
      this.begin()
      return undefined
    }
    // Each adds to its page once, and several in a row as much as the one before. Those that are drawn anew again and again
    // only bring it back to where it was.
    if (cause === 'picture' && isHighest) {
      this.step = 0
      return undefined
    }
    if (Math.abs(step - this.step) <= 2) this.equalSteps++
    else {
      this.equalSteps = 1
      this.before = current ?? height
    }
    this.step = step
    if (this.now() - this.begunAt > settlesWithin) this.growths++
    if (this.growths > mostGrowths) return current
    return this.equalSteps > mostEqualSteps ? this.before : undefined
  }
}
