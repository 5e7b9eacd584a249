import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { holds, useColumn } from '@/ui/layout/columns'
import { space } from '@/ui/theme'
import { subtitleOf, summaryOf } from '../../model/itemTexts'
import { CardFooter } from './CardFooter'
import { Headline } from './Headline'
import { storyHeadline } from './headlineStyles'
import { Kicker } from './Kicker'
import { Summary } from './Summary'

interface StoryWordsProps {
  article: Article
  width: number
  /** Has a subtitle, and room for all of it. */
  isLead?: boolean
  /** Half of a pair says who wrote it at its end. */
  isHalf?: boolean
}

/** Headline, byline and summary of a story, in the size that suits its column. */
export function StoryWords({ article, width, isLead, isHalf }: StoryWordsProps) {
  const column = useColumn(width)
  const byline = (
    // The lead story of a section has more to say below it, and keeps it close.
    <View style={!isLead && styles.byline}>
      <CardFooter article={article} />
    </View>
  )
  return (
    <View style={styles.words}>
      {holds(column, 'slim') && <Kicker article={article} />}
      <Headline text={article.title} style={storyHeadline(column)} />
      {!isHalf && byline}
      <Summary
        text={isLead ? subtitleOf(article) : summaryOf(article)}
        width={width}
        lines={isLead ? 8 : undefined}
      />
      {isHalf && byline}
    </View>
  )
}

const styles = StyleSheet.create({ words: { gap: space.s }, byline: { marginTop: 5 } })
