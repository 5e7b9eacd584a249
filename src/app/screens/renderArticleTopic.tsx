import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { LateScreenView } from './LateScreen'
import { lateScreens } from './lateScreens'

/** Invites to follow the topic of an article. */
export const renderArticleTopic = ({ id, url }: ArticleDetail) => (
  <LateScreenView key={id} screen={lateScreens.articleTopic} given={{ url }} />
)
