import { seconds } from '@/core/time/durations'

/** A page that leads to the next by itself, and so on: signing in takes some five pages, each asked for and begun. */
const mostSteps = 20
/** On a slow line each page takes some seconds. */
const stepsWithin = 60 * seconds

/** Notices pages that lead to each other for ever. */
export class Circles {
  private steps: number[] = []
  private rewrite = { address: '', at: 0, count: 0 }

  /** To be asked at each step that no reader has taken. */
  isInThem(): boolean {
    const now = Date.now()
    this.steps = [...this.steps.filter((at) => at >= now - stepsWithin), now]
    return this.steps.length > mostSteps
  }

  /** The reader has chosen where to go next. */
  leave() {
    this.steps = []
  }

  /** The third time within moments that the site drops the flag from an address, it gets its way. */
  isRewriteLoop(address: string): boolean {
    const at = Date.now()
    const isAgain = this.rewrite.address === address && at - this.rewrite.at < 2 * seconds
    this.rewrite = { address, at, count: isAgain ? this.rewrite.count + 1 : 0 }
    return this.rewrite.count >= 2
  }
}
