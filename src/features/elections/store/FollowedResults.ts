import { makeAutoObservable } from 'mobx'
import { Loaded } from '@/core/async/Loaded'
import type { Connection } from '@/core/network/connection/Connection'
import { seconds } from '@/core/time/durations'
import type { AppLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import type { ElectionResults, ToldResults } from '../model/ElectionResults'
import { type Standing, weigh } from './weigh'

/** From one look at the results to the next. */
export const refreshPause = 45 * seconds

interface FollowedResultsNeeds {
  fetch: () => Promise<ToldResults>
  lifecycle: AppLifecycle
  connection: Pick<Connection, 'reloadOnReturn'>
  clock?: () => number
}

/**
 * The results, for everybody who shows them. While somebody looks, it asks for the newest bulletin every 45 seconds,
 * whenever the reader comes back to the app and when the network returns; else it rests.
 */
export class FollowedResults {
  /** When the last look began; the next one is `refreshPause` later. */
  askedAt = Number.NEGATIVE_INFINITY
  private readonly look: Loaded<Standing & Pick<ToldResults, 'failure'>>
  private readers = 0
  private timer: ReturnType<typeof setTimeout> | undefined
  private endWatch = () => {}
  private readonly clock: () => number

  constructor(private readonly needs: FollowedResultsNeeds) {
    this.clock = needs.clock ?? Date.now
    this.look = new Loaded(async () => this.take(await needs.fetch()), {
      connection: {
        reloadOnReturn: (failure, load) =>
          needs.connection.reloadOnReturn(failure, () => this.catchUp(load), this),
      },
    })
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  get results(): ElectionResults | undefined {
    return this.look.value?.shown
  }

  /** Why the last look brought nothing; nothing once one has succeeded. */
  get failure(): unknown {
    return this.look.failure ?? this.look.value?.failure
  }

  get isAsking(): boolean {
    return this.look.isLoading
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
  async refresh(): Promise<void> {
    if (!this.isAsking) this.askedAt = this.clock()
    await this.look.refresh()
    this.plan()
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
  }

  /** While nobody looks it waits for whoever looks next. */
  private catchUp(load: () => unknown) {
    if (this.readers > 0) load()
    else this.askedAt = Number.NEGATIVE_INFINITY
  }

  /** A phone that sleeps stops the clock of its timers, so the next look is planned anew each time. */
  private plan() {
    clearTimeout(this.timer)
    if (this.readers === 0 || !this.needs.lifecycle.isInForeground) return
    const wait = Math.min(this.askedAt + refreshPause - this.clock(), refreshPause)
    if (wait <= 0) void this.refresh()
    else this.timer = setTimeout(() => void this.refresh(), wait)
  }

  /** While others tell the newest figures, nobody misses the files of the night. */
  private take(answer: ToldResults) {
    const standing = weigh(this.look.value, answer, this.clock())
    const isTold = answer.told.some(({ place }) => place === standing.shown.place)
    return { ...standing, failure: isTold ? undefined : answer.failure }
  }
}
