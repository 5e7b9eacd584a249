import { embeddedAddress } from '@/navigation/links/embeddedAddress'
import { isOwnSiteUrl, type OwnSite } from '@/navigation/links/ownSite'
import { parseLink } from '@/navigation/links/parseLink'
import type { RouterRules } from '@/navigation/placeRules'

interface Circumstances {
  site: OwnSite
  isSignedIn: () => boolean
  recover: (location: string) => string
}

export function navigationRules({ site, isSignedIn, recover }: Circumstances): RouterRules {
  return {
    redirect: ({ route }) => (route.name === 'home-profile' && !isSignedIn() ? '/anonymous-user' : undefined),
    recover,
    // Whoever sends an address must not be able to show a page of his own inside the app.
    mayShowFromOutside(embedded) {
      const link = parseLink(embeddedAddress(embedded, site) ?? '')
      return link !== undefined && isOwnSiteUrl(link, site)
    },
  }
}
