import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { locationOf } from '@/navigation/location'
import type { Router } from '@/navigation/Router'

interface Origin {
  returnSection?: string
  returnUrl?: string
  isFromExpress: boolean
}

/**
 * The way back from an article. Usually the page below, as it was left; an article that was opened from
 * outside the app may name the place that it belongs to.
 */
export function leaveArticle(
  router: Pick<Router, 'stack' | 'go' | 'replace' | 'back'>,
  { returnSection, returnUrl, isFromExpress }: Origin,
) {
  const below = router.stack[router.stack.length - 2]?.route.name
  if (returnSection) router.go(locationOf('home', {}, { section: returnSection }))
  else if (isFromExpress && below !== 'home-express') router.go(locationOf('home-express'))
  else if (returnUrl) router.replace(locationOf('render-web-view', { url: appendWebviewFlag(returnUrl) }))
  else router.back()
}

export function leadsToPageBelow(
  { stack }: Pick<Router, 'stack'>,
  { returnSection, returnUrl, isFromExpress }: Origin,
) {
  const isBulletinElsewhere = isFromExpress && stack[stack.length - 2]?.route.name !== 'home-express'
  return !returnSection && !returnUrl && !isBulletinElsewhere
}
