import { makeAutoObservable } from 'mobx'
import { minutes, seconds } from '@/core/time/durations'
import { isOutage } from '../failures/ApiException'

type Load = () => unknown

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
  private readonly waiting = new Set<Load>()
  /** What failed without a reason: the next look at the network tells whether it was that. */
  private readonly suspects = new Set<Load>()
  /** A server that stays away while the network is there is asked less and less often. */
  private pause = firstPause
  private notBefore = Number.NEGATIVE_INFINITY

  constructor(private readonly clock: () => number = Date.now) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** Calls `load` once when the connection is there again. The returned function calls it off. */
  reloadOnReturn(failure: unknown, load: Load): () => void {
    return isOutage(failure) ? this.whenBack(load) : () => {}
  }

  /** The same for whoever knows already that the network or a server is to blame. */
  whenBack(load: Load): () => void {
    // Two screens may wait with the same function, and one of them may leave.
    const own = () => load()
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
    const isSomebodyDue = this.waiting.size > 0 && this.clock() >= this.notBefore
    return this.isLost || this.isSilent || isSomebodyDue || this.suspects.size > 0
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
      this.pause = firstPause
      for (const load of this.suspects) this.waiting.add(load)
    }
    this.suspects.clear()
    const now = this.clock()
    if (!isReturn && now < this.notBefore) return
    if (this.waiting.size === 0) {
      this.pause = firstPause
      return
    }
    this.notBefore = now + this.pause
    this.pause = Math.min(2 * this.pause, longestPause)
    const loads = [...this.waiting]
    this.waiting.clear()
    for (const load of loads) load()
  }
}
