import { type RefObject, useEffect } from 'react'
import type { Point } from '@/ui/layout/geometry'
import type { GeoPoint } from '../camera'
import { type MapSurface, steadyHand } from './MapSurface'

/** Milliseconds between the taps of a double one. */
const doubleTap = 260
/** Points that a finger moves, after a tap and without leaving the map again, to double all lengths. */
const doublingWay = 110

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
    const fingers = new Map<number, Point>()
    let corner = { left: 0, top: 0 }
    let hold = { camera: surface.camera, from: [] as Point[] }
    let moved = false
    let stopped = false
    /** The most fingers at once, of those that have come together. */
    let most = 0
    let begun = 0
    let lastTap = { time: Number.NEGATIVE_INFINITY, x: 0, y: 0 }
    let isSecondTap = false
    /** A press waits until no second tap can make it a double one. */
    let coming: { press: () => void; timer: ReturnType<typeof setTimeout> } | undefined
    let track: (Point & { time: number })[] = []

    const placeOf = (event: MouseEvent): Point => ({
      x: event.clientX - corner.left,
      y: event.clientY - corner.top,
    })
    // A finger more or less begins a new hold.
    const takeHold = () => {
      hold = { camera: surface.camera, from: [...fingers.values()] }
      track = []
    }
    const onDown = (event: PointerEvent) => {
      // Asked for once: the answer costs a layout.
      if (fingers.size === 0) corner = element.getBoundingClientRect()
      const place = placeOf(event)
      // A map that glides stops under the finger, which presses nothing then.
      const wasMoving = surface.stop()
      if (fingers.size === 0) {
        ;[moved, stopped, most, begun] = [false, wasMoving, 0, event.timeStamp]
        const isNear = Math.hypot(place.x - lastTap.x, place.y - lastTap.y) < 4 * steadyHand
        isSecondTap = isNear && event.timeStamp - lastTap.time < doubleTap
        clearTimeout(coming?.timer)
        if (!isSecondTap) coming?.press()
        coming = undefined
      }
      fingers.set(event.pointerId, place)
      most = Math.max(most, fingers.size)
      takeHold()
    }
    const onMove = (event: PointerEvent) => {
      if (!fingers.has(event.pointerId)) return
      fingers.set(event.pointerId, placeOf(event))
      const [from, to] = [middleOf(hold.from), middleOf([...fingers.values()])]
      if (!moved && fingers.size === 1 && Math.hypot(to.x - from.x, to.y - from.y) < steadyHand) return
      if (!moved && fingers.size > 1 && !hasSpread(hold.from, [...fingers.values()])) return
      if (!moved) {
        moved = true
        // From here on no button below the finger takes it for a press.
        element.setPointerCapture(event.pointerId)
        takeHold()
        return
      }
      if (isSecondTap && most === 1)
        return surface.pull(hold.camera, from, from, 2 ** ((to.y - from.y) / doublingWay))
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
      if (moved) return surface.letGo(speed)
      if (event.type === 'pointerup') onTap(event)
    }
    const onTap = (event: PointerEvent) => {
      const place = placeOf(event)
      if (most > 1) {
        if (event.timeStamp - begun < doubleTap) surface.zoomBy(-1, place)
      } else if (isSecondTap) {
        lastTap.time = Number.NEGATIVE_INFINITY
        surface.zoomBy(event.shiftKey ? -1 : 1, place)
      } else if (event.target === element) {
        lastTap = { time: event.timeStamp, ...place }
        if (stopped) return surface.letGo({ x: 0, y: 0 })
        const at = surface.pointAt(place)
        const press = () => {
          coming = undefined
          onPress.current?.(at)
        }
        coming = { press, timer: setTimeout(press, doubleTap) }
      }
    }
    const onWheel = (event: WheelEvent) => {
      // What is too long for a card on the map is scrolled there.
      const card = (event.target as Element).closest('[role="dialog"]')
      if (!event.ctrlKey && card && element.contains(card)) return
      event.preventDefault()
      corner = element.getBoundingClientRect()
      // Two fingers that spread on a pad turn the wheel by very little, and a wheel that counts lines by even less.
      const distance =
        event.deltaY * (event.ctrlKey ? 3 : event.deltaMode === WheelEvent.DOM_DELTA_LINE ? 30 : 1)
      surface.zoomBy(-distance / 210, placeOf(event))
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
      clearTimeout(coming?.timer)
    }
  }, [room, surface, isStill, onPress])
}

function middleOf(places: readonly Point[]): Point {
  const sum = places.reduce((total, { x, y }) => ({ x: total.x + x, y: total.y + y }), { x: 0, y: 0 })
  return { x: sum.x / places.length, y: sum.y / places.length }
}

function spread([a, b]: readonly Point[]): number {
  return a && b ? Math.hypot(a.x - b.x, a.y - b.y) : 0
}

/** Two fingers never lie quite still. */
function hasSpread(from: readonly Point[], to: readonly Point[]): boolean {
  const [before, now] = [middleOf(from), middleOf(to)]
  const way = Math.hypot(now.x - before.x, now.y - before.y)
  return way > steadyHand / 2 || Math.abs(spread(to) - spread(from)) > steadyHand / 2
}
