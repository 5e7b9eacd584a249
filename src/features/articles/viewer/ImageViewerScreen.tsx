import { type ComponentProps, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { useDarkHead } from '@/platform/systemBars/useDarkHead'
import { IconButton } from '@/ui/buttons/IconButton'
import type { Size } from '@/ui/layout/geometry'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { Dialog } from '@/ui/sheets/Dialog'
import { ModalLayer } from '@/ui/sheets/ModalLayer'
import { radius, space } from '@/ui/theme'
import { imageShapeOf } from '../blocks/imageBox'
import { useZoom } from './useZoom'

interface PictureProps {
  url: string
  /** In which the article has it. */
  frame?: Size
  /** For which it was asked for there; without it, the frame's. */
  width?: 'screen'
  description?: string
  onClose: () => void
}

/** The picture alone, to be looked at closely. */
export function ImageViewerScreen({ isOpen, ...picture }: PictureProps & { isOpen: boolean }) {
  return (
    <ModalLayer isOpen={isOpen} onClose={picture.onClose} label="Imagen" placement="free">
      <LargePicture {...picture} />
    </ModalLayer>
  )
}

function LargePicture({ url, frame, width, description = '', onClose }: PictureProps) {
  const [shape, setShape] = useState(() => imageShapeOf(url).aspectRatio)
  const { zoom, size, room, handlers } = useZoom(shape)
  const growth = frame ? size.width / Math.min(frame.width, frame.height * shape) : 1
  const { top, left, right } = useSafeInsets()
  const [isDescribed, setDescribed] = useState(false)
  useDarkHead()
  return (
    <View style={styles.room}>
      <View ref={room} {...handlers} style={styles.fill}>
        <View
          style={[
            styles.picture,
            { transform: [{ translateX: zoom.x }, { translateY: zoom.y }, { scale: zoom.scale }] },
          ]}
        >
          {/* The article's own, if it is about as large: it is there at once, also without a network. */}
          <NetworkPicture
            url={url}
            alt={description || 'Imagen del artículo'}
            fit="contain"
            eager
            width={width}
            // Browsers round a picture's sides otherwise for each width that it is asked for in: it would be loaded again and again.
            onShape={(seen) => setShape((known) => (Math.abs(seen / known - 1) < 0.02 ? known : seen))}
            style={[
              styles.plain,
              size,
              frame && growth < 1.2 && { ...frame, transform: [{ scale: growth }] },
            ]}
          />
          {zoom.scale > 1 && (
            <NetworkPicture
              url={url}
              alt=""
              fit="contain"
              inDetail
              placeholder={<View />}
              style={[styles.plain, styles.over, size]}
            />
          )}
        </View>
      </View>
      <View
        style={[styles.bar, { top: top + space.s, left: left + space.m, right: right + space.m }]}
        pointerEvents="box-none"
      >
        <RoundButton icon="close" label="Cerrar imagen" onPress={onClose} />
        {description !== '' && (
          <RoundButton icon="info" label="Descripción de la imagen" onPress={() => setDescribed(true)} />
        )}
      </View>
      <Dialog
        isOpen={isDescribed}
        onClose={() => setDescribed(false)}
        title="Descripción de la imagen"
        message={description}
        confirm={{ label: 'Cerrar', onPress: () => setDescribed(false) }}
      />
    </View>
  )
}

/** There is less of it to see than to touch: it lies over the picture. */
function RoundButton(button: Pick<ComponentProps<typeof IconButton>, 'icon' | 'label' | 'onPress'>) {
  return (
    <View>
      <View style={styles.ground} />
      <IconButton {...button} size={20} color="#FFFFFF" />
    </View>
  )
}

const styles = StyleSheet.create({
  room: { ...StyleSheet.absoluteFill, backgroundColor: '#000000', overflow: 'hidden' },
  // For browsers: what the fingers do here is the picture's, and leaves the page as it is.
  fill: { flex: 1, touchAction: 'none' } as ViewStyle,
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  plain: { backgroundColor: 'transparent' },
  over: { position: 'absolute' },
  bar: {
    position: 'absolute',
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  ground: {
    position: 'absolute',
    top: 4,
    left: 4,
    width: 36,
    height: 36,
    borderRadius: radius.pill,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
})
