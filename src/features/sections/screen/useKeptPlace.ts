import { useLayoutEffect, useRef } from 'react'
import type { LongListHandle } from '@/ui/lists/LongList'

/**
 * Finds a list again where the reader left it, also when its page was taken down meanwhile and built anew on the
 * way back. `places` holds the row at the upper edge for each page.
 */
export function useKeptPlace(places: Map<string, string>, page: string, isShown: boolean) {
  const list = useRef<LongListHandle>(null)
  useLayoutEffect(() => {
    if (!isShown) return
    const row = places.get(page)
    const frame = requestAnimationFrame(() => row && list.current?.scrollToKey(row, false))
    return () => {
      cancelAnimationFrame(frame)
      const top = list.current?.topKey()
      if (top) places.set(page, top)
      else places.delete(page)
    }
  }, [places, page, isShown])
  return list
}
