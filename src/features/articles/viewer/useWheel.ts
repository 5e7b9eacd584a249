import { type Ref, useEffect, useRef } from 'react'
import type { ViewInstance } from 'react-native'
import { elementOf } from '@/platform/pageElement/elementOf'
import type { Point } from './zoom'

/** Tells how far the wheel was turned over a view, and where. The page itself stays as it is. */
export function useWheel(onTurn: (distance: number, at: Point) => void): Ref<ViewInstance> | undefined {
  const view = useRef<ViewInstance>(null)
  const turn = useRef(onTurn)
  turn.current = onTurn
  useEffect(() => {
    const element = elementOf(view.current)
    const onWheel = (event: WheelEvent) => {
      event.preventDefault()
      // Two fingers that spread on a pad turn the wheel by very little.
      const distance = event.ctrlKey ? event.deltaY * 3 : event.deltaY
      turn.current(distance, { x: event.clientX, y: event.clientY })
    }
    // Only a listener that is not passive may keep the browser from zooming the page.
    element?.addEventListener('wheel', onWheel, { passive: false })
    return () => element?.removeEventListener('wheel', onWheel)
  }, [])
  return view
}
