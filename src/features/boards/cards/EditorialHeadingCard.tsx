import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { space } from '@/ui/theme'
import { boardKindLabel } from '../model/itemTexts'
import { CardPressable } from './CardPressable'
import type { CardProps } from './CardProps'
import { Headline } from './Headline'
import { storyHeadline } from './headlineStyles'
import { Summary } from './Summary'

/** What the newspaper itself thinks, above its columnists. */
export const EditorialHeadingCard = memo(function EditorialHeadingCard({
  article,
  width,
  onPress,
}: CardProps) {
  const label = boardKindLabel(article.opinionKind)
  return (
    <CardPressable article={article} onPress={onPress} style={styles.card}>
      <Headline text={article.title} mark={label && `${label}:`} style={storyHeadline(width)} />
      <Summary text={article.epigraph || article.lead} width={width} style={styles.summary} />
    </CardPressable>
  )
})

const styles = StyleSheet.create({
  card: { gap: space.s },
  summary: { fontSize: 15, lineHeight: 22, maxWidth: 620 },
})
