import { callHandler } from '@/ui/webPage/page/callHandler'

type Parameters = Record<string, unknown>

declare global {
  interface Window {
    logEvent?: (name: string, parameters?: Parameters) => void
    setUserProperty?: (name: string, value: unknown) => void
    gtag?: (command: string, name: string, parameters?: Parameters) => void
    /** Reports what a page has written into its queue by itself. */
    processAnalyticsQueue?: () => void
    /** What a page reported before the app was there. */
    _analyticsQueue?: (
      | { type: 'event'; name: string; params?: Parameters }
      | { type: 'userProperty'; name: string; value: unknown }
    )[]
  }
}

/** Pages inside the app report through the app, which knows the reader's choices. */
export default function webAnalytics(): void {
  const tell = (...args: string[]) =>
    void callHandler<{ status: string; message?: string }>('AnalyticsWebInterface', ...args).then(
      ({ status, message }) => {
        if (status === 'error') console.warn('[KV] analytics:', message)
      },
      () => {},
    )
  const isName = (name: unknown) => typeof name === 'string' && name !== ''

  const offer = () => {
    window.logEvent = (name, parameters) => {
      if (isName(name))
        tell('logEvent', name, asJson(typeof parameters === 'object' ? (parameters ?? {}) : {}))
      else console.warn('[KV] logEvent needs a name')
    }
    window.setUserProperty = (name, value) => {
      if (isName(name) && value !== undefined && value !== null) tell('setUserProperty', name, String(value))
      else console.warn('[KV] setUserProperty needs a name and a value')
    }
    window.gtag ??= (command, name, parameters) => {
      if (command === 'event') window.logEvent?.(name, parameters)
    }
    window.processAnalyticsQueue = () => {
      for (const entry of window._analyticsQueue?.splice(0) ?? []) {
        if (entry.type === 'event') window.logEvent?.(entry.name, entry.params)
        else window.setUserProperty?.(entry.name, entry.value)
      }
    }
    window.processAnalyticsQueue()
  }
  offer()
  // The election results post what readers do to their own window. Answers of the app arrive here too.
  addEventListener('message', ({ data }) => {
    const isAnswer = typeof data === 'object' && data !== null && 'answerTo' in data
    if (data !== undefined && data !== null && data !== '' && !isAnswer && !isCall(data))
      tell('postMessage', typeof data === 'string' ? data : asJson(data))
  })

  const begin = () => {
    offer()
    dispatchEvent(new Event('firebase-analytics-ready'))
  }
  // The page's own scripts come after this one: some have such functions themselves, for other apps, and some wait.
  if (document.readyState === 'complete') begin()
  else addEventListener('load', begin, { once: true })
}

const isCall = (data: unknown) => typeof data === 'string' && data.startsWith('{"handler":')

function asJson(value: unknown): string {
  const seen = new Set<unknown>()
  try {
    return JSON.stringify(value, (_, each) => {
      if (typeof each !== 'object' || each === null) return each
      if (seen.has(each)) return '[Circular Reference]'
      seen.add(each)
      return each
    })
  } catch {
    return '{}'
  }
}
