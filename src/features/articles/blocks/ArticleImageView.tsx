import { useState } from 'react'
import { Pressable, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native'
import type { ArticleImage } from '@/features/news/model/Article'
import { notePress } from '@/platform/screenReader/pressedControl'
import type { Size } from '@/ui/layout/geometry'
import { Unheard } from '@/ui/layout/Unheard'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { pictureAddresses } from '@/ui/pictures/pictureSources'
import { useTranslated, useTranslatedLabel } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'
import { ImageViewerScreen } from '../viewer/ImageViewerScreen'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'
import { Column } from './Column'
import { useImageShape } from './imageBox'

export function ImageBlockView({ type, data }: BlockViewProps<'image' | 'verticalImage'>) {
  return <ArticleImageView image={data} isVertical={type === 'verticalImage'} />
}

interface ArticleImageViewProps {
  image: ArticleImage
  isVertical?: boolean
  /** What the picture shows, when the newsroom described it. */
  description?: string
  eager?: boolean
  /** Of a frame that it fills, whatever its own shape is. */
  frameHeight?: number
}

/** A picture as wide as the text, with its caption. */
export function ArticleImageView({ image, isVertical, frameHeight, ...props }: ArticleImageViewProps) {
  const { height } = useWindowDimensions()
  const { url = '', caption } = image
  const { aspectRatio, ...picture } = useImageShape(url, isVertical)
  return (
    // An upright picture must leave room for the text that belongs to it.
    <View style={[styles.figure, { maxWidth: height * 0.65 * aspectRatio }]}>
      <PictureToEnlarge
        {...props}
        {...picture}
        url={url}
        caption={caption}
        {...(frameHeight ? { frame: { height: frameHeight }, fit: 'cover' } : { frame: { aspectRatio } })}
      />
      <Caption {...image} />
    </View>
  )
}

interface PictureToEnlargeProps {
  url?: string
  caption?: string
  /** For those who can't see it; left out, the caption tells. */
  description?: string
  frame: Pick<ViewStyle, 'aspectRatio' | 'height'>
  fit: 'contain' | 'cover'
  eager?: boolean
  onShape?: (shape: number) => void
}

/** A tap shows it by itself. */
export function PictureToEnlarge({
  url = '',
  caption,
  description,
  frame,
  ...picture
}: PictureToEnlargeProps) {
  const [isOpen, setOpen] = useState(false)
  const [size, setSize] = useState<Size>()
  // The first picture is asked for before anybody knows its frame. Enlarged it is the same one.
  const width = picture.eager ? 'screen' : undefined
  const words = (description || caption || '').trim()
  const label = useTranslatedLabel(words ? `Ampliar imagen: ${words}` : 'Ampliar imagen')
  // There is nothing to be seen closely in what stands for a missing one.
  if (pictureAddresses(url).length === 0)
    return <NetworkPicture {...picture} url={url} alt="" style={frame} />
  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel={label}
        onPress={(event) => {
          notePress(event)
          setOpen(true)
        }}
      >
        <Unheard>
          {/* Without a shape of its own the picture comes whole, whatever its frame cuts off. */}
          <View
            style={frame}
            onLayout={({ nativeEvent: { layout } }) =>
              setSize({ width: layout.width, height: layout.height })
            }
          >
            <NetworkPicture
              {...picture}
              url={url}
              width={width}
              alt={words || 'Imagen del artículo'}
              style={StyleSheet.absoluteFill}
            />
          </View>
        </Unheard>
      </Pressable>
      <ImageViewerScreen
        isOpen={isOpen}
        url={url}
        frame={size}
        width={width}
        description={caption?.trim() || words}
        onClose={() => setOpen(false)}
      />
    </>
  )
}

/** Never cut short: whose picture it is comes last. */
export function Caption({ caption: original, credit }: Pick<ArticleImage, 'caption' | 'credit'>) {
  const caption = useTranslated(original?.trim() ?? '')
  const { roles } = useTheme()
  const style = useArticleText('caption')
  const author = useTranslated(credit?.trim() && `Foto: ${credit.trim()}`)
  if (!caption && !author) return null
  return (
    <Column style={styles.caption}>
      <Text style={[style, { color: roles.textSecondary }]}>
        {caption}
        {author ? <Text style={{ color: roles.textTertiary }}>{`${caption && ' '}${author}`}</Text> : null}
      </Text>
    </Column>
  )
}

const styles = StyleSheet.create({
  figure: { width: '100%', alignSelf: 'center' },
  caption: { marginTop: space.s },
})
