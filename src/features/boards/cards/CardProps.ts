import type { Article } from '@/features/news/model/Article'

export interface CardProps {
  article: Article
  /** The room that the card has, known before it is drawn: type and pictures follow it. */
  width: number
  onPress: (article: Article) => void
  /** The right half of a pair. */
  partner?: Article
  /** The rank in a numbered list. */
  number?: number
  /** Without related links, and never as a large card. */
  isPlain?: boolean
}
