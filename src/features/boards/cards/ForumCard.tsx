import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { LatePiece } from '@/ui/late/LatePiece'
import { LateScreen } from '@/ui/late/LateScreen'
import { holds, useColumn } from '@/ui/layout/columns'
import { space } from '@/ui/theme'
import { cardMediaOf, hasYouTubeVideo } from '../model/itemMedia'
import type { CardProps } from './CardProps'
import { CardPicture } from './parts/CardPicture'
import { CardPressable } from './parts/CardPressable'
import { Headline } from './parts/Headline'
import { centered, storyHeadline } from './parts/headlineStyles'
import { SponsorLine } from './parts/SponsorLine'
import { Summary } from './parts/Summary'

/** Comes with the player, which no other card of the front page needs. */
export const forumVideo = new LateScreen(async () => (await import('./ForumVideoCard')).ForumVideoCard)

const columnGap = space.xl

/** A forum of the newspaper: who invites, what it is about, and its video. */
export const ForumCard = memo(function ForumCard({ article, width, onPress }: CardProps) {
  const { title, lead, epigraph, sponsor } = article
  const hasPicture = hasYouTubeVideo(article) || cardMediaOf(article).picture !== ''
  const isWide = holds(useColumn(width), 'double') && hasPicture
  const wordsWidth = isWide ? Math.round((width - columnGap) / 3) : width
  const pictureWidth = isWide ? width - columnGap - wordsWidth : width
  const column = useColumn(wordsWidth)
  const picture = <CardPicture article={article} width={pictureWidth} />
  return (
    <View style={isWide ? styles.wide : styles.card}>
      <View style={[styles.words, { width: wordsWidth }]}>
        {sponsor && <SponsorLine sponsor={sponsor} isStacked />}
        <CardPressable article={article} onPress={onPress} style={styles.texts}>
          <Headline text={title} style={[storyHeadline(column), centered]} />
          <Summary text={lead === title ? '' : lead} width={wordsWidth} style={centered} />
          {epigraph !== lead && <Summary text={epigraph} width={wordsWidth} lines={8} style={centered} />}
        </CardPressable>
      </View>
      {hasPicture && (
        <View style={{ width: pictureWidth }}>
          {hasYouTubeVideo(article) ? (
            // Another film of the same forum begins as the newsroom wants it, not with the sound of the one before.
            <LatePiece key={article.videoUrl} screen={forumVideo} given={{ article }} placeholder={picture} />
          ) : (
            picture
          )}
        </View>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  card: { gap: 26, paddingTop: space.s },
  wide: { flexDirection: 'row', alignItems: 'center', gap: columnGap, paddingTop: space.s },
  words: { gap: space.l },
  texts: { gap: 10 },
})
