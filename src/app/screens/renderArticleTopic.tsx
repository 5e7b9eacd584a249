import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { LatePiece } from './LatePiece'
import { lateScreens } from './lateScreens'

/** Invites to follow the topic of an article. */
export const renderArticleTopic = ({ id, url }: ArticleDetail) => (
  <LatePiece key={id} screen={lateScreens.articleTopic} given={{ url }} />
)
