import type { Article } from '@/features/news/model/Article'
import { LatePiece } from './LatePiece'
import { lateScreens } from './lateScreens'

/** Comes with the player, which no other card of the front page needs. */
export const renderForumVideo = (article: Article) => (
  <LatePiece screen={lateScreens.forumVideo} given={{ article }} />
)
