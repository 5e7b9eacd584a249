import { wait } from '@/core/async/wait'
import { log } from '@/core/diagnostics/log'
import type { ErrorReportingService } from '@/core/diagnostics/reports/ErrorReportingService'
import { localIsoText } from '@/core/time/localIsoText'

/** What can start a navigation without a tap on the current screen, the most pressing first. */
const sources = ['deepLink', 'notification', 'app'] as const
type NavigationSource = (typeof sources)[number]

type Reporting = Pick<ErrorReportingService, 'addBreadcrumb' | 'reportDomainError'> & {
  setContextKeys(keys: Readonly<Record<string, string>>): Promise<void>
}

const debounce = 800
const pollInterval = 50
const patience = 1_500

/** Path and query; two locations that differ only in their fragment are one. */
const locationKey = (location: string) => location.replace(/#.*$/s, '').replace(/\?$/, '') || '/'

/**
 * Keeps navigations that nobody tapped from trampling on each other: a link that opens the app, a notification, and
 * what the app itself opens after a wait.
 */
export class NavigationCoordinator {
  navSessionId: string | undefined
  activeSource: NavigationSource | undefined
  private readonly active = new Set<NavigationSource>()
  private last: { key: string; at: number } | undefined

  constructor(
    private readonly reporting?: Reporting,
    private readonly clock: () => number = Date.now,
    private readonly random: () => number = Math.random,
    private readonly pause: (milliseconds: number) => Promise<void> = wait,
  ) {}

  get isBlocking(): boolean {
    return this.active.size > 0
  }

  async setActive(source: NavigationSource, isActive: boolean): Promise<void> {
    if (isActive) {
      this.active.add(source)
      this.activeSource = source
      this.navSessionId ??= `nav_${source}_${this.clock()}_${Math.floor(this.random() * 2 ** 32)}`
    } else {
      this.active.delete(source)
      if (this.activeSource === source) this.activeSource = sources.find((other) => this.active.has(other))
    }
    log.debug(`KVNAV COORD: setActive source=${source} active=${isActive}`)
    this.note('setActive', { source, active: isActive })
    if (isActive && this.navSessionId) {
      await this.reporting?.setContextKeys({ nav_session_id: this.navSessionId, nav_source: source })
    }
  }

  /** False for a location that was reached a moment ago. */
  shouldProceed(location: string): boolean {
    const key = locationKey(location)
    if (this.last?.key !== key || this.clock() - this.last.at >= debounce) return true
    log.debug(`KVNAV COORD: debounce drop for ${key}`)
    return false
  }

  markNavigated(location: string): void {
    this.last = { key: locationKey(location), at: this.clock() }
    this.active.delete('app')
    this.note('markNavigated', { path: this.last.key, ts: localIsoText(this.last.at) })
  }

  /** Runs a navigation once no other is under way. False when it was dropped, skipped or failed. */
  async runAppNavigation(
    label: string,
    navigate: () => void | Promise<void>,
    route: string,
  ): Promise<boolean> {
    if (this.isBlocking && !(await this.waitForTurn(label, route))) return false
    if (!this.shouldProceed(route)) {
      this.note('app navigation dropped', { route, label, reason: 'should_proceed_false' })
      return false
    }
    try {
      await this.setActive('app', true)
      await navigate()
      this.markNavigated(route)
      this.note('app navigation committed', { route, label })
      return true
    } catch (error) {
      await this.reporting?.reportDomainError(error, {
        feature: 'navigation',
        action: 'execute_app_navigation',
        reason: 'App navigation failure',
      })
      return false
    } finally {
      await this.setActive('app', false)
    }
  }

  async waitUntilIdle(patience: number): Promise<boolean> {
    const deadline = this.clock() + patience
    while (this.isBlocking && this.clock() < deadline) await this.pause(pollInterval)
    return !this.isBlocking
  }

  private async waitForTurn(label: string, route: string): Promise<boolean> {
    this.note('app navigation waiting', { route, label, active_source: this.activeSource ?? '' })
    if (await this.waitUntilIdle(patience)) return true
    const active_source = this.activeSource ?? ''
    this.note('app navigation skipped', { route, label, reason: 'active_navigation_timeout', active_source })
    log.debug(`KVNAV COORD: app navigation skipped route=${route} label=${label} active=${active_source}`)
    return false
  }

  private note(step: string, fields: Readonly<Record<string, unknown>>) {
    this.reporting?.addBreadcrumb(`KVNAV COORD: ${step}`, {
      ...fields,
      nav_session_id: this.navSessionId ?? '',
    })
  }
}
