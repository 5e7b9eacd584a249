import { type EmbedDirectory, readEmbedDirectory } from '@/features/web/embeds/model/networks'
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
    siteOrigin: services.site.origin,
    openLink: (address) => void services.links.handleUrl(address),
    embeds: embedDirectory(() => config.getString('embed_services_config')),
  }
}

/** Read anew only when another text is published. */
function embedDirectory(published: () => string): () => EmbedDirectory {
  let text: string | undefined
  let directory = readEmbedDirectory('')
  return () => {
    const next = published()
    if (next !== text) directory = readEmbedDirectory(next)
    text = next
    return directory
  }
}
