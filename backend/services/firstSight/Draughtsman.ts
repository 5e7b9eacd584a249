import { existsSync } from 'node:fs'
import { Worker } from 'node:worker_threads'

interface Wish {
  origin: string
  width: number
  isDark: boolean
}

interface Answer {
  id: number
  drawing?: object
  failure?: string
}

/** Draws pages with the app's own code, in a thread of its own. One that isn't built draws nothing. */
export class Draughtsman {
  private worker: Worker | undefined
  private lastId = 0
  private readonly waiting = new Map<number, (drawing: object | undefined) => void>()

  constructor(
    private readonly code: string,
    private readonly log: (line: string) => void,
  ) {}

  draw(wish: Wish): Promise<object | undefined> {
    if (!existsSync(this.code)) return Promise.resolve(undefined)
    this.worker ??= this.hire()
    const id = ++this.lastId
    this.worker.postMessage({ id, wish })
    return new Promise((resolve) => this.waiting.set(id, resolve))
  }

  async close(): Promise<void> {
    await this.worker?.terminate()
  }

  private hire(): Worker {
    const worker = new Worker(this.code, { stdout: true })
    worker.on('message', ({ id, drawing, failure }: Answer) => {
      if (failure) this.log(`The front page could not be drawn: ${failure}`)
      this.waiting.get(id)?.(drawing)
      this.waiting.delete(id)
    })
    // Whoever waits goes on without a drawing; the next wish finds another draughtsman.
    const giveUp = () => {
      this.worker = undefined
      for (const resolve of this.waiting.values()) resolve(undefined)
      this.waiting.clear()
    }
    worker.on('error', giveUp).on('exit', giveUp)
    worker.unref()
    return worker
  }
}
