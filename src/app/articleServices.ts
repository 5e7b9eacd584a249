import type { ArticlesServices } from '@/features/articles/ArticlesContext'
import type { Services } from './services'

/** What the pages of articles get from the app. Listening, saving and summaries come with their features. */
export function articleServices(services: Services): ArticlesServices {
  const { analytics, articles, environment, fontSize, links } = services
  return {
    articles,
    fontSize,
    environment,
    actions: {},
    isSignedIn: () => services.isSignedIn,
    openLink: (address) => void links.handleUrl(address),
    logEvent: (event, article, parameters) =>
      analytics.logEvent(event, { ...(article && { Articulo_ID: String(article.id) }), ...parameters }),
  }
}
