import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { locationOf } from '@/navigation/location'
import type { Router } from '@/navigation/Router'

interface Origin {
  returnSection?: string
  returnUrl?: string
  isFromExpress: boolean
}

/**
 * An article that was opened from outside the app may name the place that it belongs to. Nothing for all others: from
 * them the way back leads to the page below, as it was left.
 */
export function ownWayBack(
  router: Pick<Router, 'stack' | 'go' | 'replace'>,
  { returnSection, returnUrl, isFromExpress }: Origin,
): (() => void) | undefined {
  const below = router.stack.at(-2)
  const place = returnSection
    ? locationOf('home', {}, { section: returnSection })
    : isFromExpress && locationOf('home-express')
  if (place) return below?.location === place ? undefined : () => router.go(place)
  if (!returnUrl) return undefined
  return () => router.replace(locationOf('render-web-view', { url: appendWebviewFlag(returnUrl) }))
}

export function leaveArticle(router: Pick<Router, 'stack' | 'go' | 'replace' | 'back'>, origin: Origin) {
  const leave = ownWayBack(router, origin) ?? router.back
  leave()
}
