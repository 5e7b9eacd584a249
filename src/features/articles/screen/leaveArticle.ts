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
  const isBulletinBelow = router.stack.at(-2)?.route.name === 'home-express'
  if (returnSection) return () => router.go(locationOf('home', {}, { section: returnSection }))
  if (isFromExpress && !isBulletinBelow) return () => router.go(locationOf('home-express'))
  if (!returnUrl) return undefined
  return () => router.replace(locationOf('render-web-view', { url: appendWebviewFlag(returnUrl) }))
}

export function leaveArticle(router: Pick<Router, 'stack' | 'go' | 'replace' | 'back'>, origin: Origin) {
  const leave = ownWayBack(router, origin) ?? router.back
  leave()
}
