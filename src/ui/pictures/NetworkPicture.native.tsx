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
import { SvgPicture } from './svg/SvgPicture'
import { usePicture } from './usePicture'

// Android's store of pictures has a limit of its own. On iPhones it would keep all that was seen in a week.
if (Platform.OS === 'ios') Image.configureCache({ maxDiskSize: 100 * 1024 * 1024 })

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
      source={sources.length > 0 ? [...sources] : address}
      accessible={alt !== ''}
      accessibilityLabel={alt}
      contentFit={fit}
      // Phones draw a picture no finer than its frame. One from elsewhere may be larger than they can bear.
      allowDownscaling={!props.inDetail || sources.length === 0}
      priority={eager ? 'high' : 'normal'}
      transition={200}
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
