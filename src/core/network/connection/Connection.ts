import { makeAutoObservable } from 'mobx'
import { minutes, seconds } from '@/core/time/durations'
import { isOutage } from '../failures/ApiException'

type Load = () => unknown

interface Waiter {
  load: Load
  who: object
}

/** After each try that brought nothing, whoever waits does so for longer. */
interface Turn {
  notBefore: number
  pause: number
}

const firstPause = 5 * seconds
const longestPause = 1 * minutes

/**
 * What the app knows of its way to the newsroom, and who waits for it.
 *
 * Whatever failed for want of a connection loads again by itself when that returns. It takes one line:
 *
 *     <FailureMessage failure={error} onRetry={load} title="…" />    in place of what could not be loaded
 *     useReloadOnReturn(error, load)                                 where something older is still shown
 *     connection.reloadOnReturn(error, load)                         in a store that no screen waits for
 */
export class Connection {
  /** The device itself has no network. Without that, a server that doesn't answer may be to blame as well. */
  isDeviceOffline = false
  private isLost = false
  /** The last request of all found nobody. */
  private isSilent = false
  private readonly waiting = new Set<Waiter>()
  /** What failed without a reason: the next look at the network tells whether it was that. */
  private readonly suspects = new Set<Load>()
  /** A server that stays away while the network is there is asked less and less often; others needn't wait for it. */
  private turns = new WeakMap<object, Turn>()

  constructor(private readonly clock: () => number = Date.now) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /**
   * Calls `load` once when the connection is there again. The returned function calls it off. `who` is the same at each try:
   * whoever waits with a new function each time names themselves.
   */
  reloadOnReturn(failure: unknown, load: Load, who: object = load): () => void {
    return isOutage(failure) ? this.whenBack(load, who) : () => {}
  }

  /** The same for whoever knows already that the network or a server is to blame. */
  whenBack(load: Load, who: object = load): () => void {
    // Two screens may wait with the same function, and one of them may leave.
    const own = { load, who }
    this.waiting.add(own)
    return () => this.waiting.delete(own)
  }

  /** The same for pictures and the like, which don't say why they failed: only if the connection is lost by now. */
  reloadAfterLoss(load: Load): () => void {
    this.suspects.add(load)
    return () => this.suspects.delete(load)
  }

  /** The device tells of its network. */
  noteDevice(hasNetwork: boolean) {
    this.isDeviceOffline = !hasNetwork
    if (!hasNetwork) this.isLost = true
  }

  /** Whether it is worth a request to find out. As long as answers come, nobody has to ask. */
  get isInDoubt(): boolean {
    return this.isLost || this.isSilent || this.suspects.size > 0 || [...this.waiting].some(this.isDue)
  }

  /** Any answer to any request is as good as a look at the network. */
  noteAnswer() {
    if (this.isInDoubt) this.noteCheck(true)
  }

  noteSilence() {
    this.isSilent = true
  }

  /** A look at the network has ended; there is one every few seconds while the app is in front and in doubt. */
  noteCheck(isReachable: boolean) {
    this.isSilent = !isReachable
    const isReturn = isReachable && this.isLost
    this.isLost = !isReachable
    if (!isReachable) return
    if (isReturn) {
      this.turns = new WeakMap()
      for (const load of this.suspects) this.whenBack(load)
    }
    this.suspects.clear()
    const due = [...this.waiting].filter(this.isDue)
    for (const waiter of due) {
      this.waiting.delete(waiter)
      this.count(waiter)
    }
    for (const { load } of due) load()
  }

  private isDue({ who }: Waiter): boolean {
    return this.clock() >= (this.turns.get(who)?.notBefore ?? 0)
  }

  /** Whoever has had what they wanted for a while begins anew. */
  private count({ who }: Waiter) {
    const now = this.clock()
    const { notBefore = 0, pause = firstPause } = this.turns.get(who) ?? {}
    // Whoever has tried by hand as well waits several times over.
    if (notBefore > now) return
    const own = now - notBefore > longestPause ? firstPause : pause
    this.turns.set(who, { notBefore: now + own, pause: Math.min(2 * own, longestPause) })
  }
}
