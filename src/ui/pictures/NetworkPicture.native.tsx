import { Image } from 'expo-image'
import { useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { seconds } from '@/core/time/durations'
import { useIsUnheard } from '@/ui/layout/useIsUnheard'
import { Spinner } from '@/ui/loading/Spinner'
import { useLasting } from '@/ui/loading/useLasting'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { isPromisedPicture, isSvgPicture } from './isPromisedPicture'
import { MissingPicture } from './MissingPicture'
import type { NetworkPictureProps } from './NetworkPictureProps'
import { pictureHeaders } from './pictureHeaders'
import { SvgPicture } from './svg/SvgPicture'
import { usePicture } from './usePicture'

const megabyte = 1024 * 1024

// Android's stores of pictures have limits of their own. iPhones would keep all that was seen in a week, and in memory all
// there is room for.
if (Platform.OS === 'ios') Image.configureCache({ maxDiskSize: 100 * megabyte, maxMemoryCost: 64 * megabyte })

const withHeaders = (source: { uri: string }) => ({ ...source, headers: pictureHeaders })

/** Lists make their rows anew: a picture that was seen before is there at once when its row comes back. */
const softly = { duration: 200, skipOnCacheHit: 'all' } as const

/** Most pictures are there before anybody wonders; one that isn't says that it is on its way. */
const longWait = 1.5 * seconds

/** Every picture from the network: calm while it comes, never a broken mark when it doesn't. */
export function NetworkPicture(props: NetworkPictureProps) {
  const { fit = 'cover', round, placeholder, onShape } = props
  const alt = useTranslated(useIsUnheard() ? '' : props.alt)
  const { address, eager, frame, onFailure, lookBehind, ...picture } = usePicture(props)
  const [isComing, setIsComing] = useState(false)
  const isLate = useLasting(isComing, longWait)
  if (!address) return <View style={frame}>{placeholder ?? <MissingPicture round={round} />}</View>

  const isDrawing = isSvgPicture(address)
  // A drawing has no sizes: it would be measured against a picture's.
  const sources = isDrawing ? [] : picture.sources
  const image = (
    <Image
      // Of several sizes the device takes the one that suits the frame and its screen.
      source={(sources.length > 0 ? sources : [{ uri: address }]).map(withHeaders)}
      accessible={alt !== ''}
      accessibilityLabel={alt}
      contentFit={fit}
      // Phones draw a picture no finer than its frame. One from elsewhere may be larger than they can bear. Ours are as
      // large as was asked for: Android would make a stand-in so, too, and nobody could know it for one.
      allowDownscaling={sources.length === 0 || (Platform.OS === 'ios' && !props.inDetail)}
      priority={eager ? 'high' : 'normal'}
      cachePolicy="memory-disk"
      transition={softly}
      recyclingKey={address}
      style={StyleSheet.absoluteFill}
      onLoadStart={() => setIsComing(true)}
      onError={() => {
        setIsComing(false)
        onFailure()
      }}
      onLoad={({ source }) => {
        setIsComing(false)
        if (sources.length === 0) void lookBehind()
        else if (!isPromisedPicture(source.url, source)) return onFailure()
        if (source.height > 0) onShape?.(source.width / source.height)
      }}
    />
  )
  return (
    <View style={frame}>
      {isLate && <Spinner size={20} style={StyleSheet.absoluteFill} />}
      {/* Android's part of that renderer ends the whole app at a value that it doesn't know, such as `font-size: medium`. */}
      {isDrawing && Platform.OS === 'ios' ? (
        <SvgPicture url={address} alt={alt} fit={fit} onComing={setIsComing} onShape={onShape}>
          {image}
        </SvgPicture>
      ) : (
        image
      )}
    </View>
  )
}
