import type { Article } from '@/features/news/model/Article'
import { LateScreenView } from './LateScreen'
import { lateScreens } from './lateScreens'

/** Comes with the player, which no other card of the front page needs. */
export const renderForumVideo = (article: Article) => (
  <LateScreenView screen={lateScreens.forumVideo} given={{ article }} />
)
