import { makeAutoObservable, runInAction } from 'mobx'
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
  /** A reader may be in the middle of a payment there. */
  isPageOpen(): boolean
  now?: () => number
}

const lastKey = 'webview_cache_last_cleanup'
const interval = 24 * hours
const settling = 5 * seconds

/** Once a day the pages' cookies and files go, a moment after the reader has come back to the app. */
export class WebViewCacheCleanupService {
  cleanupPending = false
  /** The files are the web views' own: only one of them can clear them. It answers here. */
  onCacheCleared: ((isCleared: boolean) => void) | undefined
  private timer: ReturnType<typeof setTimeout> | undefined
  private readonly now: () => number

  constructor(private readonly needs: CleanupNeeds) {
    this.now = needs.now ?? Date.now
    makeAutoObservable(this, {}, { deep: false })
  }

  initialize() {
    this.cleanupPending = true
    this.schedule()
    this.needs.lifecycle.subscribe((isInForeground) =>
      runInAction(() => {
        if (isInForeground) return this.schedule()
        clearTimeout(this.timer)
        this.cleanupPending = true
      }),
    )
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
    runInAction(() => {
      this.cleanupPending = false
    })
    if (last > 0 && startedAt - last < interval) return
    log.debug(
      `[WEBVIEW_CACHE] Running scheduled cleanup (last: ${last > 0 ? new Date(last).toISOString() : null})`,
    )
    await cookies.removeAll()
    if (await this.clearCache()) {
      await preferences.setNumber(lastKey, startedAt)
      log.debug(`[WEBVIEW_CACHE] Cleanup completed at ${new Date(startedAt).toISOString()}`)
    } else
      runInAction(() => {
        this.cleanupPending = true
      })
  }

  private clearCache(): Promise<boolean> {
    return new Promise((resolve) =>
      runInAction(() => {
        this.onCacheCleared = (isCleared) =>
          runInAction(() => {
            this.onCacheCleared = undefined
            resolve(isCleared)
          })
      }),
    )
  }
}
