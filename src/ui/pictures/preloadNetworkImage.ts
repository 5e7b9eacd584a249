import type { ComingPicture } from './ComingPicture'
import { pictureAddresses, pictureSources, srcSetOf } from './pictureSources'

/** Brings a picture before it is shown, in the very size that will be shown. Never fails. */
export async function preloadNetworkImage({
  url,
  width,
  aspectRatio,
  origins,
}: ComingPicture): Promise<void> {
  const [address] = pictureAddresses(url)
  if (!address) return
  const image = new Image()
  image.sizes = `${width}px`
  image.srcset = srcSetOf(pictureSources(address, origins, aspectRatio)) ?? ''
  image.src = address
  await image.decode().catch(() => {})
}
