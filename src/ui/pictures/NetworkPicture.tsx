import { createElement, type SyntheticEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'
import { MissingPicture } from './MissingPicture'
import type { NetworkPictureProps } from './NetworkPictureProps'
import { wasLedElsewhere } from './redirectedPictures'
import { useImageSources } from './useImageSources'
import { usePicture } from './usePicture'

export type { NetworkPictureProps } from './NetworkPictureProps'

/** Every picture from the network: calm while it comes, never a broken mark when it doesn't. */
export function NetworkPicture(props: NetworkPictureProps) {
  const { alt, aspectRatio, fit = 'cover', round = false, eager = false, style, placeholder, onShape } = props
  const said = useTranslated(alt)
  const { roles } = useTheme()
  const { address, sources, width, onFailure } = usePicture(props)
  const source = useImageSources({ address, sources, width, eager })
  const frame = [
    styles.frame,
    { backgroundColor: roles.surfaceMuted, aspectRatio },
    round && styles.round,
    style,
  ]
  if (!address) return <View style={frame}>{placeholder ?? <MissingPicture round={round} />}</View>

  // Only a browser that draws a picture when it comes into view can see by itself how wide it is.
  const isLazy = !eager || (sources.length > 0 && width === undefined)
  return (
    <View style={frame}>
      {createElement('img', {
        key: address,
        ...source,
        alt: said,
        loading: isLazy ? 'lazy' : 'eager',
        fetchPriority: eager ? 'high' : 'auto',
        decoding: 'async',
        draggable: false,
        style: { ...imageStyle, objectFit: fit },
        onLoad: ({ currentTarget: image }: SyntheticEvent<HTMLImageElement>) => {
          if (sources.length > 0 && wasLedElsewhere(image)) onFailure()
          else {
            image.style.opacity = '1'
            if (image.naturalHeight > 0) onShape?.(image.naturalWidth / image.naturalHeight)
          }
        },
        onError: onFailure,
      })}
    </View>
  )
}

const imageStyle = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  round: { aspectRatio: 1, borderRadius: 9999 },
})
