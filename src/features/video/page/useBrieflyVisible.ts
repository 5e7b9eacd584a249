import { useCallback, useEffect, useRef, useState } from 'react'
import { seconds } from '@/core/time/durations'
import { isListening } from '@/platform/screenReader/isListening'

const brief = 4 * seconds

/** For what a touch brings up and a while without one takes away again, but never from under a finger. */
export function useBrieflyVisible(isFirstVisible = false) {
  const [isVisible, setVisible] = useState(isFirstVisible)
  const [isHeld, setHeld] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const showBriefly = useCallback(() => {
    clearTimeout(timer.current)
    setVisible(true)
    // Who has the screen read aloud is only at the title by then.
    timer.current = setTimeout(() => setVisible(isListening()), brief)
  }, [])
  const hide = useCallback(() => {
    clearTimeout(timer.current)
    setVisible(false)
  }, [])
  const hold = useCallback(
    (holds: boolean) => {
      setHeld(holds)
      showBriefly()
    },
    [showBriefly],
  )
  return { isVisible, isHeld, showBriefly, hide, hold }
}
