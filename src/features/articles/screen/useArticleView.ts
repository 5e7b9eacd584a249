import { useEffect, useRef } from 'react'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { useArticles } from '../ArticlesScope'

/**
 * Tells the analytics once for each page that its article is read. Whoever was led here by a link or a notification is
 * counted with that already.
 */
export function useArticleView(
  article: ArticleDetail | undefined,
  isActive: boolean,
  { isFromDeepLink, isFromPush }: { isFromDeepLink: boolean; isFromPush: boolean },
) {
  const { logView } = useArticles()
  const isTold = useRef(isFromDeepLink || isFromPush)
  useEffect(() => {
    if (!article || !isActive || isTold.current) return
    isTold.current = true
    logView(article)
  }, [article, isActive, logView])
}
