import { memo } from 'react'
import type { CardProps } from './CardProps'
import { PictureCard } from './PictureCard'

/** For stories that live from their picture. */
export const TallImageTopCard = memo(function TallImageTopCard(props: CardProps) {
  return <PictureCard {...props} pictureHeight={300} summaryLines={8} />
})
