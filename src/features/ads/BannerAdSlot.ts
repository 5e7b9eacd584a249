import { action, computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { seconds } from '@/core/time/durations'
import type { BannerAd } from '@/platform/ads/AdsSdk'
import type { AdsDesk } from './AdsDesk'
import {
  type AppPresence,
  canLoadAd,
  clampFraction,
  shouldDisposeOffscreen,
  shouldReleaseForLifecycle,
} from './AdsMemoryGuardConfig'

export interface SlotParameters {
  adUnitId: string
  /** Lets the page come first: waits a moment before it loads. */
  deferLoad: boolean
}

const deferral = 350
const reloadDelay = 30 * seconds
const patience = 10 * seconds

type Timer = ReturnType<typeof setTimeout>

/** Decides when one slot loads its banner and when it gives it back. */
export class BannerAdSlot {
  private banner: BannerAd | undefined
  private isLoaded = false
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
    private parameters: SlotParameters,
  ) {
    makeObservable<this, 'banner' | 'isLoaded'>(this, {
      banner: observableRef,
      isLoaded: observable,
      isWaiting: observable,
      shownAd: computed,
      presenceChanged: action,
      parametersChanged: action,
      releaseForPressure: action,
      unmount: action,
    })
  }

  /** The advertisement, once there is one to see. */
  get shownAd() {
    return this.isLoaded ? this.banner?.view : undefined
  }

  /** Also while it loads. */
  get ad() {
    return this.shownAd ?? this.banner?.view
  }

  get isOnTheWay() {
    return this.banner !== undefined && !this.isLoaded
  }

  attemptLoad() {
    this.stop('deferTimer')
    this.stop('reloadTimer')
    if (!this.canLoad) return
    this.stop('offscreenDisposeTimer')
    if (this.parameters.deferLoad) this.deferTimer = setTimeout(() => this.initializeAndLoad(), deferral)
    else void this.initializeAndLoad()
  }

  visibilityChanged(fraction: number) {
    this.visibleFraction = clampFraction(fraction)
    if (this.visibleFraction === 0) this.hasFailed = false
    this.evaluateVisibility()
  }

  parametersChanged(parameters: SlotParameters) {
    const { adUnitId, deferLoad } = this.parameters
    this.parameters = parameters
    if (adUnitId === parameters.adUnitId && deferLoad === parameters.deferLoad)
      return this.evaluateVisibility()
    this.releaseAd()
    this.attemptLoad()
  }

  presenceChanged(presence: AppPresence) {
    this.presence = presence
    if (presence === 'resumed') return this.attemptLoad()
    this.stop('reloadTimer')
    if (!shouldReleaseForLifecycle(this.desk.guard, presence)) return
    this.stop('deferTimer')
    this.releaseAd()
  }

  /** The device is short of memory: the banner goes, and comes back when things have calmed down. */
  releaseForPressure() {
    this.stop('deferTimer')
    if (!this.banner) return
    this.releaseAd()
    if (this.presence !== 'resumed') return
    this.stop('reloadTimer')
    this.reloadTimer = setTimeout(() => this.attemptLoad(), reloadDelay)
  }

  unmount() {
    this.isMounted = false
    this.stop('deferTimer')
    this.stop('reloadTimer')
    this.releaseAd()
  }

  private get canLoad(): boolean {
    const { isLoading, visibleFraction, presence } = this
    // What is seen or unseen may be told after the place has gone, and while the app only plays a recording.
    if (!this.isMounted || presence !== 'resumed') return false
    return canLoadAd(this.desk.guard, { hasBanner: this.banner !== undefined, isLoading, visibleFraction })
  }

  private get isOutOfSight(): boolean {
    const hasBanner = this.banner !== undefined
    return shouldDisposeOffscreen(this.desk.guard, { hasBanner, visibleFraction: this.visibleFraction })
  }

  private evaluateVisibility() {
    if (!this.desk.guard.enabled) return this.stop('offscreenDisposeTimer')
    if (this.canLoad && !this.hasFailed) return this.attemptLoad()
    if (!this.isOutOfSight) return this.stop('offscreenDisposeTimer')
    this.offscreenDisposeTimer ??= setTimeout(() => {
      this.offscreenDisposeTimer = undefined
      if (this.isOutOfSight) runInAction(() => this.releaseAd())
    }, this.desk.guard.offscreenDisposeDelay)
  }

  private async initializeAndLoad() {
    if (!this.canLoad) return
    this.isLoading = true
    const isReady = await this.desk.initialise(this.parameters.adUnitId)
    runInAction(() => {
      this.isLoading = false
      if (!isReady) this.giveUp()
      else if (this.canLoad) this.loadBanner()
    })
  }

  private loadBanner() {
    const banner = this.desk.createBanner(this.parameters.adUnitId, {
      onLoaded: () => {
        if (banner !== this.banner) return
        this.stop('patienceTimer')
        runInAction(() => {
          this.isLoaded = true
          this.isWaiting = true
        })
      },
      onFailedToLoad: () => {
        if (banner === this.banner) runInAction(() => this.giveUp())
      },
    })
    this.banner = banner
    this.patienceTimer = setTimeout(() => runInAction(() => this.giveUp()), patience)
    banner.load()
  }

  /** Until the reader comes here again. */
  private giveUp() {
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
