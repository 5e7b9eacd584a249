import type { ArticlesServices } from '@/features/articles/ArticlesScope'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { articleAudio } from './articleAudio'
import type { Services } from './Services'

/** What the pages of articles get from the app. */
export function articleServices(services: Services): ArticlesServices {
  const { analytics, articles, environment, fontSize, links } = services
  return {
    articles,
    fontSize,
    environment,
    actions: {
      ...articleAudio(services),
      get save() {
        const { saving } = services
        return (
          saving && {
            isSaved: saving.isSaved,
            toggle: ({ id, title, url, mainImageUrl }: ArticleDetail) =>
              saving.toggle({ id, title, url, thumbnail: mainImageUrl, lead: '' }),
          }
        )
      },
    },
    isSignedIn: () => services.isSignedIn,
    openLink: (address) => void links.handleUrl(address),
    logEvent: (event, article, parameters) =>
      analytics.logEvent(event, { ...(article && { Articulo_ID: String(article.id) }), ...parameters }),
  }
}
