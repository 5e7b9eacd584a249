import { useRef, useState } from 'react'
import { type GestureResponderEvent, useWindowDimensions, type ViewProps } from 'react-native'
import { useWheel } from './useWheel'
import {
  doubleTapped,
  dragged,
  type Point,
  pictureOn,
  settled,
  wheeled,
  wholePicture,
  type Zoom,
} from './zoom'

const doubleTapTime = 300
const steadyHand = 8

const pointsOf = ({ nativeEvent }: GestureResponderEvent): Point[] =>
  nativeEvent.touches.map(({ pageX, pageY }) => ({ x: pageX, y: pageY }))

/** Pinching, dragging and double taps for a picture that fills the screen. `shape` is its width by height. */
export function useZoom(shape: number) {
  const stage = { ...useWindowDimensions(), shape }
  const [chosen, setZoom] = useState<Zoom>(wholePicture)
  // What was closely looked at would lie beyond the edge of a screen that has been turned.
  const zoom = settled(chosen, stage)
  const hold = useRef({ zoom, points: [] as Point[], moved: false })
  const lastTap = useRef(0)
  const room = useWheel((distance, at) =>
    setZoom((current) => wheeled(settled(current, stage), distance, at, stage)),
  )

  const takeHold = (points: Point[]) => {
    // Two fingers are no tap, however still the first one was.
    hold.current = { zoom, points, moved: hold.current.moved || points.length > 1 }
  }
  const handlers: ViewProps = {
    onStartShouldSetResponder: () => true,
    onMoveShouldSetResponder: () => true,
    onResponderGrant: (event) => {
      hold.current.moved = false
      takeHold(pointsOf(event))
    },
    onResponderMove: (event) => {
      const points = pointsOf(event)
      const { zoom: start, points: from } = hold.current
      // A finger more or less begins a new hold.
      if (points.length !== from.length) return takeHold(points)
      const [first, now] = [from[0], points[0]]
      if (first && now && Math.hypot(now.x - first.x, now.y - first.y) > steadyHand) hold.current.moved = true
      setZoom(dragged(start, from, points, stage))
    },
    onResponderRelease: ({ nativeEvent }) => {
      if (hold.current.moved) return
      const isDouble = nativeEvent.timestamp - lastTap.current < doubleTapTime
      lastTap.current = isDouble ? 0 : nativeEvent.timestamp
      if (isDouble)
        setZoom((current) => doubleTapped(current, { x: nativeEvent.pageX, y: nativeEvent.pageY }, stage))
    },
  }
  return { zoom, size: pictureOn(stage), room, handlers }
}
