interface ImageDimensions {
  readonly width: number
  readonly height: number
}

/** The grey stand-ins that the content servers send for a missing picture. */
const placeholderMarkers = [
  '/404.jpg',
  '/404.png',
  '/images/404',
  '/images/default',
  '/default.jpg',
  '/default.png',
  '/sin-foto',
  '/sin_foto',
  '/no-foto',
  '/no_foto',
  '/noimage',
  '/no-image',
  '/placeholder',
  '/bundles/davavuduv/images',
]

export function isPlaceholderPicture(url: string): boolean {
  const address = url.toLowerCase()
  return placeholderMarkers.some((marker) => address.includes(marker))
}

/** The picture as it was uploaded, for an address whose resized copy is missing; nothing for other addresses. */
export function unresizedImageUrl(url: string): string | undefined {
  const [, site, path, rest = ''] = /^(https?:\/\/[^/?#]+)([^?#]*)(.*)$/i.exec(url) ?? []
  const original = /^\/files\/image_[^/]+\/(.+)$/.exec(path ?? '')?.[1]
  return original?.includes('uploads/') ? `${site}/${original}${rest}` : undefined
}

/** The size that the address promises, so that a picture has its place before it arrives. */
export function extractImageDimensionsFromUrl(url: string): ImageDimensions | undefined {
  const size = /image_(\d+)_(\d+)/.exec(url)
  const width = Number(size?.[1])
  const height = Number(size?.[2])
  return width > 0 && height > 0 ? { width, height } : undefined
}
