import { useState } from 'react'
import { Pressable, View } from 'react-native'
import { Unheard } from '@/ui/layout/Unheard'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { ImageViewerScreen } from '../viewer/ImageViewerScreen'
import { Caption } from './ArticleImageView'
import type { BlockViewProps } from './BlockView'
import { imageShapeOf } from './imageBox'
import { PagedCarousel } from './PagedCarousel'
import { WideFrame } from './WideFrame'

/** Pictures to leaf through. All stand in the frame of the first, so that the text below stays where it is. */
export function CarouselBlockView({ data: { images } }: BlockViewProps<'carousel'>) {
  const [page, setPage] = useState(0)
  const [isOpen, setOpen] = useState(false)
  const shown = images[page]
  const enlarge = useTranslated('Ampliar imagen')
  if (!shown) return null
  const { aspectRatio } = imageShapeOf(images[0]?.url ?? '')
  const carousel = (
    <PagedCarousel
      label="Galería de imágenes"
      count={images.length}
      page={page}
      onPage={setPage}
      aspectRatio={aspectRatio}
      renderPage={(index) => (
        <Pressable
          role="button"
          accessibilityLabel={[enlarge, images[index]?.caption?.trim()].filter(Boolean).join(': ')}
          onPress={() => setOpen(true)}
        >
          <Unheard>
            <NetworkPicture
              url={images[index]?.url}
              alt={images[index]?.caption?.trim() || 'Imagen del artículo'}
              aspectRatio={aspectRatio}
              fit="contain"
            />
          </Unheard>
        </Pressable>
      )}
    />
  )
  return (
    <View>
      <WideFrame>{carousel}</WideFrame>
      <Caption caption={shown.caption?.trim() ?? ''} credit={shown.credit} />
      {isOpen && (
        <ImageViewerScreen url={shown.url ?? ''} description={shown.caption} onClose={() => setOpen(false)} />
      )}
    </View>
  )
}
