import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { useIsUnheard } from '@/ui/layout/useIsUnheard'
import { useTheme } from '@/ui/theme'
import { MissingPicture } from './MissingPicture'
import type { NetworkPictureProps } from './NetworkPictureProps'
import { isPromisedPicture, isSvgPicture } from './pictureSources'
import { SvgPicture } from './svg/SvgPicture'
import { usePicture } from './usePicture'

export type { NetworkPictureProps } from './NetworkPictureProps'

/** Every picture from the network: calm while it comes, never a broken mark when it doesn't. */
export function NetworkPicture(props: NetworkPictureProps) {
  const { aspectRatio, fit = 'cover', round = false, eager = false, style, placeholder, onShape } = props
  const alt = useIsUnheard() ? '' : props.alt
  const { roles } = useTheme()
  const { address, sources, onFailure } = usePicture(props)
  const frame = [
    styles.frame,
    { backgroundColor: roles.surfaceMuted, aspectRatio },
    round && styles.round,
    style,
  ]
  if (!address) return <View style={frame}>{placeholder ?? <MissingPicture round={round} />}</View>

  const image = (
    <Image
      // Of several sizes the device takes the one that suits the frame and its screen.
      source={sources.length > 0 ? [...sources] : address}
      accessible={alt !== ''}
      accessibilityLabel={alt}
      contentFit={fit}
      priority={eager ? 'high' : 'normal'}
      transition={200}
      recyclingKey={address}
      style={StyleSheet.absoluteFill}
      onError={onFailure}
      onLoad={({ source }) => {
        if (sources.length > 0 && !isPromisedPicture(source.url, source)) onFailure()
        else if (source.height > 0) onShape?.(source.width / source.height)
      }}
    />
  )
  return (
    <View style={frame}>
      {isSvgPicture(address) ? (
        <SvgPicture url={address} alt={alt} fit={fit}>
          {image}
        </SvgPicture>
      ) : (
        image
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  round: { aspectRatio: 1, borderRadius: 9999 },
})
