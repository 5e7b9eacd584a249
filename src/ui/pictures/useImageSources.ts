import { useCallback, useLayoutEffect, useRef } from 'react'
import { markWaiting } from './markWaiting'
import { srcSetOf } from './pictureSources'
import type { Picture } from './usePicture'

/**
 * Gives an image its sources for as long as it is on the page, and no longer. Chromium never lets go of one that has
 * a choice of sources and was thrown away before it got there or while it found out its width, nor of the page around it.
 */
export function useImageSources({ address = '', sources, width, eager }: Picture) {
  const srcset = srcSetOf(sources)
  const shown = useRef<HTMLImageElement>(undefined)
  const ref = useCallback((image: HTMLImageElement) => {
    shown.current = image
    // In this order nothing is loaded anew.
    return () => {
      shown.current = undefined
      for (const name of ['src', 'srcset', 'sizes']) image.removeAttribute(name)
    }
  }, [])
  useLayoutEffect(() => {
    const image = shown.current
    if (!image) return
    // One that only gets other sources, as when a phone is turned, is to be seen until they are here.
    const isThere = image.complete && image.naturalWidth > 0
    // Between the one and the other there would be a frame without either.
    if (isThere) image.decoding = 'sync'
    image.sizes = width === undefined ? 'auto, 100vw' : width === 'screen' ? '100vw' : `${width}px`
    if (srcset) image.srcset = srcset
    else image.removeAttribute('srcset')
    image.src = address
    const isComing = !eager && !isThere && !image.complete
    if (isComing) image.style.opacity = '0'
    return isComing ? markWaiting(image) : undefined
  }, [address, srcset, width, eager])
  return { ref }
}
