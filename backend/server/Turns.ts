import { Refusal } from './Refusal'

interface Waiting {
  weight: number
  begin(): void
  leave(): void
}

/** Lets only so many pieces of heavy work run at a time. The lightest comes next, and of equal ones the newest. */
export class Turns {
  private readonly waiting: Waiting[] = []

  constructor(
    private free: number,
    /** Who has waited for so many others is gone by now. */
    private readonly mostWaiting = 300,
  ) {}

  async take<Result>(weight: number, work: () => Promise<Result>): Promise<Result> {
    if (this.free > 0) this.free -= 1
    else
      await new Promise<void>((begin, reject) => this.queue({ weight, begin, leave: () => reject(busy()) }))
    try {
      return await work()
    } finally {
      const next = this.waiting.shift()
      if (next) next.begin()
      else this.free += 1
    }
  }

  private queue(newest: Waiting): void {
    const place = this.waiting.findIndex(({ weight }) => weight >= newest.weight)
    this.waiting.splice(place < 0 ? this.waiting.length : place, 0, newest)
    for (const last of this.waiting.splice(this.mostWaiting)) last.leave()
  }
}

const busy = () => new Refusal(503, 'Hay demasiada gente a la vez. Inténtalo de nuevo en un momento.', 10)
