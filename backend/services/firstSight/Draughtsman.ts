import { existsSync } from 'node:fs'
import { Worker } from 'node:worker_threads'

export interface Wish {
  origin: string
  article?: number
  width: number
  height: number
  isDark: boolean
  zone: number
}

interface Answer {
  id: number
  drawing?: object
  failure?: string
}

/** Whoever comes when so many wait already has the app sooner than a drawing. */
const mostWaiting = 12
/** Each drawing is an app of its own, and not all of it can be cleared away. */
const mostDrawings = 40
/** No reader waits that long. */
const patience = 10_000

/** Draws pages with the app's own code, in a thread of its own. One that isn't built draws nothing. */
export class Draughtsman {
  private worker: Worker | undefined
  private drawn = 0
  private lastId = 0
  private readonly waiting = new Map<number, (drawing: object | undefined) => void>()

  constructor(
    private readonly code: string,
    private readonly log: (line: string) => void,
  ) {}

  draw(wish: Wish): Promise<object | undefined> {
    if (!existsSync(this.code) || this.waiting.size >= mostWaiting) return Promise.resolve(undefined)
    this.worker ??= this.hire()
    const { worker } = this
    const id = ++this.lastId
    worker.postMessage({ id, wish })
    return new Promise((resolve) => {
      const timer = setTimeout(() => this.dismiss(worker), patience)
      timer.unref()
      this.waiting.set(id, (drawing) => {
        clearTimeout(timer)
        this.waiting.delete(id)
        resolve(drawing)
      })
    })
  }

  async close(): Promise<void> {
    await this.worker?.terminate()
  }

  private hire(): Worker {
    const worker = new Worker(this.code, { stdout: true })
    this.drawn = 0
    worker.on('message', ({ id, drawing, failure }: Answer) => {
      if (failure) this.log(`A page could not be drawn: ${failure}`)
      this.waiting.get(id)?.(drawing)
      if (++this.drawn >= mostDrawings && this.waiting.size === 0) this.dismiss(worker)
    })
    const leave = () => this.dismiss(worker)
    worker.on('error', leave).on('exit', leave)
    worker.unref()
    return worker
  }

  /** Whoever waits goes on without a drawing; the next wish finds another draughtsman. */
  private dismiss(worker: Worker) {
    if (this.worker !== worker) return
    this.worker = undefined
    void worker.terminate()
    for (const resolve of this.waiting.values()) resolve(undefined)
  }
}
