import { useMemo, useRef, useState } from 'react'
import { PanResponder, useWindowDimensions } from 'react-native'
import type { Insets } from '@/ui/layout/Insets'
import { restingPlace } from '@/ui/layout/restingPlace'
import { useTouchPlaces } from '@/ui/layout/touchPlaces'

/** A finger that shakes still taps. */
const slack = 6
/** Browsers count the end of a movement as a click. */
const afterwards = 100

/** A window that rests beside whatever is to be touched, as near as can be to where the reader has put it. */
export function useMovableWindow(
  { width, height }: { width: number; height: number },
  { left, top, right, bottom }: Insets,
  usualSide: 'left' | 'right' = 'right',
) {
  const app = useWindowDimensions()
  const places = useTouchPlaces(bottom)
  const [put, setPut] = useState<{ side: 'left' | 'right'; y?: number }>({ side: usualSide })
  const [moved, setMoved] = useState<{ x: number; y: number }>()
  const movedAt = useRef(0)
  const resting = useMemo(() => {
    const room = { x: left, y: top, width: app.width - left - right, height: app.height - top - bottom }
    return restingPlace({ width, height }, room, places, put.side, put.y)
  }, [width, height, app.width, app.height, left, top, right, bottom, places, put])

  const now = useRef({ resting, middle: app.width / 2 })
  now.current = { resting, middle: app.width / 2 }
  const movements = useMemo(() => {
    const placeAt = ({ dx, dy }: { dx: number; dy: number }) => {
      const { x, y } = now.current.resting
      return { x: x + dx, y: y + dy }
    }
    const release = (movement: { dx: number; dy: number }) => {
      const { x, y } = placeAt(movement)
      const isLeft = x + now.current.resting.width / 2 < now.current.middle
      movedAt.current = Date.now()
      setMoved(undefined)
      setPut({ side: isLeft ? 'left' : 'right', y })
    }
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.hypot(dx, dy) > slack,
      onPanResponderMove: (_, movement) => setMoved(placeAt(movement)),
      onPanResponderRelease: (_, movement) => release(movement),
      onPanResponderTerminate: (_, movement) => release(movement),
    }).panHandlers
  }, [])
  return {
    resting,
    /** Under a finger it is where that leads it. */
    place: moved ?? resting,
    movements,
    isStill: () => moved === undefined && Date.now() - movedAt.current > afterwards,
  }
}
