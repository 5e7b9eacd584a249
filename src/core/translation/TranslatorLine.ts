import { action, makeObservable, observable } from 'mobx'
import { wait } from '@/core/async/wait'
import { log } from '@/core/diagnostics/log'
import { seconds } from '@/core/time/durations'

/** The translator has answered that this text can't be translated; asking again would change nothing. */
export class Untranslatable extends Error {}

/** Gives the text in another language. Several texts come as several lines, and go back so. */
export type AskTranslator = (target: string, text: string, signal: AbortSignal) => Promise<string>

interface Job {
  readonly target: string
  readonly text: string
  /** Nothing when the translator is out of reach. */
  readonly settle: (translation: string | undefined) => void
  /** Its answer couldn't be told from its neighbours'. */
  isAlone: boolean
}

const atOnce = 2
/** Characters of one request: what a page shows at once comes in a few. */
const mostTogether = 1_500
const patience = 4
const suspension = 20 * seconds
const pauses = [300, 1_000, 2_000]
const logsEvery = 8 * seconds

/**
 * The line to the translator: texts asked for together travel together, two requests at a time. While it fails, nobody
 * hears of it: after a few attempts in a row it is left in peace, and asked again later.
 */
export class TranslatorLine {
  /** Observable. */
  isSuspended = false
  private waiting: Job[] = []
  private running = 0
  private isPumping = false
  private failures = 0
  private loggedAt = Number.NEGATIVE_INFINITY
  private resumption: ReturnType<typeof setTimeout> | undefined
  private requests = 0
  private calls = new AbortController()

  constructor(private readonly ask: AskTranslator) {
    makeObservable<this, 'suspend' | 'resume'>(this, {
      isSuspended: observable,
      suspend: action,
      resume: action,
    })
  }

  translate(target: string, text: string): Promise<string | undefined> {
    if (this.isSuspended) return Promise.resolve(undefined)
    return new Promise((settle) => {
      this.waiting.push({ target, text, settle, isAlone: false })
      this.pump()
    })
  }

  /** Nobody waits for these answers any more. */
  forget() {
    const forgotten = this.waiting
    this.waiting = []
    this.calls.abort()
    this.calls = new AbortController()
    giveUp(forgotten)
  }

  /** After the texts that are asked for in the same breath. */
  private pump() {
    if (this.isPumping) return
    this.isPumping = true
    void Promise.resolve().then(() => {
      this.isPumping = false
      while (this.running < atOnce && this.waiting.length > 0) void this.send(this.takeTogether())
    })
  }

  private takeTogether(): Job[] {
    const [first] = this.waiting as [Job]
    let length = 0
    const end = this.waiting.findIndex((job, place) => {
      length += job.text.length
      const fits = !job.isAlone && !first.isAlone && length <= mostTogether
      return place > 0 && !(fits && job.target === first.target)
    })
    return this.waiting.splice(0, end < 0 ? this.waiting.length : end)
  }

  private async send(jobs: Job[]) {
    const [{ target }] = jobs as [Job]
    const text = jobs.map((job) => job.text).join('\n')
    const task = ++this.requests
    const startedAt = Date.now()
    const { signal } = this.calls
    this.running++
    this.note(`task_start task=${task} len=${text.length}`)
    try {
      this.deliver(jobs, await this.ask(target, text, signal))
      this.noteSuccess()
    } catch (error) {
      if (signal.aborted) giveUp(jobs)
      else if (error instanceof Untranslatable) this.refuse(jobs)
      else {
        await this.noteFailure(error)
        if (this.isSuspended || signal.aborted) giveUp(jobs)
        else this.waiting.unshift(...jobs)
      }
    }
    this.running--
    this.note(`task_end task=${task} len=${text.length} runMs=${Date.now() - startedAt}`)
    this.pump()
  }

  private deliver(jobs: Job[], answer: string) {
    if (jobs.length === 1) return jobs[0]!.settle(answer)
    const lines = answer.split('\n')
    if (lines.length !== jobs.length) return this.askSingly(jobs)
    for (const [place, { settle }] of jobs.entries()) settle(lines[place]!)
  }

  private askSingly(jobs: Job[]) {
    for (const job of jobs) job.isAlone = true
    this.waiting.unshift(...jobs)
  }

  /** One text may have spoiled it for all. */
  private refuse(jobs: Job[]) {
    if (jobs.length > 1) this.askSingly(jobs)
    else jobs[0]!.settle(jobs[0]!.text)
  }

  private noteSuccess() {
    this.failures = 0
    if (!this.isSuspended) return
    clearTimeout(this.resumption)
    this.resume()
  }

  private async noteFailure(error: unknown) {
    this.failures++
    if (Date.now() - this.loggedAt >= logsEvery) {
      this.loggedAt = Date.now()
      const name = error instanceof Error ? error.name : typeof error
      log.debug(`TranslationService: error de red/TLS al traducir (${name}). fallback aplicado.`)
    }
    if (this.failures >= patience) this.suspend()
    else await wait(pauses[this.failures - 1]!)
  }

  private suspend() {
    clearTimeout(this.resumption)
    this.resumption = setTimeout(() => this.resume(), suspension)
    if (this.isSuspended) return
    this.isSuspended = true
    this.forget()
  }

  private resume() {
    this.failures = 0
    this.isSuspended = false
  }

  private note(line: string) {
    if (!log.isEnabled) return
    log.debug(`[KV-TRANSLATION][Service] ${line} active=${this.running} queued=${this.waiting.length}`)
  }
}

function giveUp(jobs: readonly Job[]) {
  for (const { settle } of jobs) settle(undefined)
}
