import { extractImageDimensionsFromUrl } from '@/core/text/imageAddresses'

export const upright = 9 / 16
export const wide = 16 / 9

/**
 * Width by height of a film, before anything of it has been loaded. The platform's player tells nobody, but short films
 * have addresses of their own, and the picture of an upright film stands upright too.
 */
export function filmShape(link: string, picture = ''): number {
  const size = extractImageDimensionsFromUrl(picture)
  const isUpright = /\/shorts\//i.test(link) || (size !== undefined && size.width < size.height)
  return isUpright ? upright : wide
}
