import { useEffect, useRef } from 'react'

const pause = 2000

/** Runs the action after so many taps, none of them two seconds after the one before. */
export function useQuickTaps(wanted: number, action: () => void): () => void {
  const taps = useRef({ count: 0, timer: undefined as ReturnType<typeof setTimeout> | undefined })
  useEffect(() => () => clearTimeout(taps.current.timer), [])
  return () => {
    const { current } = taps
    clearTimeout(current.timer)
    current.count++
    if (current.count < wanted) current.timer = setTimeout(() => (current.count = 0), pause)
    else {
      current.count = 0
      action()
    }
  }
}
