import { useState } from 'react'
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import type { ArticleImage } from '@/features/news/model/Article'
import { notePress } from '@/platform/screenReader/pressedControl'
import { Unheard } from '@/ui/layout/Unheard'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { useTranslated, useTranslatedLabel } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'
import { ImageViewerScreen } from '../viewer/ImageViewerScreen'
import { useArticleText } from './articleType'
import { Column } from './Column'
import { useImageShape } from './imageBox'
import { WideFrame } from './WideFrame'

interface ArticleImageViewProps {
  image: ArticleImage
  isVertical?: boolean
  /** What the picture shows, when the newsroom described it. */
  description?: string
  eager?: boolean
}

/** A picture as wide as the phone, with its caption in the column of the text. A tap shows it by itself. */
export function ArticleImageView({ image, isVertical, description, eager }: ArticleImageViewProps) {
  const [isOpen, setOpen] = useState(false)
  const { height } = useWindowDimensions()
  const url = image.url ?? ''
  const caption = image.caption?.trim() ?? ''
  const { aspectRatio, fit, onShape } = useImageShape(url, isVertical)
  const picture = (
    <Pressable
      role="button"
      accessibilityLabel={useTranslatedLabel(
        ['Ampliar imagen', description || caption].filter(Boolean).join(': '),
      )}
      onPress={(event) => {
        notePress(event)
        setOpen(true)
      }}
    >
      <Unheard>
        <NetworkPicture
          url={url}
          alt={description || caption || 'Imagen del artículo'}
          aspectRatio={aspectRatio}
          fit={fit}
          eager={eager}
          onShape={onShape}
        />
      </Unheard>
    </Pressable>
  )
  return (
    <WideFrame>
      {/* An upright picture must leave room for the text that belongs to it. */}
      <View style={[styles.figure, { maxWidth: height * 0.65 * aspectRatio }]}>
        {picture}
        <Caption caption={caption} credit={image.credit} />
      </View>
      {isOpen && (
        <ImageViewerScreen url={url} description={description || caption} onClose={() => setOpen(false)} />
      )}
    </WideFrame>
  )
}

export function Caption({ caption: original, credit }: { caption: string; credit?: string }) {
  const caption = useTranslated(original)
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
