import { useLayoutEffect, useRef } from 'react'
import type { ScrollViewInstance } from 'react-native'
import { holdPlace } from '@/ui/lists/holdPlace'
import { placesOfVisit } from '@/ui/lists/placesOfVisit'

/** For the `ScrollView` of a page: who comes back to it after a reload finds it where they had scrolled to. */
export function useKeptScroll(page: string) {
  const scroller = useRef<ScrollViewInstance>(null)
  useLayoutEffect(() => {
    const element = scroller.current?.getScrollableNode() as HTMLElement | undefined
    const content = element?.firstElementChild
    if (!element || !content) return
    const name = `${page} scroll`
    const place = placesOfVisit.of(name)
    const letGo = place && holdPlace(element, content, () => place.offset)
    const keep = () =>
      placesOfVisit.keep(name, element.scrollTop > 0 ? { row: '', offset: element.scrollTop } : undefined)
    const stop = placesOfVisit.beforeReload(keep)
    return () => {
      letGo?.()
      keep()
      stop()
    }
  }, [page])
  return scroller
}
