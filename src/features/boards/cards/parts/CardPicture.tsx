import { useContext } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { Icon } from '@/ui/icons/Icon'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText } from '@/ui/text/AppText'
import { radius, space } from '@/ui/theme'
import { BoardPlace } from '../../BoardPlace'
import {
  type CardMedia,
  cardMediaOf,
  type PictureShape,
  pictureShape,
  widePicture,
} from '../../model/itemMedia'
import { imageSemanticsLabel } from '../../model/itemTexts'
import { videoDurationText } from '../../model/videoTexts'

interface CardPictureProps {
  article: Article
  /** Left out, it is what every card shows of the article. */
  media?: CardMedia
  /** How wide the picture is drawn. */
  width: number
  /** Left out, the picture's own proportions decide. */
  shape?: PictureShape
  fit?: 'cover' | 'contain'
  style?: StyleProp<ViewStyle>
}

/** The picture of a card, or the still of its video with a sign in the corner. A story without one does without. */
export function CardPicture(props: CardPictureProps) {
  const { article, media = cardMediaOf(article), width, shape, fit, style } = props
  const room = shape ?? (media.isVideo ? { aspectRatio: widePicture } : pictureShape(media.picture, width))
  const { isOnTop } = useContext(BoardPlace)
  const duration = videoDurationText(article.durationSeconds)
  if (media.picture === '') return null
  return (
    <View style={style}>
      <NetworkPicture
        url={media.picture}
        alt={imageSemanticsLabel(article)}
        width={width}
        fit={fit}
        eager={isOnTop}
        style={[styles.picture, room]}
      />
      {media.isVideo && (
        <View style={styles.sign}>
          <Icon name="play" size={12} color="#FFFFFF" filled />
          {duration !== '' && (
            <AppText variant="caption" style={styles.duration}>
              {duration}
            </AppText>
          )}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%' },
  sign: {
    position: 'absolute',
    left: space.s,
    bottom: space.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.s,
    paddingVertical: 3,
    borderRadius: radius.s,
    backgroundColor: 'rgba(0, 0, 0, 0.72)',
  },
  duration: { color: '#FFFFFF', fontVariant: ['tabular-nums'] },
})
