import { tappedLocation } from '@/navigation/arrival/locationOfPage'
import { type OwnSite, ownHostOf } from '@/navigation/links/ownSite'
import { pageTarget } from '@/navigation/links/pageTarget'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'
import { locationOf } from '@/navigation/location'

/** The newspaper's own articles open natively, all other pages as they are. */
export function locationOfCitedLink(address: string, site: OwnSite): string | undefined {
  const link = parseLink(address)
  if (!link || !isWebLink(link)) return undefined
  return ownHostOf(link, site) === site.siteDomain
    ? tappedLocation(pageTarget(link))
    : locationOf('render-web-view', { url: link.text })
}
