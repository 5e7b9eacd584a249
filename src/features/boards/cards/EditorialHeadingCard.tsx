import { memo } from 'react'
import { HighlightCard } from '@/ui/cards/HighlightCard'
import { boardKindLabel } from '../model/itemTexts'
import type { CardProps } from './CardProps'
import { CardPressable } from './parts/CardPressable'

/** What the newspaper itself thinks, above its columnists. */
export const EditorialHeadingCard = memo(function EditorialHeadingCard({ article, onPress }: CardProps) {
  const label = boardKindLabel(article.opinionKind)
  return (
    <CardPressable article={article} onPress={onPress}>
      <HighlightCard
        leadIn={label && `${label}:`}
        text={article.title}
        body={article.epigraph || article.lead}
      />
    </CardPressable>
  )
})
