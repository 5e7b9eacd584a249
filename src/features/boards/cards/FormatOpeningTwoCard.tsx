import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { holds, useColumn } from '@/ui/layout/columns'
import { space, useScreen } from '@/ui/theme'
import { useBoards } from '../BoardsScope'
import { subtitleOf } from '../model/itemTexts'
import type { CardProps } from './CardProps'
import { CardFooter } from './parts/CardFooter'
import { Headline } from './parts/Headline'
import { leadHeadline } from './parts/headlineStyles'
import { Kicker } from './parts/Kicker'
import { Summary } from './parts/Summary'
import { StoryCard } from './StoryCard'

/** The lead story. It needs no picture: its headline is the largest thing on the page. */
export const FormatOpeningTwoCard = memo(function FormatOpeningTwoCard({
  article,
  width,
  onPress,
}: CardProps) {
  const column = useColumn(width)
  const { isTablet, isLow } = useScreen()
  // Upright tablets have pictures beside it, too, though its column is no wider than a phone.
  const setting = isTablet && !isLow && holds(column, 'slim') ? 'wide' : column
  return (
    <StoryCard article={article} onPress={onPress} style={styles.card}>
      <Kicker article={article} />
      <Headline text={article.title} style={leadHeadline(setting, useBoards().prioritisesText())} />
      <CardFooter article={article} />
      <Summary text={subtitleOf(article)} width={width} style={styles.summary} />
    </StoryCard>
  )
})

const styles = StyleSheet.create({
  card: { gap: space.s },
  summary: { maxWidth: 620 },
})
