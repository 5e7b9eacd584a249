import { wait } from '@/core/async/wait'
import type { ErrorReportingService } from '@/core/diagnostics/reports/ErrorReportingService'
import { type Place, placeOf } from '../location'
import { home } from '../placeRules'
import type { Router } from '../Router'
import { affinityFlowLog, printColdStartNavEvent } from './linkLog'
import type { NavigationCoordinator } from './NavigationCoordinator'
import { type NavigationFlow, routeFlowFields } from './NavigationFlow'
import { isSamePlace } from './samePlace'

export interface DispatcherNeeds {
  router: Pick<Router, 'location' | 'go' | 'push' | 'replace' | 'openOver'>
  coordinator: Pick<NavigationCoordinator, 'shouldProceed' | 'setActive' | 'markNavigated'>
  flow: Pick<NavigationFlow, 'update' | 'announce'>
  errors: Pick<ErrorReportingService, 'addBreadcrumb' | 'reportDomainError'>
  /** Fulfilled once nothing keeps the reader where the app begins. */
  wayIsFree?(): Promise<void>
  /** The reader has been here before: the welcome is behind them. */
  isKnownReader(): boolean
  /** What only signed-in readers can see, for a guest. */
  needsSignIn(place: Place): boolean
  /** False when they would rather not. */
  ensureSignedIn(): Promise<boolean>
  pause?: (milliseconds: number) => Promise<void>
}

const burst = 50
const timeToSettle = 120

/** Carries out where a link leads: of a burst only the last, once, and with a page below it that the way back leads to. */
export class NavigationDispatcher {
  private waiting: { timer: ReturnType<typeof setTimeout>; release: () => void } | undefined

  /** Where the last one has led: a reader who has left since then may come again at once. */
  private landedAt: string | undefined

  constructor(private readonly needs: DispatcherNeeds) {}

  /** Resolves when the reader is there, or when a later one has taken its place. */
  async schedule(route: string): Promise<void> {
    const { router, coordinator, flow } = this.needs
    printColdStartNavEvent('nav_schedule', { route })
    await this.needs.wayIsFree?.()
    if (!coordinator.shouldProceed(route) && router.location === this.landedAt) {
      affinityFlowLog(`KVNAV URL: ⏹️ Coordinador bloqueó la navegación a: ${route}`, route)
      flow.update('navigation_blocked', {
        ...routeFlowFields(route),
        flow_block_reason: 'coordinator_should_proceed_false',
      })
      return
    }
    void coordinator.setActive('app', true)
    clearTimeout(this.waiting?.timer)
    this.waiting?.release()
    await new Promise<void>((release) => {
      const timer = setTimeout(() => {
        this.waiting = undefined
        this.navigate(route)
        // The next of them is on its way already.
        if (!this.waiting) void coordinator.setActive('app', false)
        release()
      }, burst)
      this.waiting = { timer, release }
    })
  }

  private navigate(route: string) {
    const { router, coordinator, flow, errors } = this.needs
    affinityFlowLog(`KVNAV URL: 🎯 Navegando a: ${route}`, route)
    flow.update('navigation_dispatch', routeFlowFields(route))
    if (this.isShown(route)) return this.stay(route)
    try {
      const way = this.move(route)
      flow.update(`navigation_${way}`, routeFlowFields(route))
      errors.addBreadcrumb(`KVNAV URL: ${way}`, { route })
      coordinator.markNavigated(route)
      this.landedAt = router.location
      printColdStartNavEvent('nav_committed', { route })
      flow.update('navigation_committed', routeFlowFields(route))
      void this.reapplyHomeQueryRoute(route)
    } catch (error) {
      affinityFlowLog(`KVNAV URL: ❌ Error en navegación: ${error}`, route)
      flow.announce('navigation_error', {
        ...routeFlowFields(route),
        flow_error_origin: 'navigate_with_error_handling',
      })
      void errors.reportDomainError(error, {
        feature: 'url_navigation',
        action: 'navigate_with_error_handling',
        reason: 'URL Navigation go() failure',
      })
      router.go(home)
    }
  }

  /** Whether the reader is at this place, however they came there. */
  isShown(route: string): boolean {
    return isSamePlace(this.needs.router.location, route)
  }

  /** The form of the club opens anew for whoever asks for it. */
  private stay(route: string) {
    const { router, coordinator, flow, errors } = this.needs
    if (!/^\/home-club\?(?:.*&)?showClubForm=true/.test(route)) {
      affinityFlowLog(`KVNAV URL: ✅ Ya estamos en la ruta objetivo (${route}). Se omite navegación.`, route)
      return flow.update('navigation_skipped_same_route', routeFlowFields(route))
    }
    flow.update('navigation_force_reopen', routeFlowFields(route))
    router.replace(route)
    errors.addBreadcrumb('KVNAV URL: force club form reopen', { route })
    coordinator.markNavigated(route)
  }

  private move(route: string): 'go' | 'push' {
    const { router, flow, isKnownReader, needsSignIn } = this.needs
    const place = placeOf(route)
    if (place && needsSignIn(place)) {
      router.go(home)
      void this.openOnceSignedIn(route)
      return 'go'
    }
    const isWebPage = /^\/(?:render-web-view|pdf-viewer-view)\//.test(route)
    const isAtStart = placeOf(router.location)?.route.name === 'splash'
    // A page of the web opens above whatever the reader was doing.
    if (isWebPage && !isAtStart) {
      router.push(route)
      return 'push'
    }
    const below = isWebPage && !isKnownReader() ? '/tour' : place?.route.isClub ? '/home-club' : home
    flow.update('navigation_go_home_first', { flow_home_first_target: below, ...routeFlowFields(route) })
    router.openOver(below, route)
    return 'go'
  }

  /** Unless the reader has gone on to something else. */
  private async openOnceSignedIn(route: string) {
    const { router, ensureSignedIn } = this.needs
    if ((await ensureSignedIn()) && this.isShown(home)) router.openOver(home, route)
  }

  /** What the start does at the same time can lead the home elsewhere. */
  private async reapplyHomeQueryRoute(route: string) {
    const wanted = placeOf(route)
    if (wanted?.route.name !== 'home' || !wanted.query.section?.trim()) return
    await (this.needs.pause ?? wait)(timeToSettle)
    const { router } = this.needs
    const here = placeOf(router.location)
    if (here?.route.name === 'home' && !here.query.section) {
      affinityFlowLog(`KVNAV URL: 🔁 Reaplicando deeplink home query route: ${route}`)
      router.go(`${route}&_dlv=${Date.now()}`)
    }
  }
}
