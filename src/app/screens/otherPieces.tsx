import type { ArticlesServices } from '@/features/articles/ArticlesScope'
import type { SectionNotificationsProps } from '@/features/myNews/MyNewsScope'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import type { NotificationParts } from '../services/NotificationParts'
import { LatePiece } from './LatePiece'
import { latePieces } from './latePieces'

/** Invites to follow the topic of an article. */
export const renderArticleTopic = ({ id, url }: ArticleDetail) => (
  <LatePiece key={id} screen={latePieces.articleTopic} given={{ url }} />
)

/** Below the whole text: most readers never get there, so its code comes with those who do. */
export function renderComments(article: ArticleDetail, logEvent: ArticlesServices['logEvent']) {
  const given = {
    article,
    logEvent: (event: string, parameters: Record<string, string>) => logEvent(event, article, parameters),
  }
  return (
    <LatePiece
      key={article.id}
      screen={latePieces.comments}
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

/** Offers notifications for one section, whoever has it at hand. */
export const renderSectionNotifications = (
  { centre, permission }: Pick<NotificationParts, 'centre' | 'permission'>,
  props: SectionNotificationsProps,
) => <LatePiece screen={latePieces.sectionNotifications} given={{ ...props, centre, permission }} />

/** The sheet for the size of the letters, which belongs to the articles and is opened from the profile as well. */
export const renderTextSize = (isOpen: boolean, onClose: () => void) => (
  <LatePiece screen={latePieces.textSize} given={{ isOpen, onClose }} />
)
