import type { Environment } from '@/core/config/environment'
import type { MenuSettings } from '@/features/menu/model/defaultMenu'
import type { OwnSite } from '@/navigation/links/ownSite'

/** Which addresses are the paper's own, for the rules of links. */
export function ownSite(environment: Environment): OwnSite {
  return {
    siteDomain: environment.siteDomain,
    tvSiteHost: environment.get('TV_SITE_HOST') ?? '',
    clubDomain: environment.get('CLUB_DOMAIN') ?? '',
    origin: new URL(environment.apiUrl).origin,
  }
}

/** What the default menu takes from the settings. */
export function menuSettings(environment: Environment): MenuSettings {
  return {
    blogsUrl: environment.get('URL_BLOGS') ?? '',
    magazine: {
      name: environment.get('MENU_MAGAZINE_NAME') ?? '',
      alias: environment.get('MENU_MAGAZINE_ALIAS') ?? '',
    },
  }
}
