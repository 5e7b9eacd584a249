import { action, actionBound, makeObservable, observable, observableRef } from 'mobx'
import type { AppLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import type { Connectivity } from '@/platform/connectivity/Connectivity'
import type { ConnectivityChecker } from '../client/ConnectivityChecker'
import { Connection } from '../connection/Connection'
import {
  type BannerMessage,
  errorBanner,
  offlineBanner,
  onlineBanner,
  reachableBanner,
  unreachableBanner,
} from './bannerMessages'

const checkInterval = 3_000
const recheckAfterResume = 1_000
const startGrace = 12_000
const resumeGrace = 10_000
const failuresUntilOffline = 3
export const bannerCountdown = 10_000

type Timer = ReturnType<typeof setTimeout>

/**
 * The one banner at the top of the app: connection lost, connection back, something went wrong. It
 * believes in a lost connection only after several checks in a row, and never right after the app was
 * opened, when phones are still joining their network. As long as requests are answered it asks nothing.
 */
export class GlobalBannerStore {
  banner?: BannerMessage
  online = true
  /** When the current banner leaves by itself. */
  leavesAt?: number

  /** The banner that will tell of the return. */
  private announcement?: BannerMessage
  /** A request found nobody: the next check tells whether the connection is to blame. */
  private hasDoubt = false
  private failures = 0
  private startedAt: number
  private resumedAt = Number.NEGATIVE_INFINITY
  private inForeground = false
  private runningCheck?: AbortController
  private checkTimer?: Timer
  private recheckTimer?: Timer
  private leaveTimer?: Timer

  constructor(
    private readonly checker: Pick<ConnectivityChecker, 'hasInternet'>,
    private readonly connectivity: Connectivity,
    private readonly lifecycle: AppLifecycle,
    private readonly connection = new Connection(),
    private readonly clock: () => number = Date.now,
  ) {
    this.startedAt = clock()
    makeObservable(this, {
      banner: observableRef,
      online: observable,
      leavesAt: observable,
      showBanner: action,
      hideBanner: actionBound,
      onCheckResult: action,
      didChangeAppLifecycleState: actionBound,
    })
  }

  /** Watches the connection until the returned function is called. */
  start(): () => void {
    this.startedAt = this.clock()
    this.inForeground = this.lifecycle.isInForeground
    const stopLifecycle = this.lifecycle.subscribe(this.didChangeAppLifecycleState)
    const stopConnectivity = this.connectivity.subscribe((hasNetwork) =>
      this.onConnectivityChanged(hasNetwork),
    )
    void this.askDevice()
    this.startChecks()
    return () => {
      stopLifecycle()
      stopConnectivity()
      this.pause()
      this.hideBanner()
    }
  }

  showOffline() {
    if (this.isInGrace) this.failures = 0
    else if (this.online && !this.connection.isDeviceOffline) this.hasDoubt = true
    else return this.tellOffline()
    void this.runCheck()
  }

  private tellOffline() {
    const isCertain = this.connectivity.mayAskForeignHosts || this.connection.isDeviceOffline
    const message = isCertain ? offlineBanner : unreachableBanner
    this.announcement = isCertain ? onlineBanner : reachableBanner
    if (this.banner !== message) this.showBanner(message)
  }

  /** Without a connection, that is the better explanation of any error. */
  showError() {
    if (this.online && this.banner?.kind !== 'offline') this.showBanner(errorBanner)
    else this.showOffline()
  }

  /** What had gone wrong went well after all. */
  hideError() {
    this.hasDoubt = false
    if (this.banner?.kind === 'error') this.hideBanner()
  }

  showBanner(message: BannerMessage) {
    clearTimeout(this.leaveTimer)
    this.banner = message
    this.leavesAt = undefined
    if (!message.autoDismiss) return
    this.leavesAt = this.clock() + bannerCountdown
    this.leaveTimer = setTimeout(this.hideBanner, bannerCountdown)
  }

  hideBanner() {
    clearTimeout(this.leaveTimer)
    this.banner = undefined
    this.leavesAt = undefined
  }

  /** Asks the network, one check at a time. An answer that arrives after the app was left is dropped. */
  async runCheck(): Promise<void> {
    if (!this.inForeground || this.runningCheck) return
    const check = new AbortController()
    this.runningCheck = check
    const reachable = await this.checker.hasInternet(check.signal)
    // Not every device tells of each change.
    if (!reachable || this.connection.isDeviceOffline)
      this.connection.noteDevice(await this.connectivity.hasNetwork())
    if (this.runningCheck !== check) return
    this.runningCheck = undefined
    this.onCheckResult(reachable)
  }

  onConnectivityChanged(hasNetwork: boolean) {
    this.connection.noteDevice(hasNetwork)
    if (!this.inForeground) return
    if (!hasNetwork) this.onCheckResult(false)
    else if (this.isInDoubt) void this.runCheck()
  }

  onCheckResult(reachable: boolean) {
    const { hasDoubt } = this
    this.hasDoubt = false
    this.connection.noteCheck(reachable)
    if (reachable) {
      this.goOnline()
      if (hasDoubt) this.showBanner(errorBanner)
    } else if (this.isInGrace) this.failures = 0
    else {
      if (++this.failures >= failuresUntilOffline) this.online = false
      if (!this.online || hasDoubt) this.tellOffline()
    }
  }

  didChangeAppLifecycleState(inForeground: boolean) {
    if (!inForeground) {
      this.pause()
      return
    }
    this.inForeground = true
    this.resumedAt = this.clock()
    if (this.banner?.kind === 'offline') this.hideBanner()
    this.startChecks()
    clearTimeout(this.recheckTimer)
    this.recheckTimer = setTimeout(() => this.askDevice(), recheckAfterResume)
  }

  private goOnline() {
    const announcement = this.online ? undefined : this.announcement
    this.failures = 0
    this.online = true
    if (announcement) this.showBanner(announcement)
    else if (this.banner?.kind === 'offline') this.hideBanner()
    this.announcement = undefined
  }

  private get isInGrace(): boolean {
    const now = this.clock()
    return !this.inForeground || now - this.startedAt < startGrace || now - this.resumedAt < resumeGrace
  }

  private startChecks() {
    if (!this.inForeground) return
    clearInterval(this.checkTimer)
    this.checkTimer = setInterval(() => this.isInDoubt && this.runCheck(), checkInterval)
    if (this.isInDoubt) void this.runCheck()
  }

  private get isInDoubt(): boolean {
    // The device may have spoken of no network after a check had found it: what says so must not stay for ever.
    const isSaid = this.banner?.kind === 'offline'
    return !this.online || this.hasDoubt || this.failures > 0 || isSaid || this.connection.isInDoubt
  }

  private pause() {
    this.inForeground = false
    clearInterval(this.checkTimer)
    clearTimeout(this.recheckTimer)
    this.runningCheck?.abort()
    this.runningCheck = undefined
    this.failures = 0
    this.hasDoubt = false
    // Whoever comes back begins anew, also in another window: they hear nothing of what was lost before.
    this.online = true
    this.announcement = undefined
  }

  private async askDevice(): Promise<void> {
    this.onConnectivityChanged(await this.connectivity.hasNetwork())
  }
}
