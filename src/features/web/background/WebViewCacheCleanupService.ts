import { log } from '@/core/diagnostics/log'
import { hours, seconds } from '@/core/time/durations'
import type { AppLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import type { SiteCookies } from '@/platform/siteCookies/SiteCookies'

interface CleanupNeeds {
  preferences: {
    getNumber(key: string): number | undefined
    setNumber(key: string, value: number): Promise<unknown>
  }
  lifecycle: AppLifecycle
  cookies: Pick<SiteCookies, 'removeAll'>
  isPageOpen: () => boolean
  now?: () => number
}

const lastKey = 'webview_cache_last_cleanup'
const interval = 24 * hours
const settling = 5 * seconds

/** Once a day the pages' cookies and files go, a moment after the reader has come back to the app. */
export class WebViewCacheCleanupService {
  private cleanupPending = false
  private timer: ReturnType<typeof setTimeout> | undefined
  private readonly now: () => number

  constructor(private readonly needs: CleanupNeeds) {
    this.now = needs.now ?? Date.now
  }

  initialize() {
    this.cleanupPending = true
    this.schedule()
    this.needs.lifecycle.subscribe((isInForeground) => {
      if (isInForeground) return this.schedule()
      clearTimeout(this.timer)
      this.cleanupPending = true
    })
  }

  private schedule() {
    clearTimeout(this.timer)
    this.timer = setTimeout(() => void this.runWebViewCleanupIfDue(), settling)
  }

  private async runWebViewCleanupIfDue() {
    const { lifecycle, preferences, cookies, isPageOpen } = this.needs
    if (!this.cleanupPending || !lifecycle.isInForeground) return
    // It stays pending: the next return to the app tries again.
    if (isPageOpen()) return
    const last = preferences.getNumber(lastKey) ?? 0
    const startedAt = this.now()
    this.cleanupPending = false
    // The clock may have been set back since.
    if (last > 0 && Math.abs(startedAt - last) < interval) return
    log.debug(
      `[WEBVIEW_CACHE] Running scheduled cleanup (last: ${last > 0 ? new Date(last).toISOString() : null})`,
    )
    if (await cookies.removeAll({ keepsStorage: true })) {
      await preferences.setNumber(lastKey, startedAt)
      log.debug(`[WEBVIEW_CACHE] Cleanup completed at ${new Date(startedAt).toISOString()}`)
    } else this.cleanupPending = true
  }
}
