import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { type OwnSite, ownHostOf } from '@/navigation/links/ownSite'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'
import { locationOf } from '@/navigation/location'

/** Articles of ours open natively, by the long number at the end of their address: a year is none. Other pages open inside the app. */
export function locationOfCitedLink(address: string, site: OwnSite): string | undefined {
  const link = parseLink(address)
  if (!link || !isWebLink(link)) return undefined
  const idArticle = /-(\d{5,})\/?$/.exec(link.path)?.[1]
  // Blogs count their pieces themselves.
  return idArticle && ownHostOf(link, site) === site.siteDomain
    ? locationOf('article-detail', { idArticle })
    : locationOf('render-web-view', { url: appendWebviewFlag(address) })
}
