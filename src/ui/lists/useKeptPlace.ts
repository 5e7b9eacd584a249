import { useLayoutEffect, useRef } from 'react'
import type { LongListHandle } from './LongListProps'
import { placesOfVisit } from './placesOfVisit'

/**
 * Finds a list again where the reader left it, also when its page was taken down meanwhile and built anew on the
 * way back, or when the browser loaded everything again. `page` tells the list from all others.
 */
export function useKeptPlace(page: string, isShown: boolean) {
  const list = useRef<LongListHandle>(null)
  useLayoutEffect(() => {
    if (!isShown) return
    const place = placesOfVisit.of(page)
    const frame = requestAnimationFrame(() => place && list.current?.returnTo(place))
    const keep = () => placesOfVisit.keep(page, list.current?.place())
    const stop = placesOfVisit.beforeReload(keep)
    return () => {
      cancelAnimationFrame(frame)
      keep()
      stop()
    }
  }, [page, isShown])
  return list
}
