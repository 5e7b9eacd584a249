import { feature } from '@/navigation/feature'

/** What the newspaper writes, from the headline to the comments. */
export const articles = feature({
  screens: {
    'article-detail': async () => (await import('./screen/DetailArticleView')).DetailArticleView,
  },
  ahead: ['article-detail'],
})
