import { memo } from 'react'
import type { CardProps } from './CardProps'
import { PictureCard } from './PictureCard'

/** The ordinary story. */
export const FormatOneCard = memo(function FormatOneCard(props: CardProps) {
  return <PictureCard name="FormatOne" {...props} />
})
