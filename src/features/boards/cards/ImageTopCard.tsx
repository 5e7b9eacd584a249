import { memo } from 'react'
import type { CardProps } from './CardProps'
import { PictureCard } from './PictureCard'

/** Opens a section: it may say more than the stories below it. */
export const ImageTopCard = memo(function ImageTopCard(props: CardProps) {
  return <PictureCard {...props} summaryLines={8} />
})
