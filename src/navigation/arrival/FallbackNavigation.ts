import { wait } from '@/core/async/wait'
import { putRouteFields } from '../links/linkFields'
import { home } from '../placeRules'
import type { Router } from '../Router'
import type { DeepLinkReports } from './DeepLinkReports'
import type { NavigationCoordinator } from './NavigationCoordinator'

interface FallbackNeeds {
  router: Pick<Router, 'location' | 'go' | 'openOver'>
  coordinator: Pick<NavigationCoordinator, 'shouldProceed' | 'markNavigated'>
  reports: Pick<DeepLinkReports, 'note' | 'reportDeepLinkError'>
  pause?: (milliseconds: number) => Promise<void>
}

const timeToSettle = 150
const timeToRecover = 100
const lastResort = `${home}?fromDeepLink=true`
const pathOf = (location: string) => location.replace(/[?#].*$/s, '')

/** Leads somewhere after all when the way of a link has failed: to its web page or, in the end, to the home. */
export class FallbackNavigation {
  constructor(private readonly needs: FallbackNeeds) {}

  async navigateToFallbackRoute(route: string): Promise<void> {
    const { router, coordinator, reports, pause = wait } = this.needs
    await pause(timeToSettle)
    this.note('Navigate attempt', route)
    if (!coordinator.shouldProceed(route) || pathOf(router.location) === pathOf(route)) return
    const isHome = pathOf(route) === home
    const target = isHome ? withMark(route) : route
    try {
      router.openOver(home, target)
      this.note(isHome ? 'Go home with deeplink param' : 'go', target)
      coordinator.markNavigated(target)
    } catch (error) {
      await reports.reportDeepLinkError(error, {
        operation: 'navigate_route',
        message: 'DeepLink navigation failure',
        route,
        fallbackRoute: lastResort,
      })
      await this.tryAgain(route, target)
    }
  }

  private async tryAgain(route: string, target: string) {
    const { router, reports, pause = wait } = this.needs
    await pause(timeToRecover)
    try {
      router.openOver(home, target)
      return this.note('Retry route succeeded', route)
    } catch (error) {
      this.note('Retry route failed', route, { error: `${error}` })
    }
    try {
      router.go(lastResort)
      this.note('Final fallback succeeded', lastResort, {}, 'fallback_route')
    } catch (error) {
      await reports.reportDeepLinkError(error, {
        operation: 'final_fallback_route',
        message: 'DeepLink final fallback navigation failure',
        route: lastResort,
        originalRoute: route,
      })
    }
  }

  private note(message: string, route: string, fields: Record<string, string> = {}, name = 'route') {
    putRouteFields(fields, name, route)
    this.needs.reports.note(message, undefined, fields)
  }
}

const withMark = (route: string) => `${route}${route.includes('?') ? '&' : '?'}fromDeepLink=true`
