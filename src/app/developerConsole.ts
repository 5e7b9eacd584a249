import { setLogWriter } from '@/core/diagnostics/log'
import { history } from '@/platform/history/history'
import type { Services } from './services/Services'

/**
 * Lets a developer's console and the tests read what the app has noted (`kovarelo.diagnostics.reports`,
 * `kovarelo.requests`), what the analytics services were told (`.events`, `.tags` and `.profile` of the diagnostics),
 * and what the app says while it works. Always in development, and in any build that is opened with `?diagnostics`.
 */
export function openDeveloperConsole({ notebook, api, router }: Services) {
  if (!__DEV__) {
    if (!/[?&]diagnostics\b/.test(history.openedAt)) return
    setLogWriter((line) => console.debug(line))
  }
  Object.assign(globalThis, { kovarelo: { diagnostics: notebook, requests: api.recentRequests, router } })
}
