import {
  type LogoraCommentsConfig,
  readLogoraCommentsConfig,
} from '@/features/comments/rules/LogoraCommentsConfig'
import type { SiteSettings } from './siteSettings'

/** Where the readers' debates are, as it is published now. */
export function publishedComments({ environment, config }: SiteSettings): LogoraCommentsConfig {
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
