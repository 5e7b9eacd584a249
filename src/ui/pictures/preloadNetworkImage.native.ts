import { Image } from 'expo-image'
import { PixelRatio } from 'react-native'
import type { ComingPicture } from './ComingPicture'
import { pictureHeaders } from './pictureHeaders'
import { type PictureSource, pictureAddresses, pictureSources } from './pictureSources'

/** Brings a picture before it is shown, in the very size that will be shown. Never fails. */
export async function preloadNetworkImage({
  url,
  width,
  aspectRatio,
  origins,
}: ComingPicture): Promise<void> {
  const [address] = pictureAddresses(url)
  if (!address) return
  const sources = pictureSources(address, origins, aspectRatio)
  // The view will take the one that has nearly as many pixels as its frame, be they more or fewer: `getBestSource`.
  const misfit = (source: PictureSource) => Math.abs(1 - (source.width / (width * PixelRatio.get())) ** 2)
  const [fitting] = [...sources].sort((one, other) => misfit(one) - misfit(other))
  const options = { cachePolicy: 'memory-disk', headers: pictureHeaders } as const
  await Image.prefetch(fitting?.uri ?? address, options).catch(() => false)
}
