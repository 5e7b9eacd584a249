import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useColumn } from '@/ui/layout/columns'
import { Fade } from '@/ui/layout/Fade'
import { space, useIsLow, useTheme } from '@/ui/theme'
import { cardMediaOf, fitInWideFrame } from '../model/itemMedia'
import type { CardProps } from './CardProps'
import { CardFooter } from './parts/CardFooter'
import { CardPicture } from './parts/CardPicture'
import { Headline } from './parts/Headline'
import { centered, storyHeadline } from './parts/headlineStyles'
import { StoryCard } from './StoryCard'

/** A lead story whose picture melts into its headline. */
export const FormatOpeningOneCard = memo(function FormatOpeningOneCard({
  article,
  width,
  onPress,
}: CardProps) {
  const { roles } = useTheme()
  // Less of it would cut off heads, also across an upright tablet.
  const height = useIsLow() ? 220 : 300
  const fade = height * 0.6
  return (
    // What else there is on the subject is heard where it stands.
    <StoryCard name="FormatOpeningOne" article={article} onPress={onPress} trailing={[]}>
      <CardPicture
        article={article}
        width={width}
        shape={{ height }}
        fit={fitInWideFrame(cardMediaOf(article).picture)}
      />
      <Fade colors={[`${roles.background}00`, roles.background]} style={{ height: fade, marginTop: -fade }} />
      <View style={styles.words}>
        <Headline text={article.title} style={[storyHeadline(useColumn(width)), centered, styles.title]} />
        <CardFooter article={article} />
      </View>
    </StoryCard>
  )
})

const styles = StyleSheet.create({
  words: { gap: space.xl, paddingVertical: space.xl },
  title: { maxWidth: 560, alignSelf: 'center' },
})
