import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { MenuSettings } from '@/features/menu/model/defaultMenu'
import { bareHost, isOrIsBelow, type OwnSite } from '@/navigation/links/ownSite'

export interface SiteSettings {
  readonly environment: Environment
  readonly config: Pick<RemoteConfigService, 'getString'>
}

/** Which addresses are the paper's own, for the rules of links. */
export function ownSite(settings: SiteSettings): OwnSite {
  const { environment } = settings
  return {
    siteDomain: environment.siteDomain,
    tvSiteHost: environment.get('TV_SITE_HOST') ?? '',
    clubDomain: environment.get('CLUB_DOMAIN') ?? '',
    origin: new URL(environment.apiUrl).origin,
    strangers: strangerHosts(settings),
  }
}

const hostName = /[\w-]+(?:\.[\w-]+)+/g

/** Whoever the newsroom names where it publishes whose debates and embeds it shows. On the site's own host another port tells them apart. */
function strangerHosts({ environment, config }: SiteSettings): () => readonly string[] {
  const ownHosts = [environment.siteDomain, bareHost(new URL(environment.apiUrl).hostname)]
  let published: string | undefined
  let hosts: readonly string[] = []
  return () => {
    const text = config.getString('logora_comments_config') + config.getString('embed_services_config')
    if (text === published) return hosts
    published = text
    const named = [...environment.list('COMMENTS_HOSTS'), ...(text.match(hostName) ?? [])].map(bareHost)
    hosts = named.filter((host) => !ownHosts.some((own) => isOrIsBelow(own, host)))
    return hosts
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
