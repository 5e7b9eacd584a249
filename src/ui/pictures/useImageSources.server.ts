import { srcSetOf } from './pictureSources'
import type { Picture } from './usePicture'

/** A drawing is thrown away as a whole, so its pictures can say by themselves where they come from. */
export function useImageSources({ address, sources, width }: Picture) {
  return {
    src: address,
    srcSet: srcSetOf(sources),
    sizes: typeof width === 'number' ? `${width}px` : '100vw',
  }
}
