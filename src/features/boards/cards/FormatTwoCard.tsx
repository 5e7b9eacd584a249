import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { holds, useColumn } from '@/ui/layout/columns'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { space, useScreen } from '@/ui/theme'
import { cardMediaOf, fitInWideFrame } from '../model/itemMedia'
import { imageSemanticsLabel } from '../model/itemTexts'
import type { CardProps } from './CardProps'
import { CardFooter } from './parts/CardFooter'
import { Headline } from './parts/Headline'
import { listHeadline } from './parts/headlineStyles'
import { StoryCard } from './StoryCard'

/** A headline with a small picture at its side. */
export const FormatTwoCard = memo(function FormatTwoCard({ article, width, onPress }: CardProps) {
  const { picture } = cardMediaOf(article)
  const isBeside = holds(useColumn(width), 'quarter')
  const [pictureWidth, height] = useScreen().isLandscapeTablet ? [180, 110] : [140, 94]
  return (
    <StoryCard name="FormatTwo" article={article} onPress={onPress} style={styles.card}>
      <View style={isBeside ? styles.row : styles.stack}>
        <Headline text={article.title} style={[listHeadline, isBeside && styles.title]} />
        <NetworkPicture
          url={picture}
          alt={imageSemanticsLabel(article)}
          width={pictureWidth}
          fit={fitInWideFrame(picture)}
          style={{ width: pictureWidth, height }}
        />
      </View>
      <CardFooter article={article} isAtEnd />
    </StoryCard>
  )
})

const styles = StyleSheet.create({
  card: { gap: space.l },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: space.s },
  title: { flex: 1 },
  stack: { gap: space.s },
})
