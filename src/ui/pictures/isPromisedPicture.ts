import { extractImageDimensionsFromUrl } from '@/core/text/imageAddresses'

/**
 * Whether a picture of our own site is what its address promised. For one that was lost in resizing the site sends
 * its grey stand-in, which has a size of its own. Devices may load a picture smaller than it is, but never larger.
 */
export function isPromisedPicture(address: string, loaded: { width: number; height: number }): boolean {
  const promised = extractImageDimensionsFromUrl(address)
  if (!promised || !(loaded.width > 0 && loaded.height > 0)) return true
  const shape = (loaded.width * promised.height) / (loaded.height * promised.width)
  return loaded.width <= promised.width + 1 && Math.abs(shape - 1) < 0.05
}

export function isSvgPicture(url: string): boolean {
  return /^[^?#]*\.svg(?:$|[?#])/i.test(url)
}
