import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { useColumn } from '@/ui/layout/columns'
import { space } from '@/ui/theme'
import { boardKindLabel } from '../model/itemTexts'
import type { CardProps } from './CardProps'
import { CardPressable } from './parts/CardPressable'
import { Headline } from './parts/Headline'
import { storyHeadline } from './parts/headlineStyles'
import { Summary } from './parts/Summary'

/** What the newspaper itself thinks, above its columnists. */
export const EditorialHeadingCard = memo(function EditorialHeadingCard({
  article,
  width,
  onPress,
}: CardProps) {
  const label = boardKindLabel(article.opinionKind)
  return (
    <CardPressable article={article} onPress={onPress} style={styles.card}>
      <Headline text={article.title} mark={label && `${label}:`} style={storyHeadline(useColumn(width))} />
      <Summary text={article.epigraph || article.lead} width={width} style={styles.summary} />
    </CardPressable>
  )
})

const styles = StyleSheet.create({
  card: { gap: space.s },
  summary: { fontSize: 15, lineHeight: 22, maxWidth: 620 },
})
