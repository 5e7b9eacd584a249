import { useEffect, useRef } from 'react'
import type { ViewInstance } from 'react-native'
import { useWheelTurns } from './useWheelTurns'

/** A finger that taps moves less. */
const meant = 24

/**
 * For what lies over an endless pager, and is none of its pages: whoever swipes there turns them all the same, and so does
 * a wheel.
 */
export function useSwipesOver(onTurn: (by: 1 | -1) => void) {
  const room = useRef<ViewInstance>(null)
  const turn = useRef(onTurn)
  turn.current = onTurn
  useWheelTurns(room, onTurn)
  useEffect(() => {
    const element = room.current as unknown as HTMLElement
    let start: Touch | undefined
    const begin = ({ touches }: TouchEvent) => {
      start = touches.length === 1 ? touches[0] : undefined
    }
    const end = (event: TouchEvent) => {
      const [finger] = event.changedTouches
      if (!start || !finger) return
      const up = start.clientY - finger.clientY
      const isSwipe = Math.abs(up) > Math.max(meant, Math.abs(start.clientX - finger.clientX))
      if (!isSwipe) return
      // Chromium would take the place on a slider where it began for a choice.
      event.preventDefault()
      turn.current(up > 0 ? 1 : -1)
    }
    // Otherwise a finger that moves down would have the browser load everything anew.
    element.style.touchAction = 'pinch-zoom'
    element.addEventListener('touchstart', begin, { passive: true })
    element.addEventListener('touchend', end)
    return () => {
      element.removeEventListener('touchstart', begin)
      element.removeEventListener('touchend', end)
    }
  }, [])
  return { ref: room }
}
