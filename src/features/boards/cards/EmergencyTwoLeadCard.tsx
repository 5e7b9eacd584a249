import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useColumn } from '@/ui/layout/columns'
import { Fade } from '@/ui/layout/Fade'
import { AppText } from '@/ui/text/AppText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useIsLow } from '@/ui/theme'
import { emergencyMediaOf, fitInWideFrame, widePicture, widestLeadPicture } from '../model/itemMedia'
import { imageSemanticsLabel, pictureCredit, subtitleOf } from '../model/itemTexts'
import type { CardProps } from './CardProps'
import { CardFooter } from './parts/CardFooter'
import { CardPicture } from './parts/CardPicture'
import { CardPressable } from './parts/CardPressable'
import { Headline } from './parts/Headline'
import { centered, leadHeadline } from './parts/headlineStyles'
import { Summary } from './parts/Summary'

const widestWords = 760

/** The lead of the second emergency board: the headline first, then its picture or video. */
export const EmergencyTwoLeadCard = memo(function EmergencyTwoLeadCard({
  article,
  width,
  onPress,
}: CardProps) {
  const column = useColumn(width)
  const credit = pictureCredit(article)
  // "Foto: AFP" has a word to translate, a name alone has none.
  const signature = useTranslated(credit.includes(':') ? credit : '') || credit
  const caption = [useTranslated(imageSemanticsLabel(article)), signature].filter(Boolean).join(' ')
  const media = emergencyMediaOf(article)
  // Large letters would reach out of the picture, over the words above it.
  const isBelow = useGrowth() > 1.3 || media.isVideo
  // On its side a phone is no higher than the picture of a tablet.
  const pictureWidth = Math.min(width, useIsLow() ? 500 : widestLeadPicture)
  if (article.title.trim() === '') return null
  return (
    <CardPressable article={article} onPress={onPress} style={styles.card}>
      <View style={styles.words}>
        <Headline text={article.title} style={[leadHeadline(column), centered]} />
        <CardFooter article={article} isCentered />
        <Summary text={subtitleOf(article)} width={width} style={[styles.summary, centered]} />
      </View>
      {media.picture !== '' && (
        <View style={{ width: pictureWidth }}>
          {/* An upright one would be higher than the window of a tablet, and in a strip across it heads are cut off. */}
          <CardPicture
            article={article}
            media={media}
            width={pictureWidth}
            shape={
              media.isVideo
                ? { aspectRatio: widePicture }
                : { height: Math.max(280, pictureWidth / widePicture) }
            }
            fit={media.isVideo ? undefined : fitInWideFrame(media.picture)}
          />
          {caption !== '' && !isBelow && (
            <View style={styles.shade}>
              <Fade colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.745)']} style={StyleSheet.absoluteFill} />
              <AppText variant="caption" style={styles.onPicture}>
                {caption}
              </AppText>
            </View>
          )}
          {caption !== '' && isBelow && (
            <AppText variant="caption" style={styles.below}>
              {caption}
            </AppText>
          )}
        </View>
      )}
    </CardPressable>
  )
})

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: space.xl },
  words: { alignItems: 'center', gap: space.l, maxWidth: widestWords },
  summary: { fontSize: 15, lineHeight: 22 },
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 24,
    paddingHorizontal: 12,
    paddingBottom: 10,
  },
  onPicture: { color: '#FFFFFF' },
  below: { marginTop: space.s },
})
