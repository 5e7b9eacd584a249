import { useCallback } from 'react'
import { isArticleDetailType } from '@/features/news/detail/articleKind'
import type { Article } from '@/features/news/model/Article'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { useArticles } from './ArticlesScope'

/**
 * Opens what stands behind an item of a list. An article takes its headline and picture along, so that the
 * screen has something to show at once.
 */
export function useOpenArticle(): (article: Article) => void {
  const { openLink, environment } = useArticles()
  const router = useRouter()
  return useCallback(
    (article) => {
      const { id, mediaUrl } = article
      const isOfApp = isArticleDetailType(article.type)
      const isPieceOfSite = mediaUrl.startsWith(environment.apiUrl) && /-\d{5,}\/?$/.test(mediaUrl)
      if (isOfApp && id > 0) router.push(locationOf('article-detail', { idArticle: id }), { article })
      // Its address looks like an article's, but only the site can show it.
      else if (!isOfApp && isPieceOfSite) router.push(locationOf('article-web-view', { url: mediaUrl }))
      else openLink(mediaUrl)
    },
    [openLink, environment, router],
  )
}
