import type { SectionNotificationsProps } from '@/features/myNews/MyNewsScope'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { LatePiece } from '@/ui/late/LatePiece'
import type { NotificationParts } from '../services/NotificationParts'
import { latePieces } from './latePieces'

/** Invites to follow the topic of an article. */
export const renderArticleTopic = ({ id, url }: ArticleDetail) => (
  <LatePiece key={id} screen={latePieces.articleTopic} given={{ url }} />
)

/** Offers notifications for one section, whoever has it at hand. */
export const renderSectionNotifications = (
  { centre, permission }: Pick<NotificationParts, 'centre' | 'permission'>,
  props: SectionNotificationsProps,
) => <LatePiece screen={latePieces.sectionNotifications} given={{ ...props, centre, permission }} />

/** The sheet for the size of the letters, which belongs to the articles and is opened from the profile as well. */
export const renderTextSize = (isOpen: boolean, onClose: () => void) => (
  <LatePiece screen={latePieces.textSize} given={{ isOpen, onClose }} />
)
