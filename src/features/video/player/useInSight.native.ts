import { type RefObject, useEffect, useState } from 'react'
import { Dimensions, type ViewInstance } from 'react-native'
import { staysInSight } from './staysInSight'

/** Whether enough of a view is on the screen to be watched. Phones tell nobody that a view has moved. */
export function useInSight(view: RefObject<ViewInstance | null>): boolean {
  const [isInSight, setInSight] = useState(false)
  useEffect(() => {
    const look = () =>
      view.current?.measureInWindow((x, y, width, height) => {
        const screen = Dimensions.get('window')
        const seen = overlap(x, width, screen.width) * overlap(y, height, screen.height)
        setInSight((before) => staysInSight(before, seen / (width * height || 1)))
      })
    const timer = setInterval(look, 400)
    return () => clearInterval(timer)
  }, [view])
  return isInSight
}

const overlap = (start: number, length: number, room: number) =>
  Math.max(0, Math.min(start + length, room) - Math.max(start, 0))
