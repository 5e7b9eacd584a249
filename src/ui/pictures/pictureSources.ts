import { isPlaceholderPicture, unresizedImageUrl } from '@/core/text/imageAddresses'
import { secured } from '@/platform/requests/secured'

export interface PictureSource {
  readonly uri: string
  readonly width: number
  readonly height: number
}

/** Few sizes for all screens, so that the servers between us and the readers already have most of them. */
const widths = [180, 360, 480, 720, 960, 1200, 1600, 2048]
/** The site refuses to make larger ones, and a tall frame on a fine screen would ask for them. */
const highest = 2400

/**
 * The shape of a frame with sides of its own, width by height, in eighths. Many are as wide as their screen: each phone would
 * have pictures of its own.
 */
export const shapeOfFrame = (width: number, height: number) =>
  Math.max(3, Math.round((8 * width) / height)) / 8

/**
 * The sizes in which our own site serves a picture, for the device to take the one it needs. None for pictures
 * from elsewhere. With a `shape` (width by height) the site cuts the picture to the frame it will fill.
 */
export function pictureSources(
  url: string,
  ownOrigins: readonly string[],
  shape?: number,
): readonly PictureSource[] {
  const [, site = '', width, height, upload] =
    /^(https?:\/\/[^/?#]+)\/files\/image_(\d+)_(\d+)\/(uploads\/.+)$/i.exec(url) ?? []
  const ratio = shape ?? Number(width) / Number(height)
  if (!upload || !ownOrigins.includes(site.toLowerCase()) || !(ratio > 0 && ratio < 100)) return []
  return widths.flatMap((width) => {
    const height = Math.round(width / ratio)
    return height <= highest
      ? [{ uri: `${site}/files/image_${width}_${height}/${upload}`, width, height }]
      : []
  })
}

/** The same in the browser's own words. */
export function srcSetOf(sources: readonly PictureSource[]): string | undefined {
  if (sources.length === 0) return undefined
  return sources.map(({ uri, width }) => `${uri.replace(/\s/g, '%20')} ${width}w`).join(', ')
}

/** Where a picture may be found, best first. None when there is no picture, or only the site's grey stand-in. */
export function pictureAddresses(url: string | undefined): readonly string[] {
  const written = url?.trim().replace(/^\/\//, 'https://')
  const candidates = [written, written && unresizedImageUrl(written)]
  return candidates
    .filter(
      (address): address is string =>
        !!address && /^https?:\/\/./i.test(address) && !isPlaceholderPicture(address),
    )
    .map(secured)
}
