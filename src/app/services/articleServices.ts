import type { ArticlesServices } from '@/features/articles/ArticlesScope'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import {
  articleActionParameters,
  articleParameters,
  articleViewParameters,
} from '@/features/news/detail/articleParameters'
import { renderElectionPiece } from '../screens/boardPieces'
import { renderArticleTopic } from '../screens/otherPieces'
import { articleAudio } from './articleAudio'
import type { LateServices } from './LateServices'

/** What the pages of articles get from the app. */
export function articleServices(late: LateServices): ArticlesServices {
  const { app, articles, fontSize } = late
  const { analytics, config, environment, links } = app
  const logEvent: ArticlesServices['logEvent'] = (event, article, parameters) =>
    analytics.logEvent(event, { ...(article && articleParameters(article)), ...parameters })
  return {
    articles,
    fontSize,
    environment,
    actions: {
      ...articleAudio(late),
      get save() {
        const { saving } = app
        return (
          saving && {
            isSaved: saving.isSaved,
            toggle(article: ArticleDetail) {
              const { id, title, url, mainImageUrl: thumbnail } = article
              saving.toggle({ id, title, url, thumbnail, lead: '' }, articleActionParameters(article))
            },
          }
        )
      },
    },
    hasComments: () => config.getFlag('logora_comments_enabled'),
    get renderTopic() {
      return config.getFlag('article_topic_follow_enabled') ? renderArticleTopic : undefined
    },
    offersScreenshotSharing: () => config.getFlag('article_detail_screenshot_share_prompt_enabled'),
    // Without figures of the app's own, readers are led to the coverage.
    renderElectionResults: () =>
      renderElectionPiece({
        kind: config.getFlag('elecciones_2026_live_enabled') ? 'articleResults' : 'sectionCard',
      }),
    isSignedIn: () => app.isSignedIn,
    openLink: (address) => void links.handleUrl(address),
    logEvent,
    logView(article) {
      const screen = { name: 'Detail_Article', screenClass: 'DetailArticleView' }
      analytics.logPageView(article.url, article.title || screen.name)
      analytics.logArticleView(screen, articleViewParameters(article))
    },
    logShared: (article) =>
      analytics.logEvent('share', { ...articleActionParameters(article), article_shareMethod: 'APP' }),
  }
}
