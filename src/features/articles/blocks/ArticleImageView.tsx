import { useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import type { ArticleImage } from '@/features/news/model/Article'
import { notePress } from '@/platform/screenReader/pressedControl'
import type { Size } from '@/ui/layout/geometry'
import { Unheard } from '@/ui/layout/Unheard'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { pictureAddresses } from '@/ui/pictures/pictureSources'
import { useTranslated, useTranslatedLabel } from '@/ui/text/translation/useTranslated'
import { space, useScreen, useTheme } from '@/ui/theme'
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
  /** Width by height of a frame that it fills, whatever its own shape is. */
  frame?: number
}

/** A picture as wide as the text, with its caption. */
export function ArticleImageView({ image, isVertical, description, eager, frame }: ArticleImageViewProps) {
  const { width, height, isTablet } = useScreen()
  const { url = '', caption } = image
  const own = useImageShape(url, isVertical)
  const shape = frame ? { aspectRatio: frame, fit: 'cover' as const } : own
  return (
    // An upright picture must leave room for the text that belongs to it.
    <View style={[styles.figure, { maxWidth: height * 0.65 * shape.aspectRatio }]}>
      <PictureToEnlarge
        url={url}
        caption={caption}
        description={description}
        eager={eager}
        // Otherwise browsers take one as large as the screen, and when it is enlarged without a network another.
        width={eager && !isTablet ? width - 2 * space.xl : undefined}
        {...shape}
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
  aspectRatio: number
  fit: 'contain' | 'cover'
  eager?: boolean
  width?: number
  onShape?: (shape: number) => void
}

/** A tap shows it by itself. */
export function PictureToEnlarge({
  url = '',
  caption,
  description,
  aspectRatio,
  ...picture
}: PictureToEnlargeProps) {
  const [isOpen, setOpen] = useState(false)
  const [frame, setFrame] = useState<Size>()
  const words = (description || caption || '').trim()
  const label = useTranslatedLabel(words ? `Ampliar imagen: ${words}` : 'Ampliar imagen')
  // There is nothing to be seen closely in what stands for a missing one.
  if (pictureAddresses(url).length === 0)
    return <NetworkPicture {...picture} url={url} alt="" aspectRatio={aspectRatio} />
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
            style={{ aspectRatio }}
            onLayout={({ nativeEvent: { layout } }) =>
              setFrame({ width: layout.width, height: layout.height })
            }
          >
            <NetworkPicture
              {...picture}
              url={url}
              alt={words || 'Imagen del artículo'}
              style={StyleSheet.absoluteFill}
            />
          </View>
        </Unheard>
      </Pressable>
      <ImageViewerScreen
        isOpen={isOpen}
        url={url}
        frame={frame}
        description={caption?.trim() || words}
        onClose={() => setOpen(false)}
      />
    </>
  )
}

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
