import type { Article } from '@/features/news/model/Article'
import type { PlacedCard } from '../arrangement/PlacedCard'

export interface CardProps extends Omit<PlacedCard, 'format'> {
  /** The room that the card has, known before it is drawn: type and pictures follow it. */
  width: number
  onPress: (article: Article) => void
}
