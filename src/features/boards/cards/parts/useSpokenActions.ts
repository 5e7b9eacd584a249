import type { Article } from '@/features/news/model/Article'
import type { BoardSaving } from '../../BoardsScope'
import type { CardAction } from './cardAction'

/** In browsers the buttons on a card are stops of their own. */
export function useSpokenActions(_article: Article, _action?: CardAction, _saving?: BoardSaving) {
  return {}
}
