import { makeAutoObservable, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { Connection } from '@/core/network/connection/Connection'
import { seconds } from '@/core/time/durations'
import type { AppLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import type { ElectionResults } from '../model/ElectionResults'
import { newerResults } from './newerResults'

/** From one look at the results to the next. */
export const refreshPause = 45 * seconds

interface FollowedResultsNeeds {
  fetch: () => Promise<ElectionResults>
  lifecycle: AppLifecycle
  connection: Pick<Connection, 'reloadOnReturn'>
  clock?: () => number
}

/**
 * The results of one source, for everybody who shows them. While somebody looks, it asks for the newest bulletin every
 * 45 seconds, whenever the reader comes back to the app and when the network returns; else it rests.
 */
export class FollowedResults {
  results: ElectionResults | undefined
  /** Why the last look failed; nothing once one has succeeded. */
  failure: unknown
  /** When the last look began; the next one is `refreshPause` later. */
  askedAt = Number.NEGATIVE_INFINITY
  private readers = 0
  private running: Promise<void> | undefined
  private timer: ReturnType<typeof setTimeout> | undefined
  private endWatch = () => {}
  private endWait = () => {}
  private readonly clock: () => number

  constructor(private readonly needs: FollowedResultsNeeds) {
    this.clock = needs.clock ?? Date.now
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** For as long as the results are looked at; ends with the returned function. */
  follow(): () => void {
    if (this.readers++ === 0) this.begin()
    let isOver = false
    return () => {
      if (isOver) return
      isOver = true
      if (--this.readers === 0) this.rest()
    }
  }

  /** Asks at once; never rejects. Whoever asks meanwhile gets the same answer. */
  refresh(): Promise<void> {
    this.running ??= this.look().then(() => {
      this.running = undefined
      this.plan()
    })
    return this.running
  }

  private begin() {
    this.endWatch = this.needs.lifecycle.subscribe((isInForeground) => {
      if (isInForeground) void this.refresh()
      else clearTimeout(this.timer)
    })
    this.plan()
  }

  private rest() {
    clearTimeout(this.timer)
    this.endWatch()
    this.endWait()
  }

  /** A phone that sleeps stops the clock of its timers, so the next look is planned anew each time. */
  private plan() {
    clearTimeout(this.timer)
    if (this.readers === 0 || !this.needs.lifecycle.isInForeground) return
    const wait = Math.min(this.askedAt + refreshPause - this.clock(), refreshPause)
    if (wait <= 0) void this.refresh()
    else this.timer = setTimeout(() => void this.refresh(), wait)
  }

  private async look(): Promise<void> {
    this.endWait()
    this.askedAt = this.clock()
    try {
      const next = await this.needs.fetch()
      runInAction(() => {
        this.failure = undefined
        const before = this.results
        this.results = newerResults(before, next)
        const outcome = this.results === before ? 'noop' : 'apply'
        log.debug(
          `home.refresh.${outcome} currentBulletin=${before?.bulletinNumber ?? 0} nextBulletin=${next.bulletinNumber}`,
        )
      })
    } catch (error) {
      log.debug(`home.refresh.error error=${error}`)
      runInAction(() => {
        this.failure = error
      })
      if (this.readers > 0) this.endWait = this.needs.connection.reloadOnReturn(error, this.refresh)
    }
  }
}
