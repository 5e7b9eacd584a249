import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { locationOf } from '@/navigation/location'
import type { Entry, Router } from '@/navigation/Router'

type Way = Pick<Router, 'stack' | 'go' | 'replace' | 'back'>

/**
 * The way back from an article. Usually the page below, as it was left; an article that was opened from
 * outside the app may name the place that it belongs to.
 */
export function leaveArticle(router: Way, { query }: Pick<Entry, 'query'>) {
  const below = router.stack[router.stack.length - 2]?.route.name
  if (query.returnSection) router.go(locationOf('home', {}, { section: query.returnSection }))
  else if (query.isFromExpress === 'true' && below !== 'home-express') router.go(locationOf('home-express'))
  else if (query.returnUrl)
    router.replace(locationOf('render-web-view', { url: appendWebviewFlag(query.returnUrl) }))
  else router.back()
}
