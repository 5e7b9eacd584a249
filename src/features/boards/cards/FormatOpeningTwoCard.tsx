import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { useColumn } from '@/ui/layout/columns'
import { space } from '@/ui/theme'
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
  return (
    <StoryCard article={article} onPress={onPress} style={styles.card}>
      <Kicker article={article} />
      <Headline text={article.title} style={leadHeadline(useColumn(width), useBoards().prioritisesText())} />
      <CardFooter article={article} />
      <Summary text={subtitleOf(article)} width={width} style={styles.summary} />
    </StoryCard>
  )
})

const styles = StyleSheet.create({
  card: { gap: space.s },
  summary: { maxWidth: 620 },
})
