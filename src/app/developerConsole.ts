import { setLogWriter } from '@/core/diagnostics/log'
import { history } from '@/platform/history/history'
import type { Services } from './services/Services'

/**
 * Lets a developer's console and the tests read what the app has noted (`kovarelo.diagnostics.reports`,
 * `kovarelo.requests`), and what it says while it works. Always in development, and in any build that is opened with
 * `?diagnostics`. With `?events`, or after `kovarelo.events.isWatched = true`, the analytics events are on the screen.
 */
export function openDeveloperConsole({ notebook, api, router, analytics }: Services) {
  if (/[?&]events\b/.test(history.openedAt)) analytics.list.isWatched = true
  if (!__DEV__) {
    if (!/[?&]diagnostics\b/.test(history.openedAt)) return
    setLogWriter((line) => console.debug(line))
  }
  Object.assign(globalThis, {
    kovarelo: { diagnostics: notebook, events: analytics.list, requests: api.recentRequests, router },
  })
}
