import { setTimeout as wait } from 'node:timers/promises'

const hour = 3_600_000
/** A carrier, or a proxy that names nobody, has thousands of readers behind one address. */
const mostInAnHour = 1_000
const pauseMs = 2_000

/**
 * Slows down whoever tries the same on everybody. Nobody can tell them from the readers behind the same address: past a
 * thousand tries within the hour, all that are made from there take longer, and are answered as ever.
 */
export class Slips {
  private hour = 0
  private counts = new Map<string, number>()

  constructor(private readonly clock: () => Date) {}

  /**
   * Counts at once, not when the answer is known. Gives the weight where others wait too: calm places come first. Of one
   * place all weigh the same, or a rush of readers would wait for those who have left.
   */
  async add(place: string): Promise<number> {
    const isBusy = this.count(place, 1) > mostInAnHour
    if (isBusy) await wait(pauseMs)
    return Number(isBusy)
  }

  /** It was a reader after all. */
  takeBack(place: string, slips: number): void {
    this.count(place, -slips)
  }

  private count(place: string, change: number): number {
    const hourNow = Math.floor(this.clock().getTime() / hour)
    if (this.hour !== hourNow) this.counts = new Map()
    this.hour = hourNow
    const count = Math.max(0, (this.counts.get(place) ?? 0) + change)
    this.counts.set(place, count)
    return count
  }
}
