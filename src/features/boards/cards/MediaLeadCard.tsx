import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useColumn } from '@/ui/layout/columns'
import { space, useIsTablet } from '@/ui/theme'
import { leadMediaOf } from '../model/itemMedia'
import { subtitleOf } from '../model/itemTexts'
import type { CardProps } from './CardProps'
import { CardFooter } from './parts/CardFooter'
import { CardPicture } from './parts/CardPicture'
import { Headline } from './parts/Headline'
import { centered, storyHeadline } from './parts/headlineStyles'
import { Summary } from './parts/Summary'
import { StoryCard } from './StoryCard'

/** Across a whole tablet it would be a slit. */
const widestPicture = 560

/** A centred story, led by its video or the first picture of its gallery. */
export const MediaLeadCard = memo(function MediaLeadCard({ article, width, onPress }: CardProps) {
  const media = leadMediaOf(article)
  const pictureWidth = useIsTablet() ? Math.min(width, widestPicture) : width - 20
  return (
    // What else there is on the subject is heard where it stands.
    <StoryCard article={article} onPress={onPress} trailing={[]} style={styles.card}>
      <CardPicture
        article={article}
        media={media}
        width={pictureWidth}
        shape={media.isVideo ? undefined : { height: 240 }}
        style={{ width: pictureWidth }}
      />
      <View style={styles.words}>
        <Headline text={article.title} style={[storyHeadline(useColumn(width)), centered]} />
        <CardFooter article={article} isCentered />
        <Summary text={subtitleOf(article)} width={pictureWidth} lines={8} style={centered} />
      </View>
    </StoryCard>
  )
})

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: space.xxl },
  words: { gap: space.s, maxWidth: widestPicture, paddingHorizontal: space.s },
})
