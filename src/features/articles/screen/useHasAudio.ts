import { useEffect, useState } from 'react'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { useArticles } from '../ArticlesScope'

/** Whether the article on the screen can be listened to; the answer for an earlier one doesn't count. */
export function useHasAudio(article: ArticleDetail | undefined): boolean {
  const { listen } = useArticles().actions
  const [spokenId, setSpokenId] = useState<number>()
  useEffect(() => {
    if (!article) return
    return listen.whenKnown(article, (isAvailable) => setSpokenId(isAvailable ? article.id : undefined))
  }, [listen, article])
  return article !== undefined && spokenId === article.id
}
