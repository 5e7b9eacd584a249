import { useState } from 'react'
import { extractImageDimensionsFromUrl } from '@/core/text/imageAddresses'

const smallest = { width: 400, height: 300 }
/** For pictures whose address says nothing: the shapes that most of them have, until they come. */
const usualRatio = { horizontal: 1.5, vertical: 0.75 }

/** What pictures without a size in their address turned out to be, so that they have their frame the next time. */
const measured = new Map<string, number>()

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
  const own = size ? undefined : measured.get(url)
  if (own) return { aspectRatio: own, fit: 'contain' }
  return { aspectRatio: isVertical ? usualRatio.vertical : usualRatio.horizontal, fit: 'cover' }
}

/** The same for a picture on the page, which takes its own shape once it is there. */
export function useImageShape(url: string, isVertical?: boolean) {
  const [, setMeasured] = useState<number>()
  const onShape = (shape: number) => {
    measured.set(url, shape)
    setMeasured(shape)
  }
  return { ...imageShapeOf(url, isVertical), onShape }
}
