import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import {
  type LogoraCommentsConfig,
  readLogoraCommentsConfig,
} from '@/features/comments/rules/LogoraCommentsConfig'
import { readEmbedDirectory } from '@/features/embeds/model/networks'
import type { MenuSettings } from '@/features/menu/model/defaultMenu'
import { bareHost, isOrIsBelow, type OwnSite } from '@/navigation/links/ownSite'
import { parseLink } from '@/navigation/links/parseLink'

interface Settings {
  readonly environment: Environment
  readonly config: Pick<RemoteConfigService, 'getString'>
}

/** Which addresses are the paper's own, for the rules of links. */
export function ownSite(settings: Settings): OwnSite {
  const { environment } = settings
  return {
    siteDomain: environment.siteDomain,
    tvSiteHost: environment.get('TV_SITE_HOST') ?? '',
    clubDomain: environment.get('CLUB_DOMAIN') ?? '',
    origin: new URL(environment.apiUrl).origin,
    strangers: strangerHosts(settings),
  }
}

/** Where others write and what they embed. On the site's own host another port tells them apart. */
function strangerHosts(settings: Settings): () => readonly string[] {
  const { environment } = settings
  const ownHosts = [environment.siteDomain, bareHost(new URL(environment.apiUrl).hostname)]
  let published: string | undefined
  let hosts: readonly string[] = []
  return () => {
    const embeds = settings.config.getString('embed_services_config')
    const text = settings.config.getString('logora_comments_config') + embeds
    if (text === published) return hosts
    published = text
    const { scriptUrl, allowedHostSuffixes } = publishedComments(settings)
    const { frames, scripts } = readEmbedDirectory(embeds)
    const addresses = [scriptUrl, ...Object.values(frames), ...Object.values(scripts)]
    hosts = [...addresses.map((address) => parseLink(address)?.host ?? ''), ...allowedHostSuffixes]
      .map((host) => bareHost(host).replace(/^\./, ''))
      .filter((host) => !ownHosts.some((own) => isOrIsBelow(own, host)))
    return hosts
  }
}

/** Where the readers' debates are, as it is published now. */
export function publishedComments({ environment, config }: Settings): LogoraCommentsConfig {
  const hosts = environment.list('COMMENTS_HOSTS')
  // Holds where the newsroom has published nothing, or nothing that can be read.
  return readLogoraCommentsConfig(config.getString('logora_comments_config'), {
    baseUrl: environment.apiUrl,
    shortname: 'kovarelo',
    resourceName: 'comments',
    allowedHostSuffixes: hosts.map((host) => `.${host}`),
    initialHeight: 380,
    scriptUrl: `https://${hosts[0]}/comments.js`,
  })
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
