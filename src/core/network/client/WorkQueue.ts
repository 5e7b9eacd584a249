/** Runs work as it comes, but only so much of it at once; the rest waits its turn. */
export class WorkQueue {
  private readonly waiting: (() => void)[] = []
  private running = 0

  constructor(private readonly atOnce: number) {}

  async run<T>(work: () => Promise<T>): Promise<T> {
    if (this.running >= this.atOnce) await new Promise<void>((start) => this.waiting.push(start))
    else this.running++
    try {
      return await work()
    } finally {
      // The place goes to the next in the queue, or becomes free.
      const next = this.waiting.shift()
      if (next) next()
      else this.running--
    }
  }
}
