import { log } from '@/core/diagnostics/log'
import { sanitizeUrlForLog } from '../rules/logAddress'

const idleAfter = 1_200
const longest = 12_000

interface Navigation {
  number: number
  address: string
  startedAt: number
  readyMs: number
  loadMs: number
  allowed: number
  cancelled: number
  reasons: string[]
}

/** How long the pages of one screen take, and what was decided on the way: one line for each in the developer's log. */
export class NavigationMetrics {
  private current: Navigation | undefined
  private count = 0
  private idle: ReturnType<typeof setTimeout> | undefined
  private limit: ReturnType<typeof setTimeout> | undefined

  constructor(private readonly now: () => number = Date.now) {}

  begin(address: string) {
    this.finish('new_navigation')
    this.count++
    const startedAt = this.now()
    this.current = {
      number: this.count,
      address,
      startedAt,
      readyMs: -1,
      loadMs: -1,
      allowed: 0,
      cancelled: 0,
      reasons: [],
    }
    this.limit = setTimeout(() => this.finish('max_window'), longest)
  }

  recordNavigationDecision(reason: string, isAllowed: boolean) {
    if (!this.current) return
    if (isAllowed) this.current.allowed++
    else this.current.cancelled++
    this.current.reasons.push(reason)
    this.rest()
  }

  ready() {
    if (this.current && this.current.readyMs < 0) this.current.readyMs = this.now() - this.current.startedAt
    this.rest()
  }

  loaded() {
    if (this.current) this.current.loadMs = this.now() - this.current.startedAt
    this.rest()
  }

  finish(reason: 'idle' | 'max_window' | 'new_navigation' | 'dispose') {
    clearTimeout(this.idle)
    clearTimeout(this.limit)
    if (!this.current) return
    const { number, address, startedAt, readyMs, loadMs, allowed, cancelled, reasons } = this.current
    this.current = undefined
    log.debug(
      `[RenderWebView][METRICS] nav#${number} reason=${reason} total=${this.now() - startedAt}ms start=${sanitizeUrlForLog(address)}`,
      `ready=${readyMs}ms loadStop=${loadMs}ms allow=${allowed} cancel=${cancelled} decisions=${reasons.join(',') || 'n/a'}`,
    )
  }

  private rest() {
    clearTimeout(this.idle)
    this.idle = setTimeout(() => this.finish('idle'), idleAfter)
  }
}
