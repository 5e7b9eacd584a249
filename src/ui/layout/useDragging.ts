import { useMemo, useRef, useState } from 'react'
import { PanResponder, type PanResponderGestureState } from 'react-native'
import type { Point } from './geometry'

/** A finger that shakes still taps. */
const slack = 6
/** Browsers count the end of a movement as a click. */
const afterwards = 100

/** For what floats above the pages: a finger takes it along from where it rests, and puts it somewhere else. */
export function useDragging(resting: Point, onPut: (place: Point) => void) {
  const [moved, setMoved] = useState<Point>()
  const movedAt = useRef(0)
  const latest = useRef({ resting, onPut })
  latest.current = { resting, onPut }
  const movements = useMemo(() => {
    /** Where it was taken. A movement counts from there, also the part that told it from a tap. */
    const start = { x: 0, y: 0 }
    const placeAt = ({ moveX, moveY }: PanResponderGestureState): Point => {
      const { x, y } = latest.current.resting
      return { x: x + moveX - start.x, y: y + moveY - start.y }
    }
    const release = (movement: PanResponderGestureState) => {
      movedAt.current = Date.now()
      setMoved(undefined)
      latest.current.onPut(placeAt(movement))
    }
    return PanResponder.create({
      onStartShouldSetPanResponderCapture: ({ nativeEvent: { pageX, pageY } }) => {
        Object.assign(start, { x: pageX, y: pageY })
        return false
      },
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.hypot(dx, dy) > slack,
      onPanResponderMove: (_, movement) => setMoved(placeAt(movement)),
      onPanResponderRelease: (_, movement) => release(movement),
      onPanResponderTerminate: (_, movement) => release(movement),
    }).panHandlers
  }, [])
  return {
    movements,
    /** Under a finger it is where that leads it. */
    moved,
    /** A press is none when it ends a movement. */
    isStill: () => moved === undefined && Date.now() - movedAt.current > afterwards,
  }
}
