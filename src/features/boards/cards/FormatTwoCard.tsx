import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { space } from '@/ui/theme'
import { cardMediaOf, fitInWideFrame } from '../model/itemMedia'
import { imageSemanticsLabel } from '../model/itemTexts'
import { CardFooter } from './CardFooter'
import type { CardProps } from './CardProps'
import { Headline } from './Headline'
import { storyHeadline } from './headlineStyles'
import { StoryCard } from './StoryCard'

/** A headline with a small picture at its side. */
export const FormatTwoCard = memo(function FormatTwoCard({ article, width, onPress }: CardProps) {
  const { picture } = cardMediaOf(article)
  const isLarge = width >= 420
  return (
    <StoryCard article={article} onPress={onPress} style={styles.row}>
      <View style={styles.words}>
        <Headline text={article.title} style={storyHeadline(isLarge ? 300 : 250)} />
        <CardFooter article={article} />
      </View>
      <NetworkPicture
        url={picture}
        alt={imageSemanticsLabel(article)}
        width={isLarge ? 180 : 140}
        fit={fitInWideFrame(picture)}
        style={isLarge ? styles.largePicture : styles.picture}
      />
    </StoryCard>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: space.l },
  words: { flex: 1, gap: space.s },
  picture: { width: 140, height: 94 },
  largePicture: { width: 180, height: 110 },
})
