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

/** A forum of the newspaper: who invites, what it is about, and its video. */
export const ForumCard = memo(function ForumCard({ article, width, onPress }: CardProps) {
  const { title, lead, epigraph, sponsor } = article
  const column = useColumn(width)
  const hasPicture = hasYouTubeVideo(article) || cardMediaOf(article).picture !== ''
  const isWide = hasPicture && holds(column, 'double')
  const pictureWidth = isWide ? Math.round(width * 0.6) : width
  const wordsWidth = isWide ? width - pictureWidth : width
  const picture = <CardPicture article={article} width={pictureWidth} />
  return (
    <View style={styles.frame}>
      {sponsor && <SponsorLine sponsor={sponsor} />}
      <View style={isWide ? styles.wide : styles.card}>
        {hasPicture && (
          <View style={{ width: pictureWidth }}>
            {hasYouTubeVideo(article) ? (
              // Another film of the same forum begins as the newsroom wants it, not with the sound of the one before.
              <LatePiece
                key={article.videoUrl}
                screen={forumVideo}
                given={{ article }}
                placeholder={picture}
              />
            ) : (
              picture
            )}
          </View>
        )}
        <CardPressable article={article} onPress={onPress} style={[styles.words, isWide && styles.beside]}>
          <Headline text={title} style={[storyHeadline(column), centered]} />
          <Summary text={lead === title ? '' : lead} width={wordsWidth} style={centered} />
          {epigraph !== lead && <Summary text={epigraph} width={wordsWidth} lines={8} style={centered} />}
        </CardPressable>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  frame: { alignItems: 'center', gap: space.l },
  card: { gap: space.l, alignSelf: 'stretch' },
  wide: { flexDirection: 'row-reverse', alignItems: 'center', gap: space.xxl, alignSelf: 'stretch' },
  words: { gap: space.s },
  beside: { flex: 1 },
})
