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
      view.current?.measureInWindow((_, top, __, height) => {
        const screen = Dimensions.get('window').height
        const seen = Math.min(top + height, screen) - Math.max(top, 0)
        onChange(height > 0 ? seen / height : 0)
      })
    const timer = setInterval(look, interval)
    return () => clearInterval(timer)
  }, [view, isWanted, onChange])
}
