import type { Article } from '@/features/news/model/Article'
import type { Board } from '../model/Board'

/** For boards that are drawn as a whole instead of card by card. */
export interface BoardViewProps {
  board: Board
  /** The room between the margins of the page. */
  width: number
  /** The margin itself, for lists that run to the edge of the screen. */
  margin: number
  onPress: (article: Article) => void
}
