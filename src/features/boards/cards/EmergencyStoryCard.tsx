import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { useColumn } from '@/ui/layout/columns'
import { space } from '@/ui/theme'
import { cardMediaOf, fitInWideFrame, widePicture } from '../model/itemMedia'
import type { CardProps } from './CardProps'
import { CardFooter } from './parts/CardFooter'
import { CardPicture } from './parts/CardPicture'
import { Headline } from './parts/Headline'
import { storyHeadline } from './parts/headlineStyles'
import { StoryCard } from './StoryCard'

interface EmergencyStoryCardProps extends CardProps {
  isLarge?: boolean
}

/** A story below the lead of an emergency, on tablets: its headline says enough. */
export const EmergencyStoryCard = memo(function EmergencyStoryCard(props: EmergencyStoryCardProps) {
  const { article, width, onPress, isLarge } = props
  const { picture, isVideo } = cardMediaOf(article)
  return (
    <StoryCard article={article} onPress={onPress} style={styles.card}>
      <CardPicture
        article={article}
        width={width}
        // As a strip across a wide column it would lose heads and roofs.
        shape={isVideo ? undefined : { height: Math.max(isLarge ? 260 : 120, width / widePicture) }}
        fit={fitInWideFrame(picture)}
      />
      <Headline text={article.title} style={storyHeadline(useColumn(width))} />
      <CardFooter article={article} />
    </StoryCard>
  )
})

const styles = StyleSheet.create({ card: { gap: space.s } })
