import { type RefObject, useCallback } from 'react'
import type { ViewInstance } from 'react-native'
import { elementOf } from '@/platform/pageElement/elementOf'

/**
 * Brings a place in a piece into sight, so many points below its upper edge: Safari's frames can't move the page around them.
 * At once, as links do it in any page: a list that glides past pieces while they find their height ends somewhere else.
 */
export function usePlaceInSight(box: RefObject<ViewInstance | null>) {
  return useCallback(
    (top: number, height: number) => {
      const mark = document.createElement('div')
      mark.style.cssText = `position:absolute;top:${top}px;height:${height}px`
      elementOf(box.current)?.append(mark)
      mark.scrollIntoView({ behavior: 'instant', block: 'nearest' })
      mark.remove()
    },
    [box],
  )
}
