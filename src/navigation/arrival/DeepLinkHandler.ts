import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { PerformanceService } from '@/core/diagnostics/performance/PerformanceService'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import { routePathKey } from '@/core/diagnostics/reports/routeKeys'
import type { StartupSession } from '@/core/diagnostics/startup/StartupSession'
import { seconds } from '@/core/time/durations'
import type { OpeningLinks } from '@/platform/openingLinks/OpeningLinks'
import { absoluteLink, isForApp } from '../links/absoluteLink'
import { linkKey } from '../links/linkKey'
import { isOwnSiteUrl, type OwnSite } from '../links/ownSite'
import { isWebLink, type Link, parseLink } from '../links/parseLink'
import type { Router } from '../Router'
import { DeepLinkReports } from './DeepLinkReports'
import { FallbackNavigation } from './FallbackNavigation'
import type { NavigationCoordinator } from './NavigationCoordinator'
import { linkTypeLabel } from './NavigationFlow'
import { PendingLink } from './PendingLink'
import { isSamePlace } from './samePlace'
import type { URLNavigationService } from './URLNavigationService'

type LinkSource =
  'INITIAL_LINK' | 'COLD_START' | 'WARM_START' | 'PENDING' | 'PENDING_RETRY' | 'WATCHDOG_RECOVERY'

interface DeepLinkNeeds {
  openingLinks: OpeningLinks
  site: OwnSite
  router: Pick<Router, 'location' | 'go' | 'openOver'>
  navigation: Pick<URLNavigationService, 'navigateFromURL' | 'webViewFallbackRoute' | 'locationOf'>
  coordinator: Pick<NavigationCoordinator, 'isBlocking' | 'setActive' | 'shouldProceed' | 'markNavigated'>
  openOutside(url: string): Promise<void>
  /** For links that aren't the app's to show. */
  resumeSignIn(link: string): void
  config: Pick<RemoteConfigService, 'getClampedInt' | 'getFlag'>
  performance: Pick<PerformanceService, 'enabled' | 'startTrace' | 'stopTrace'>
  startup: Pick<StartupSession, 'recordPhase' | 'recordTrigger'>
  reporter: Pick<ErrorReporter, 'recordError' | 'logEventWithFields'>
  /** Resolves once the screen has nothing more urgent to do, and after so many milliseconds in any case. */
  settle(longest: number): Promise<void>
  clock?: () => number
}

const repeatWithin = 2 * seconds
const longestSettling = { first: 800, next: 500 }
const trace = 'deep_link_navigation'

/**
 * Receives the links with which other apps open this one: the first at the start, others at any time. They are opened
 * one after the other, and of several only the last counts.
 */
export class DeepLinkHandler {
  private isInitialized = false
  private areServicesReady = false
  private isSplashSuppressed = false
  /** The key of the link that is being opened. */
  private inFlight: string | undefined
  /** A waiting link has been taken up and is about to be opened. */
  private isTakingUp = false
  private recent: { key: string; at: number } | undefined
  private readonly pending: PendingLink
  private readonly reports: DeepLinkReports
  private readonly fallback: FallbackNavigation

  constructor(private readonly needs: DeepLinkNeeds) {
    const { router, coordinator, reporter, site, clock } = needs
    this.reports = new DeepLinkReports(reporter, site, () => ({
      flags: this.flags,
      location: router.location,
    }))
    this.fallback = new FallbackNavigation({ router, coordinator, reports: this.reports })
    this.pending = new PendingLink({
      delays: () => this.delays,
      onRetry: () => this.retryPending(),
      onRecovery: () => this.recoverPending(),
      clock,
    })
  }

  /** A link is on its way to its screen, or something else that nobody tapped. */
  get isNavigationBusy(): boolean {
    return this.isOpening || this.needs.coordinator.isBlocking
  }

  /** The start may not lead the reader to its first screen: the link has one. */
  get shouldSuppressSplashNavigation(): boolean {
    return this.isSplashSuppressed || this.isNavigationBusy
  }

  /** Runs once. A link that can't be read doesn't make the app deaf to the next. */
  async initialize(): Promise<void> {
    if (this.isInitialized) return this.reports.trace('init_skip_already_initialized')
    this.isInitialized = true
    const { openingLinks, startup } = this.needs
    openingLinks.listen((text) => this.receive(text, this.areServicesReady ? 'WARM_START' : 'COLD_START'))
    try {
      const first = await openingLinks.ofWindow()
      if (first) this.receive(first, 'INITIAL_LINK')
      else this.reports.trace('app_links_initial_empty')
    } catch (error) {
      void this.reports.reportDeepLinkError(error, {
        operation: 'consume_native_initial',
        message: 'DeepLink native initial consume failure',
        isRecovered: true,
      })
    }
    await startup.recordPhase('deep_link_listeners_ready')
  }

  /** What a link needs is there: the one that has waited for it is opened. */
  async markServicesReady(): Promise<void> {
    this.areServicesReady = true
    const startup_pending_deeplink = this.pending.current !== undefined
    void this.processPending()
    await this.needs.startup.recordPhase('services_ready', undefined, { startup_pending_deeplink })
  }

  /** The running app has another window than before, which a link may have opened. */
  async followNewWindow(): Promise<void> {
    const link = await this.needs.openingLinks.ofWindow()
    if (link) this.receive(link, 'WARM_START')
  }

  private receive(text: string, source: LinkSource) {
    this.reports.trace('stream_event', { source, url: text })
    if (!isForApp(text)) return this.needs.resumeSignIn(text)
    const link = absoluteLink(text, this.needs.site) ?? parseLink(text)
    if (!link) return
    void this.needs.startup.recordTrigger({ link: text, source, isPending: !this.areServicesReady })
    this.reports.note(source, link)
    if (source !== 'WARM_START') this.isSplashSuppressed = true
    this.dispatch(link, source)
  }

  private dispatch(link: Link, source: LinkSource, mayPrecedeServices = false) {
    const key = linkKey(link)
    if (isWebLink(link) && !isOwnSiteUrl(link, this.needs.site)) return this.openOutside(link, source)
    if (!this.areServicesReady && !mayPrecedeServices) {
      return this.queue(link, 'services_or_router_not_ready', source)
    }
    if (key === this.inFlight) {
      // The reader has come back to this one: what was to follow it is no longer wanted.
      this.pending.clear()
      return this.reports.trace('dispatch_drop_duplicate', { link, source })
    }
    if (this.inFlight) return this.queue(link, 'handler_busy', source)
    if (!this.isTakingUp && this.isRepeated(key)) {
      this.isSplashSuppressed = false
      return this.reports.trace('dispatch_drop_duplicate', { link, source })
    }
    // What waited for the services has come before this one.
    this.pending.clear()
    void this.handle(link, source)
  }

  /** A page of somebody else, which the app was asked to open. */
  private openOutside(link: Link, source: LinkSource) {
    const key = linkKey(link)
    this.isSplashSuppressed = false
    if (this.isRepeated(key)) return this.reports.trace('dispatch_drop_duplicate_external', { link, source })
    this.remember(key)
    this.pending.clear()
    this.reports.note('External URL', link, { source })
    this.needs.openOutside(link.text).catch(() => {})
  }

  private async handle(link: Link, source: LinkSource) {
    const { navigation, coordinator, startup, settle } = this.needs
    const key = linkKey(link)
    this.inFlight = key
    this.remember(key)
    this.reports.trace('handle_start', { link, source })
    void coordinator.setActive('deepLink', true)
    void startup.recordPhase('deep_link_dispatch_started', undefined, { startup_pending_deeplink: false })
    const isTraced = this.startTrace(link, source)
    let operation_result = 'cancelled'
    try {
      await settle(longestSettling.first)
      if (this.pending.current) this.reports.trace('handle_superseded', { link, source })
      else {
        this.reports.note('Handle', link, { source })
        await navigation.navigateFromURL('deepLink', link.text, { sourceDetail: source })
        operation_result = 'success'
      }
    } catch (error) {
      operation_result = 'failure'
      const fallbackRoute = navigation.webViewFallbackRoute(link.text) ?? '/home'
      void this.reports.reportDeepLinkError(error, {
        operation: 'handle',
        message: 'DeepLink handling failure',
        fallbackRoute,
        source,
        link,
      })
      await this.fallback.navigateToFallbackRoute(fallbackRoute)
    }
    if (isTraced) void this.needs.performance.stopTrace(trace, { operation_result })
    // What has given way to another link has led nowhere: the reader may still want it after all.
    if (operation_result === 'cancelled') this.recent = undefined
    else this.remember(key)
    this.inFlight = undefined
    void coordinator.setActive('deepLink', false)
    this.reports.trace('handle_end', { link, source })
    // A reader whom the link has led nowhere is not left in front of the splash.
    if (!this.pending.current) this.isSplashSuppressed = false
    void this.processPending()
  }

  // The link that waits

  private queue(link: Link, reason: string, source: LinkSource) {
    this.reports.trace('queue_pending', { link, source, reason })
    this.pending.queue(link, reason, source)
  }

  private async processPending(source: LinkSource = 'PENDING', mayPrecedeServices = false) {
    const { settle, startup } = this.needs
    // Whatever is on its way looks here when it has arrived.
    if (!this.pending.current || this.isTakingUp || this.inFlight) return
    if (!this.areServicesReady && !mayPrecedeServices) return this.reports.trace('process_pending_waiting')
    const { link } = this.pending.take()!
    this.isTakingUp = true
    await settle(longestSettling.next)
    this.isTakingUp = false
    // A newer one has come.
    if (this.pending.current || this.inFlight) return void this.processPending(source, mayPrecedeServices)
    if (this.isShown(link)) {
      this.isSplashSuppressed = false
      return this.reports.note('pending cleared', link, {
        pending_clear_reason: 'post_frame_route_already_satisfied',
        current_route: routePathKey(this.needs.router.location),
      })
    }
    void startup.recordPhase('pending_deep_link_dispatch', undefined, { startup_pending_deeplink: false })
    this.dispatch(link, source, mayPrecedeServices)
  }

  private retryPending() {
    if (!this.areServicesReady || this.inFlight) return
    this.reports.note('pending watchdog retry', this.pending.current?.link)
    void this.processPending('PENDING_RETRY')
  }

  /** The services may never say that they are ready: the reader gets to their page all the same. */
  private recoverPending() {
    const { current } = this.pending
    if (!current) return
    if (!this.inFlight) {
      this.reports.note('pending watchdog recovery', current.link, { services_ready: this.areServicesReady })
      return void this.processPending('WATCHDOG_RECOVERY', true)
    }
    void this.reports.reportDeepLinkError(new Error('DeepLink pending dispatch timeout'), {
      operation: 'pending_dispatch_timeout',
      message: 'DeepLink pending dispatch timeout',
      source: current.source,
      link: current.link,
    })
  }

  /** The reader is where the link leads. */
  private isShown({ text }: Link): boolean {
    const route = this.needs.navigation.locationOf(text)
    return route !== undefined && isSamePlace(this.needs.router.location, route)
  }

  private get delays() {
    const { config } = this.needs
    const retry = config.getClampedInt('deeplink_pending_retry_delay_ms', 300, 3_000)
    const recovery = config.getClampedInt('deeplink_pending_recovery_delay_ms', 1_500, 5_000)
    return { retry, recovery: recovery > retry ? recovery : retry + 300 }
  }

  // Repeats and reports

  private get isOpening() {
    return this.pending.current !== undefined || this.isTakingUp || this.inFlight !== undefined
  }

  /** Phones tell of some links twice. */
  private isRepeated(key: string): boolean {
    return this.recent?.key === key && this.now - this.recent.at < repeatWithin
  }

  private remember(key: string) {
    this.recent = { key, at: this.now }
  }

  private get now() {
    return (this.needs.clock ?? Date.now)()
  }

  private startTrace(link: Link, source: LinkSource): boolean {
    const { performance, config, site } = this.needs
    if (!performance.enabled || !config.getFlag('performance_deeplink_enabled')) return false
    void performance.startTrace(trace, {
      scheme: link.scheme,
      host: link.host,
      source,
      link_type: linkTypeLabel(link, site),
      operation_result: 'pending',
    })
    return true
  }

  private get flags() {
    const { current, ageMs } = this.pending
    return {
      services_ready: this.areServicesReady,
      handling_deeplink: this.inFlight !== undefined,
      splash_nav_suppressed: this.isSplashSuppressed,
      pending_deeplink: current !== undefined,
      nav_coordinator_blocking: this.needs.coordinator.isBlocking,
      ...(current && { pending_reason: current.reason, pending_age_ms: ageMs }),
    }
  }
}
