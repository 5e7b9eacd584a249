import { makeAutoObservable } from 'mobx'
import { clamp } from '@/core/numbers/clamp'
import { seconds } from '@/core/time/durations'
import type { BannerAd } from '@/platform/ads/AdsSdk'
import type { AdsDesk } from './AdsDesk'

/** What the app is to the reader just now, as a phone tells it. */
export type AppPresence = 'resumed' | 'inactive' | 'hidden' | 'paused'

const deferral = 350
const reloadDelay = 30 * seconds
const patience = 10 * seconds

type Timer = ReturnType<typeof setTimeout>

/** Decides when one slot loads its banner and when it gives it back. */
export class BannerAdSlot {
  banner: BannerAd | undefined = undefined
  /** There is something to see. */
  isLoaded = false
  /** Something may still come. After a failure, or a long silence, the place is the newspaper's own. */
  isWaiting = true
  /** Tried in vain since the reader has come here: a service that fails isn't asked at each movement. */
  private hasFailed = false
  private isLoading = false
  private isMounted = true
  private visibleFraction = 0
  private presence: AppPresence = 'resumed'
  private deferTimer: Timer | undefined
  private offscreenDisposeTimer: Timer | undefined
  private reloadTimer: Timer | undefined
  private patienceTimer: Timer | undefined

  constructor(
    private readonly desk: Pick<AdsDesk, 'guard' | 'initialise' | 'createBanner'>,
    private readonly adUnitId: string,
    /** Lets the page come first: waits a moment before it loads. */
    private readonly deferLoad: boolean,
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  attemptLoad() {
    this.stop('deferTimer')
    this.stop('reloadTimer')
    if (!this.canLoadAd()) return
    this.stop('offscreenDisposeTimer')
    if (this.deferLoad) this.deferTimer = setTimeout(this.initializeAndLoad, deferral)
    else void this.initializeAndLoad()
  }

  visibilityChanged(fraction: number) {
    this.visibleFraction = Number.isFinite(fraction) ? clamp(fraction, 0, 1) : 0
    if (this.visibleFraction === 0) this.hasFailed = false
    const { enabled, offscreenDisposeDelay } = this.desk.guard
    if (enabled && this.canLoadAd() && !this.hasFailed) return this.attemptLoad()
    if (!this.shouldDisposeOffscreen()) return this.stop('offscreenDisposeTimer')
    this.offscreenDisposeTimer ??= setTimeout(() => {
      this.stop('offscreenDisposeTimer')
      if (this.shouldDisposeOffscreen()) this.releaseAd()
    }, offscreenDisposeDelay)
  }

  presenceChanged(presence: AppPresence) {
    this.presence = presence
    if (presence === 'resumed') return this.attemptLoad()
    this.stop('reloadTimer')
    if (!this.shouldReleaseForLifecycle()) return
    this.stop('deferTimer')
    this.releaseAd()
  }

  /** The device is short of memory: the banner goes, and comes back when things have calmed down. */
  releaseForPressure() {
    const isComing = this.deferTimer !== undefined
    this.stop('deferTimer')
    if (!this.banner && !isComing) return
    this.releaseAd()
    if (this.presence !== 'resumed') return
    this.stop('reloadTimer')
    this.reloadTimer = setTimeout(this.attemptLoad, reloadDelay)
  }

  unmount() {
    this.isMounted = false
    this.stop('deferTimer')
    this.stop('reloadTimer')
    this.releaseAd()
  }

  private canLoadAd(): boolean {
    // What is seen or unseen may be told after the place has gone, and while the app only plays a recording.
    if (!this.isMounted || this.presence !== 'resumed' || this.banner || this.isLoading) return false
    const { enabled, visibilityThreshold } = this.desk.guard
    return !enabled || this.visibleFraction >= visibilityThreshold
  }

  private shouldReleaseForLifecycle(): boolean {
    return this.presence === 'paused' || (this.presence !== 'resumed' && this.desk.guard.enabled)
  }

  private shouldDisposeOffscreen(): boolean {
    return this.desk.guard.enabled && this.banner !== undefined && this.visibleFraction === 0
  }

  private async initializeAndLoad() {
    this.stop('deferTimer')
    if (!this.canLoadAd()) return
    this.isLoading = true
    this.initialized(await this.desk.initialise(this.adUnitId))
  }

  private initialized(isReady: boolean) {
    this.isLoading = false
    if (!isReady) this.giveUp()
    else if (this.canLoadAd()) this.loadBanner()
  }

  private loadBanner() {
    const banner = this.desk.createBanner(this.adUnitId, {
      onLoaded: () => banner === this.banner && this.show(),
      onFailedToLoad: () => banner === this.banner && this.giveUp(),
    })
    this.banner = banner
    this.patienceTimer = setTimeout(this.giveUp, patience)
    banner.load()
  }

  private show() {
    this.stop('patienceTimer')
    this.isLoaded = true
    this.isWaiting = true
  }

  /** Until the reader comes here again. A banner that is shown stays when the next one in its place fails. */
  private giveUp() {
    if (this.isLoaded) return
    this.hasFailed = true
    this.isWaiting = false
    this.releaseAd()
  }

  private releaseAd() {
    this.stop('offscreenDisposeTimer')
    this.stop('patienceTimer')
    this.banner?.dispose()
    this.banner = undefined
    this.isLoaded = false
  }

  private stop(timer: 'deferTimer' | 'offscreenDisposeTimer' | 'reloadTimer' | 'patienceTimer') {
    clearTimeout(this[timer])
    this[timer] = undefined
  }
}
