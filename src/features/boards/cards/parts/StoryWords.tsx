import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { holds, useColumn } from '@/ui/layout/columns'
import { space } from '@/ui/theme'
import { summaryOf } from '../../model/itemTexts'
import { CardFooter } from './CardFooter'
import { Headline } from './Headline'
import { storyHeadline } from './headlineStyles'
import { Kicker } from './Kicker'
import { Summary } from './Summary'

interface StoryWordsProps {
  article: Article
  width: number
  summaryLines?: number
}

/** Headline, byline and summary of a story, in the size that suits its column. */
export function StoryWords({ article, width, summaryLines }: StoryWordsProps) {
  const column = useColumn(width)
  return (
    <View style={styles.words}>
      {holds(column, 'slim') && <Kicker article={article} />}
      <Headline text={article.title} style={storyHeadline(column)} />
      <Summary text={summaryOf(article)} width={width} lines={summaryLines} />
      <CardFooter article={article} />
    </View>
  )
}

const styles = StyleSheet.create({ words: { gap: space.s } })
