import type { ArticlesServices } from '@/features/articles/ArticlesScope'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { LateScreenView } from './LateScreen'
import { lateScreens } from './lateScreens'

/** Below the whole text: most readers never get there, so its code comes with those who do. */
export function renderComments(article: ArticleDetail, logEvent: ArticlesServices['logEvent']) {
  const given = {
    article,
    logEvent: (event: string, parameters: Record<string, string>) => logEvent(event, article, parameters),
  }
  return <LateScreenView key={article.id} screen={lateScreens.comments} given={given} />
}
