import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { BottomShade } from '@/ui/pictures/BottomShade'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space } from '@/ui/theme'
import { cardMediaOf, hasYouTubeVideo } from '../model/itemMedia'
import { imageSemanticsLabel } from '../model/itemTexts'
import { videoCategoryLabel, videoDateText, videoDurationText } from '../model/videoTexts'
import type { CardProps } from './CardProps'
import { CardPressable, type CardPressableProps } from './parts/CardPressable'

const playSize = 52

/** A video in a strip: its still, what it is about, how long it is. */
export const VideoThumbnailCard = memo(function VideoThumbnailCard({
  article,
  width,
  height,
  onPress,
  tabIndex,
}: CardProps & Pick<CardPressableProps, 'tabIndex'> & { height: number }) {
  const details = [videoDurationText(article.durationSeconds), useTranslated(videoDateText(article))].filter(
    Boolean,
  )
  const isFilm = hasYouTubeVideo(article)
  // YouTube's still has bars above and below: any picture of the editors' is better.
  const { picture } = cardMediaOf({ ...article, image: article.image || article.sourceImage })
  return (
    <CardPressable
      article={article}
      onPress={onPress}
      hint={isFilm ? 'Doble toque para reproducir el video' : undefined}
      tabIndex={tabIndex}
      style={[styles.card, { width, height }]}
    >
      <NetworkPicture
        url={picture}
        alt={imageSemanticsLabel(article)}
        width={width}
        style={StyleSheet.absoluteFill}
      />
      <BottomShade />
      {isFilm && (
        <View style={[styles.upToPlay, { height: (height + playSize) / 2 }]}>
          <View style={styles.play}>
            <Icon name="play" size={26} color="#FFFFFF" filled />
          </View>
        </View>
      )}
      <View style={styles.words}>
        <AppTranslatableText variant="kicker" numberOfLines={1} style={styles.category}>
          {videoCategoryLabel(article)}
        </AppTranslatableText>
        <AppTranslatableText numberOfLines={4} style={styles.title}>
          {article.title}
        </AppTranslatableText>
        {details.length > 0 && (
          <View style={styles.row}>
            <Icon name="play" size={14} color="#FFFFFF" filled />
            <AppText variant="caption" style={styles.details}>
              {details.join('  |  ')}
            </AppText>
          </View>
        )}
      </View>
    </CardPressable>
  )
})

const styles = StyleSheet.create({
  card: {
    borderRadius: radius.m,
    overflow: 'hidden',
    backgroundColor: '#222222',
  },
  /** In the middle of the card, or above a title that reaches so high. */
  upToPlay: { flexShrink: 1, alignItems: 'center', justifyContent: 'flex-end' },
  play: {
    width: playSize,
    height: playSize,
    borderRadius: radius.pill,
    borderWidth: 2,
    borderColor: 'rgba(255, 255, 255, 0.7)',
    backgroundColor: 'rgba(0, 0, 0, 0.38)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  words: { marginTop: 'auto', padding: space.m, gap: 10, alignItems: 'flex-start' },
  category: {
    color: '#FFFFFF',
    borderWidth: 1,
    borderColor: '#FFFFFF',
    borderRadius: radius.pill,
    paddingHorizontal: 12,
    paddingVertical: 6,
  },
  title: { ...font('IBMPlexSans', 600), color: '#FFFFFF', fontSize: 13, lineHeight: 15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  details: { color: 'rgba(255, 255, 255, 0.85)', fontVariant: ['tabular-nums'] },
})
