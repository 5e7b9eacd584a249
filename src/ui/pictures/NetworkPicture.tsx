import { createElement, type SyntheticEvent } from 'react'
import { View } from 'react-native'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { MissingPicture } from './MissingPicture'
import type { NetworkPictureProps } from './NetworkPictureProps'
import { wasLedElsewhere } from './redirectedPictures'
import { useImageSources } from './useImageSources'
import { usePicture } from './usePicture'

/** Every picture from the network: calm while it comes, never a broken mark when it doesn't. */
export function NetworkPicture(props: NetworkPictureProps) {
  const { fit = 'cover', round, placeholder, onShape } = props
  const alt = useTranslated(props.alt)
  const picture = usePicture(props)
  const { address, sources, width, eager, frame, onFailure, lookBehind } = picture
  const source = useImageSources(picture)
  if (!address) return <View style={frame}>{placeholder ?? <MissingPicture round={round} />}</View>

  // Only a browser that draws a picture when it comes into view can see by itself how wide it is.
  const isLazy = !eager || (sources.length > 0 && width === undefined)
  return (
    <View style={frame}>
      {createElement('img', {
        key: address,
        ...source,
        alt,
        loading: isLazy ? 'lazy' : 'eager',
        fetchPriority: eager ? 'high' : 'auto',
        decoding: 'async',
        draggable: false,
        style: { ...imageStyle, objectFit: fit },
        onLoad: ({ currentTarget: image }: SyntheticEvent<HTMLImageElement>) => {
          const isElsewhere = wasLedElsewhere(image)
          if (isElsewhere && sources.length > 0) onFailure()
          else {
            if (isElsewhere) lookBehind().catch(() => {})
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
