import { log } from '@/core/diagnostics/log'

const duplicateWindow = 500
const forgottenAfter = 60 * 60_000
const rememberedAddresses = 300

/** Notices when the app asks for the same thing twice in a moment, which is nearly always a mistake. */
export class ApiCallTracker {
  private readonly calls = new Map<string, { last: number; count: number }>()

  constructor(private readonly clock: () => number = Date.now) {}

  /** True when this call repeats the previous one of the same method and address. */
  recordCall(method: string, url: string): boolean {
    const now = this.clock()
    const key = `${method} ${url}`
    const known = this.calls.get(key)
    const previous = known && now - known.last <= forgottenAfter ? known : undefined
    const count = (previous?.count ?? 0) + 1
    this.remember(key, { last: now, count })

    if (!previous || now - previous.last >= duplicateWindow) return false
    log.debug('🚨 DUPLICATE API CALL DETECTED! 🚨')
    log.debug(`   URL: ${method} ${url}`)
    log.debug(`   Time since last call: ${Math.trunc(now - previous.last)}ms`)
    log.debug(`   Total calls to this endpoint: ${count}`)
    return true
  }

  private remember(key: string, call: { last: number; count: number }) {
    this.calls.delete(key)
    this.calls.set(key, call)
    if (this.calls.size <= rememberedAddresses) return
    const [oldest] = this.calls.keys()
    if (oldest !== undefined) this.calls.delete(oldest)
  }
}
