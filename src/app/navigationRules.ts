import type { Environment } from '@/core/config/environment'
import type { MenuSettings } from '@/features/menu/model/defaultMenu'
import { embeddedAddress } from '@/navigation/links/embeddedAddress'
import { isOwnSiteUrl, type OwnSite } from '@/navigation/links/ownSite'
import { parseLink } from '@/navigation/links/parseLink'
import type { RouterRules } from '@/navigation/placeRules'

export function ownSite(environment: Environment): OwnSite {
  return {
    siteDomain: environment.siteDomain,
    tvSiteHost: environment.get('TV_SITE_HOST') ?? '',
    clubDomain: environment.get('CLUB_DOMAIN') ?? '',
    origin: new URL(environment.apiUrl).origin,
  }
}

export function menuSettings(environment: Environment): MenuSettings {
  return {
    blogsUrl: environment.get('URL_BLOGS') ?? '',
    magazine: {
      name: environment.get('MENU_MAGAZINE_NAME') ?? '',
      alias: environment.get('MENU_MAGAZINE_ALIAS') ?? '',
    },
  }
}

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
