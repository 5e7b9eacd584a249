import { absoluteLink } from '../links/absoluteLink'
import { type LinkMapNeeds, mapLink } from '../links/mapLink'
import { isOwnSiteUrl } from '../links/ownSite'
import { buildHomeOrDetailLocation, type NavigationTarget, webRoute } from '../links/targetLocation'
import { locationOf } from '../location'

/** Where a link leads, as far as its address tells: for browsers, which open it before anybody can be asked. */
export function locationOfPage(url: string, needs: LinkMapNeeds): string | undefined {
  const link = absoluteLink(url, needs.site)
  if (!link || !isOwnSiteUrl(link, needs.site)) return undefined
  return tappedLocation(mapLink(link, needs))
}

/** Without the marks that say that a reader has come from outside. */
export function tappedLocation(target: NavigationTarget): string {
  const { kind, articleId, url } = target
  if (kind !== 'article' || !articleId) return buildHomeOrDetailLocation(target)
  // Articles have long numbers: a year at the end of an address is none.
  if (url && articleId.length < 5) return webRoute(url)
  return locationOf('article-detail', { idArticle: articleId })
}
