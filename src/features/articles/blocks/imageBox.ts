import { extractImageDimensionsFromUrl } from '@/core/text/imageAddresses'

const smallest = { width: 400, height: 300 }
/** For pictures whose address says nothing: the shapes that most of them have. */
const usualRatio = { horizontal: 1.5, vertical: 0.75 }

interface ImageShape {
  aspectRatio: number
  /** The frame has the picture's own shape, so nothing needs to be cut off. */
  fit: 'contain' | 'cover'
}

/** The frame of a picture before the picture is there. Tiny ones are stretched into the usual frame. */
export function imageShapeOf(url: string, isVertical = false): ImageShape {
  const size = extractImageDimensionsFromUrl(url)
  if (size && size.width >= smallest.width && size.height >= smallest.height) {
    return { aspectRatio: size.width / size.height, fit: 'contain' }
  }
  return { aspectRatio: isVertical ? usualRatio.vertical : usualRatio.horizontal, fit: 'cover' }
}
