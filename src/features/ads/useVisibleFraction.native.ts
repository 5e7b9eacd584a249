import { type RefObject, useEffect } from 'react'
import { Dimensions, type ViewInstance } from 'react-native'

const interval = 500

/** Phones don't tell when a view comes into sight: it is looked for twice a second, while somebody wants to know. */
export function useVisibleFraction(
  view: RefObject<ViewInstance | null>,
  isWanted: boolean,
  onChange: (fraction: number) => void,
) {
  useEffect(() => {
    if (!isWanted) return
    const look = () =>
      view.current?.measureInWindow((left, top, width, height) => {
        const screen = Dimensions.get('window')
        onChange(shareWithin(left, width, screen.width) * shareWithin(top, height, screen.height))
      })
    const timer = setInterval(look, interval)
    return () => clearInterval(timer)
  }, [view, isWanted, onChange])
}

/** Pages beside this one are drawn too. */
const shareWithin = (start: number, length: number, end: number) =>
  length > 0 ? Math.max(0, Math.min(start + length, end) - Math.max(start, 0)) / length : 0
