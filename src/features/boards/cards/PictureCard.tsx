import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { holds, useColumn } from '@/ui/layout/columns'
import { space } from '@/ui/theme'
import { cardMediaOf } from '../model/itemMedia'
import type { CardProps } from './CardProps'
import { CardPicture } from './parts/CardPicture'
import { StoryWords } from './parts/StoryWords'
import type { CardName } from './parts/tapCard'
import { StoryCard } from './StoryCard'

interface PictureCardProps extends CardProps {
  name?: CardName
  isLead?: boolean
}

/** The ordinary story. */
export const FormatOneCard = memo(function FormatOneCard(props: CardProps) {
  return <PictureCard name="FormatOne" {...props} />
})

/** Opens a section: it may say more than the stories below it, and never in smaller letters, not even on tablets. */
export const ImageTopCard = memo(function ImageTopCard(props: CardProps) {
  return <PictureCard {...props} isLead />
})

function PictureCard({ name, article, width, onPress, isLead }: PictureCardProps) {
  // Over the words it would fill the screen.
  const isWide = holds(useColumn(width), 'double') && cardMediaOf(article).picture !== ''
  const pictureWidth = isWide ? Math.round(width * 0.56) : width
  return (
    <StoryCard name={name} article={article} onPress={onPress} style={isWide ? styles.wide : styles.card}>
      <CardPicture article={article} width={pictureWidth} style={isWide && { width: pictureWidth }} />
      <View style={isWide && styles.words}>
        <StoryWords
          article={article}
          width={isWide ? width - pictureWidth - space.xxl : width}
          isLead={isLead}
        />
      </View>
    </StoryCard>
  )
}

const styles = StyleSheet.create({
  card: { gap: space.xl },
  wide: { flexDirection: 'row', gap: space.xxl },
  words: { flex: 1 },
})
