import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { holds, useColumn } from '@/ui/layout/columns'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { space } from '@/ui/theme'
import { cardMediaOf, fitInWideFrame } from '../model/itemMedia'
import { imageSemanticsLabel } from '../model/itemTexts'
import type { CardProps } from './CardProps'
import { CardFooter } from './parts/CardFooter'
import { Headline } from './parts/Headline'
import { storyHeadline } from './parts/headlineStyles'
import { StoryCard } from './StoryCard'

/** A headline with a small picture at its side. */
export const FormatTwoCard = memo(function FormatTwoCard({ article, width, onPress }: CardProps) {
  const { picture } = cardMediaOf(article)
  const column = useColumn(width)
  const isBeside = holds(column, 'quarter')
  const [pictureWidth, height] = holds(column, 'wide') ? [180, 110] : [140, 94]
  const wordsColumn = useColumn(isBeside ? width - pictureWidth - space.l : width)
  return (
    <StoryCard
      name="FormatTwo"
      article={article}
      onPress={onPress}
      style={isBeside ? styles.row : styles.stack}
    >
      <View style={isBeside ? styles.words : styles.above}>
        <Headline text={article.title} style={storyHeadline(wordsColumn)} />
        <CardFooter article={article} />
      </View>
      <NetworkPicture
        url={picture}
        alt={imageSemanticsLabel(article)}
        width={pictureWidth}
        fit={fitInWideFrame(picture)}
        style={{ width: pictureWidth, height }}
      />
    </StoryCard>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: space.l },
  words: { flex: 1, gap: space.s },
  stack: { gap: space.m },
  above: { gap: space.s },
})
