import { memo } from 'react'
import { StyleSheet, Text } from 'react-native'
import { AppText } from '@/ui/text/AppText'
import { space, useTheme } from '@/ui/theme'
import { boardKindLabel } from '../model/itemTexts'
import { CardPressable } from './CardPressable'
import type { CardProps } from './CardProps'
import { storyHeadline } from './headlineStyles'

/** What the newspaper itself thinks, above its columnists. */
export const EditorialHeadingCard = memo(function EditorialHeadingCard({
  article,
  width,
  onPress,
}: CardProps) {
  const { roles } = useTheme()
  const label = boardKindLabel(article.opinionKind)
  return (
    <CardPressable article={article} onPress={onPress} style={styles.card}>
      <Text style={[{ color: roles.text }, storyHeadline(width)]}>
        {label !== '' && <Text style={{ color: roles.accent }}>{`${label}: `}</Text>}
        {article.title.trim()}
      </Text>
      <AppText variant="summary" style={styles.summary}>
        {article.epigraph || article.lead}
      </AppText>
    </CardPressable>
  )
})

const styles = StyleSheet.create({
  card: { gap: space.s },
  summary: { maxWidth: 620 },
})
