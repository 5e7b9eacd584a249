import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { space } from '@/ui/theme'
import { leadMediaOf } from '../model/itemMedia'
import { imageSemanticsLabel } from '../model/itemTexts'
import { CardFooter } from './CardFooter'
import { CardPicture } from './CardPicture'
import { CardPressable } from './CardPressable'
import type { CardProps } from './CardProps'
import { Headline } from './Headline'
import { centered, storyHeadline } from './headlineStyles'
import { RelatedLinks } from './RelatedLinks'
import { Summary } from './Summary'

const widestPicture = 560

/** A centred story, led by its video or the first picture of its gallery. */
export const MediaLeadCard = memo(function MediaLeadCard({ article, width, onPress }: CardProps) {
  const media = leadMediaOf(article)
  const pictureWidth = Math.min(width, widestPicture)
  return (
    <View style={styles.frame}>
      <CardPressable article={article} onPress={onPress} style={styles.card}>
        <CardPicture
          media={media}
          alt={imageSemanticsLabel(article)}
          width={pictureWidth}
          durationSeconds={article.durationSeconds}
          style={{ width: pictureWidth }}
        />
        <View style={styles.words}>
          <Headline text={article.title} style={[storyHeadline(width), centered]} />
          <CardFooter article={article} isCentered />
          <Summary article={article} numberOfLines={8} isCentered />
        </View>
      </CardPressable>
      <RelatedLinks links={article.relatedLinks} />
    </View>
  )
})

const styles = StyleSheet.create({
  frame: { alignItems: 'center' },
  card: { alignItems: 'center', gap: space.l },
  words: { gap: space.s, maxWidth: widestPicture, paddingHorizontal: space.s },
})
