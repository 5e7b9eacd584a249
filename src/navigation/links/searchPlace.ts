import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { locationOf, type Place } from '../location'
import { type OwnSite, ownHostOf } from './ownSite'
import { type Link, withoutTrailingSlash } from './parseLink'

/**
 * Where the app shows what the site's search has found. Each search is a place of its own: so the browser's buttons, a
 * reload and a copied address find it again. Nothing for all other pages.
 */
export function searchLocation(link: Link, site: OwnSite): string | undefined {
  // Partners have a search of their own.
  if (ownHostOf(link, site) !== site.siteDomain) return undefined
  if (withoutTrailingSlash(link.path.toLowerCase()) !== '/buscar') return undefined
  const wanted = new URLSearchParams(link.query.toString())
  for (const flag of ['webview', 'webview-ios']) wanted.delete(flag)
  const start = locationOf('search-home-view')
  return wanted.toString() === '' ? start : `${start}?${wanted}`
}

/** The page of the site that a place of the search shows. What was searched for has the flag of the site's own form. */
export function searchAddress(searchPage: string, { location }: Pick<Place, 'location'>): string {
  const [, query] = location.split('?')
  return query ? `${searchPage}?${query}&webview=true` : appendWebviewFlag(searchPage)
}
