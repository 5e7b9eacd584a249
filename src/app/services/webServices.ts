import type { Environment } from '@/core/config/environment'
import type { WebHosts } from '@/features/web/rules/WebHosts'
import { SiteSession } from '@/features/web/session/SiteSession'
import type { WebServices } from '@/features/web/WebScope'
import { openSiteCookies } from '@/platform/siteCookies/openSiteCookies'
import type { Services } from './Services'
import { ownSite } from './siteSettings'

/** What the web pages inside the app get from it. */
export function webServices(services: Services): WebServices {
  const { analytics, articles, config, environment, errorReporter, session, soundFloor } = services
  const hosts = webHosts(environment)
  return {
    hosts,
    environment,
    session,
    siteSession: new SiteSession({
      cookies: openSiteCookies(),
      hosts,
      session,
      cookie: {
        name: environment.get('SSO_SESSION') ?? '',
        address: environment.get('URL_SESSION') ?? hosts.origin,
        domain: environment.get('DOMAIN_SESSION'),
      },
      renew: () => services.account.session.openSiteSession(),
    }),
    isOn: (name) => config.getFlag(name),
    findArticle: (id) => articles.fetchArticleCached(id),
    analytics,
    reporter: errorReporter,
    soundFloor,
    translation: services.translation,
  }
}

function webHosts(environment: Environment): WebHosts {
  const site = ownSite(environment)
  return {
    ...site,
    helpDeskHost: environment.get('HELP_DESK_HOST') ?? '',
    sessionHost: hostOf(environment.get('URL_SESSION')) || site.siteDomain,
    printedEditionHost: environment.get('PRINTED_EDITION_HOST') ?? '',
    imageHost: environment.get('IMAGE_HOST') ?? '',
    commentsHosts: environment.list('COMMENTS_HOSTS'),
  }
}

function hostOf(address = ''): string {
  try {
    return new URL(address).hostname
  } catch {
    return ''
  }
}
