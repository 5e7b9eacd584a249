import { type RefObject, useEffect } from 'react'
import type { GeoPoint, Place } from '../camera'
import { type MapSurface, steadyHand } from './MapSurface'

/** Dragging, pinching, taps and the wheel. */
export function useFingers(
  room: RefObject<HTMLElement | null>,
  surface: MapSurface | undefined,
  isStill: boolean,
  onPress: RefObject<((at: GeoPoint) => void) | undefined>,
) {
  useEffect(() => {
    const element = room.current
    if (!element || !surface || isStill) return
    const fingers = new Map<number, Place>()
    let hold = { camera: surface.camera, from: [] as Place[] }
    let moved = false
    let stopped = false
    let wheelRests: ReturnType<typeof setTimeout>
    let track: (Place & { time: number })[] = []

    const placeOf = (event: MouseEvent): Place => {
      const { left, top } = element.getBoundingClientRect()
      return { x: event.clientX - left, y: event.clientY - top }
    }
    // A finger more or less begins a new hold.
    const takeHold = () => {
      hold = { camera: surface.camera, from: [...fingers.values()] }
      track = []
    }
    const onDown = (event: PointerEvent) => {
      // A map that glides stops under the finger, which presses nothing then.
      const wasMoving = surface.stop()
      if (fingers.size === 0) [moved, stopped] = [false, wasMoving]
      fingers.set(event.pointerId, placeOf(event))
      takeHold()
    }
    const onMove = (event: PointerEvent) => {
      if (!fingers.has(event.pointerId)) return
      fingers.set(event.pointerId, placeOf(event))
      const [from, to] = [middleOf(hold.from), middleOf([...fingers.values()])]
      if (!moved && fingers.size === 1 && Math.hypot(to.x - from.x, to.y - from.y) < steadyHand) return
      if (!moved) {
        moved = true
        // From here on no button below the finger takes it for a press.
        element.setPointerCapture(event.pointerId)
        takeHold()
        return
      }
      const factor = hold.from.length > 1 ? spread([...fingers.values()]) / Math.max(1, spread(hold.from)) : 1
      surface.pull(hold.camera, from, to, factor)
      track = [...track.filter(({ time }) => event.timeStamp - time < 80), { ...to, time: event.timeStamp }]
    }
    const onUp = (event: PointerEvent) => {
      if (!fingers.delete(event.pointerId)) return
      const [first, last] = [track[0], track.at(-1)]
      const isFlung = fingers.size === 0 && first && last && event.timeStamp - last.time < 40
      const time = isFlung ? Math.max(1, last.time - first.time) : 1
      const speed = isFlung ? { x: (last.x - first.x) / time, y: (last.y - first.y) / time } : { x: 0, y: 0 }
      takeHold()
      if (fingers.size > 0) return
      if (moved || stopped) surface.letGo(speed)
      else if (event.type === 'pointerup' && event.target === element)
        onPress.current?.(surface.pointAt(placeOf(event)))
    }
    const onWheel = (event: WheelEvent) => {
      event.preventDefault()
      // Two fingers that spread on a pad turn the wheel by very little.
      const distance = event.ctrlKey ? event.deltaY * 3 : event.deltaY
      surface.pull(surface.camera, placeOf(event), placeOf(event), Math.exp(-distance / 300))
      clearTimeout(wheelRests)
      wheelRests = setTimeout(() => surface.letGo({ x: 0, y: 0 }), 150)
    }
    const off = new AbortController()
    const { signal } = off
    element.addEventListener('pointerdown', onDown, { signal })
    element.addEventListener('pointermove', onMove, { signal })
    element.addEventListener('pointerup', onUp, { signal })
    element.addEventListener('pointercancel', onUp, { signal })
    element.addEventListener('wheel', onWheel, { signal, passive: false })
    return () => {
      off.abort()
      clearTimeout(wheelRests)
    }
  }, [room, surface, isStill, onPress])
}

function middleOf(places: readonly Place[]): Place {
  const sum = places.reduce((total, { x, y }) => ({ x: total.x + x, y: total.y + y }), { x: 0, y: 0 })
  return { x: sum.x / places.length, y: sum.y / places.length }
}

function spread([a, b]: readonly Place[]): number {
  return a && b ? Math.hypot(a.x - b.x, a.y - b.y) : 0
}
