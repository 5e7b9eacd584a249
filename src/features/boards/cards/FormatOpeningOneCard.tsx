import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { holds, useColumn } from '@/ui/layout/columns'
import { Fade } from '@/ui/layout/Fade'
import { space, useTheme } from '@/ui/theme'
import { useBoards } from '../BoardsScope'
import { cardMediaOf, fitInWideFrame } from '../model/itemMedia'
import type { CardProps } from './CardProps'
import { CardFooter } from './parts/CardFooter'
import { CardPicture } from './parts/CardPicture'
import { Headline } from './parts/Headline'
import { centered, leadHeadline } from './parts/headlineStyles'
import { StoryCard } from './StoryCard'

/** A lead story whose picture melts into its headline. */
export const FormatOpeningOneCard = memo(function FormatOpeningOneCard({
  article,
  width,
  onPress,
}: CardProps) {
  const { roles } = useTheme()
  const column = useColumn(width)
  return (
    // What else there is on the subject is heard where it stands.
    <StoryCard name="FormatOpeningOne" article={article} onPress={onPress} trailing={[]}>
      <CardPicture
        article={article}
        width={width}
        shape={{ height: holds(column, 'page') ? 300 : 220 }}
        fit={fitInWideFrame(cardMediaOf(article).picture)}
      />
      <Fade colors={[`${roles.background}00`, roles.background]} style={styles.fade} />
      <View style={styles.words}>
        <Headline
          text={article.title}
          style={[leadHeadline(column, useBoards().prioritisesText()), centered]}
        />
        <CardFooter article={article} isCentered />
      </View>
    </StoryCard>
  )
})

const styles = StyleSheet.create({
  fade: { height: 110, marginTop: -110 },
  words: { gap: space.m, paddingHorizontal: space.l },
})
