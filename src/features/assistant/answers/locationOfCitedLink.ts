import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { isClubLink, isOwnSiteUrl, type OwnSite } from '@/navigation/links/ownSite'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'
import { locationOf } from '@/navigation/location'

/** Articles of ours open natively, by the number at the end of their address; other pages inside the app. */
export function locationOfCitedLink(address: string, site: OwnSite): string | undefined {
  const link = parseLink(address)
  if (!link || !isWebLink(link)) return undefined
  const idArticle = /(?:-|\/articulo\/)(\d+)\/?$/.exec(link.path)?.[1]
  return idArticle && isOwnSiteUrl(link, site) && !isClubLink(address, site)
    ? locationOf('article-detail', { idArticle })
    : locationOf('render-web-view', { url: appendWebviewFlag(address) })
}
