import { tappedLocation } from '@/navigation/arrival/locationOfPage'
import { absoluteLink } from '@/navigation/links/absoluteLink'
import { type OwnSite, ownHostOf } from '@/navigation/links/ownSite'
import { pageTarget } from '@/navigation/links/pageTarget'
import { spelledOut } from '@/navigation/links/spelledOut'
import { locationOf } from '@/navigation/location'

/** The newspaper's own articles open natively, all other pages as they are. */
export function locationOfCitedLink(address: string, site: OwnSite): string | undefined {
  const link = absoluteLink(spelledOut(address), site)
  if (!link) return undefined
  return ownHostOf(link, site) === site.siteDomain
    ? tappedLocation(pageTarget(link))
    : locationOf('render-web-view', { url: link.text })
}
