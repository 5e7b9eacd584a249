import { useEffect, useState } from 'react'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { useConnection } from '@/ui/loading/useReloadOnReturn'
import { useArticles } from '../ArticlesScope'

/** Whether the article on the screen can be listened to; the answer for an earlier one doesn't count. */
export function useHasAudio(article: ArticleDetail | undefined): boolean {
  const { listen } = useArticles().actions
  const connection = useConnection()
  const [spokenId, setSpokenId] = useState<number>()
  useEffect(() => {
    if (!article) return
    let isShown = true
    let stopWaiting = () => {}
    const ask = async () => {
      const isAvailable = await listen.isAvailable(article)
      if (!isShown) return
      setSpokenId(isAvailable ? article.id : undefined)
      // Kept articles open without a network as well: then nobody could say.
      if (!isAvailable && connection.isInDoubt) stopWaiting = connection.whenBack(ask)
    }
    void ask()
    return () => {
      isShown = false
      stopWaiting()
    }
  }, [listen, article, connection])
  return article !== undefined && spokenId === article.id
}
