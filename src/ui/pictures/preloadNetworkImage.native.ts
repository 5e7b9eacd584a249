import { Image } from 'expo-image'
import { PixelRatio } from 'react-native'
import type { ComingPicture } from './ComingPicture'
import { pictureAddresses, pictureSources } from './pictureSources'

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
  const needed = width * PixelRatio.get()
  const fitting = sources.find((source) => source.width >= needed) ?? sources.at(-1)
  await Image.prefetch(fitting?.uri ?? address, 'memory-disk').catch(() => false)
}
