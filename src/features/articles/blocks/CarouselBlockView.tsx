import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { useRowState } from '@/ui/lists/useRowState'
import { PageDots } from '@/ui/pager/PageDots'
import { Pager } from '@/ui/pager/Pager'
import { space, useTheme } from '@/ui/theme'
import { Caption, PictureToEnlarge } from './ArticleImageView'
import type { BlockViewProps } from './BlockView'
import { imageShapeOf } from './imageBox'

/** Pictures to leaf through. All stand in the frame of the first, so that the text below stays where it is. */
export function CarouselBlockView({ data: { images } }: BlockViewProps<'carousel'>) {
  const { roles } = useTheme()
  // One row of a running coverage may hold several galleries.
  const [chosen, setPage] = useRowState(`page ${images[0]?.url}`, 0)
  // A newer version of the article may have fewer.
  const page = Math.min(chosen, images.length - 1)
  const { aspectRatio } = imageShapeOf(images[0]?.url ?? '')
  return (
    <View>
      <View style={{ aspectRatio }}>
        <Pager
          count={images.length}
          index={page}
          onIndexChange={setPage}
          renderPage={(index) => (
            <PictureToEnlarge
              url={images[index]?.url}
              caption={images[index]?.caption}
              frame={{ aspectRatio }}
              fit="contain"
            />
          )}
          label="Galería de imágenes"
          hint="Deslice horizontalmente para ver más contenido"
        />
      </View>
      {images.length > 1 && (
        <View style={styles.controls}>
          <IconButton
            icon="chevronLeft"
            label="Anterior"
            disabled={page === 0}
            onPress={() => setPage(page - 1)}
          />
          <PageDots
            count={images.length}
            current={page}
            activeColor={roles.accent}
            inactiveColor={roles.fieldOutline}
          />
          <IconButton
            icon="chevronRight"
            label="Siguiente"
            disabled={page === images.length - 1}
            onPress={() => setPage(page + 1)}
          />
        </View>
      )}
      <Caption {...images[page]} />
    </View>
  )
}

const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.s,
  },
})
