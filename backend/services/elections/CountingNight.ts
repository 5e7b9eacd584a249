import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { z } from 'zod'

/** From no table at all, 0, to the last one. */
export const lastStep = 16
/** The last bulletin is there for as long as so many others; then another count begins. */
const rest = 4

const moment = z.object({
  /** Of the bulletin. It only grows, from one count to the next too. */
  number: z.number().int().positive(),
  step: z.number().int().min(0).max(lastStep),
  /** When it came out. */
  at: z.number(),
  /** From one bulletin to the next; 0 when the count has been stopped. */
  pace: z.number().min(0),
})
export type Moment = z.infer<typeof moment>

export const usualPace = 30_000

/**
 * How far the count is. It goes on while somebody asks: after a night without readers a new one begins. What it says
 * must not be older after a restart, so it is kept in a file.
 */
export class CountingNight {
  private moment: Moment

  constructor(
    private readonly clock: () => Date,
    private readonly file: string | undefined,
  ) {
    this.moment = this.read() ?? { number: 1, step: 1, at: clock().getTime(), pace: usualPace }
  }

  now(): Moment {
    const { step, at, pace } = this.moment
    const passed = pace > 0 ? Math.floor((this.clock().getTime() - at) / pace) : 0
    if (passed < 1) return this.moment
    const left = lastStep - step
    if (passed >= left + rest) this.begin({ pace })
    else if (left > 0) this.move(Math.min(passed, left), at + Math.min(passed, left) * pace)
    return this.moment
  }

  /** A new count, or the present one at another step. Its bulletin is newer than all before. */
  begin({ step = 1, pace = this.moment.pace || usualPace } = {}): void {
    this.set({ number: this.moment.number + 1, step, at: this.clock().getTime(), pace })
  }

  /** The last bulletin stays the last one. */
  stop(): void {
    this.set({ ...this.now(), pace: 0 })
  }

  private move(steps: number, at: number): void {
    const { number, step, pace } = this.moment
    this.set({ number: number + steps, step: step + steps, at, pace })
  }

  private set(moment: Moment): void {
    this.moment = moment
    if (!this.file) return
    const half = `${this.file}.new`
    try {
      mkdirSync(dirname(this.file), { recursive: true })
      writeFileSync(half, JSON.stringify(moment))
      renameSync(half, this.file)
    } catch (error) {
      // A full disk keeps nobody's results back.
      console.error(`${this.file} can’t be written: ${(error as Error).message}`)
    }
  }

  private read(): Moment | undefined {
    if (!this.file) return undefined
    try {
      return moment.parse(JSON.parse(readFileSync(this.file, 'utf8')))
    } catch {
      return undefined
    }
  }
}
