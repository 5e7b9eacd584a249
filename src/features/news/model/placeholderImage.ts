import { isPlaceholderPicture } from '@/core/text/imageAddresses'

/** Whether the address is one of the grey stand-ins that the newsroom's system sends for a missing picture. */
export function isPlaceholderImageUrl(url: string): boolean {
  return isPlaceholderPicture(url) || url.toLowerCase().includes('/image_placeholder')
}
