import type { ArticlesServices } from '@/features/articles/ArticlesScope'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { LatePiece } from './LatePiece'
import { lateScreens } from './lateScreens'

/** Below the whole text: most readers never get there, so its code comes with those who do. */
export function renderComments(article: ArticleDetail, logEvent: ArticlesServices['logEvent']) {
  const given = {
    article,
    logEvent: (event: string, parameters: Record<string, string>) => logEvent(event, article, parameters),
  }
  return (
    <LatePiece
      key={article.id}
      screen={lateScreens.comments}
      given={given}
      renderFailure={(failure, onRetry) => (
        <FailureMessage
          icon="comment"
          title="No pudimos traer los comentarios"
          failure={failure}
          onRetry={onRetry}
          fillsPage={false}
        />
      )}
    />
  )
}
