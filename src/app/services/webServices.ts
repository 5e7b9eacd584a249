import type { WebServices } from '@/features/web/WebScope'
import type { Services } from './Services'

/** What the web pages inside the app get from it. */
export function webServices(services: Services): WebServices {
  const { analytics, articles, config, environment, errorReporter, session, soundFloor, web } = services
  return {
    hosts: web.hosts,
    siteSession: web.siteSession,
    preloader: web.preloader,
    cleanup: web.cleanup,
    environment,
    session,
    isOn: (name) => config.getFlag(name),
    findArticle: (id) => articles.fetchArticleCached(id),
    analytics,
    reporter: errorReporter,
    soundFloor,
    translation: services.translation,
  }
}
