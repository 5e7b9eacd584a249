import { memo } from 'react'
import { summaryOf } from '../model/itemTexts'
import type { CardProps } from './CardProps'
import { portraitOf } from './ColumnistCard'
import { SpeakerRow } from './parts/SpeakerRow'
import { Summary } from './parts/Summary'

/** An editorial or a reader's letter in the opinion section. */
export const EditorialCard = memo(function EditorialCard({ article, width, onPress }: CardProps) {
  return (
    <SpeakerRow
      article={article}
      width={width}
      portrait={article.image || portraitOf(article)}
      onPress={onPress}
      source="home_editorial"
    >
      <Summary text={summaryOf(article) || article.title} width={width} />
    </SpeakerRow>
  )
})
