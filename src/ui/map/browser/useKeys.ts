import { type RefObject, useEffect } from 'react'
import type { MapSurface } from './MapSurface'

const directions: Readonly<Record<string, readonly [x: number, y: number]>> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
}
const levels: Readonly<Record<string, number>> = { '+': 1, '=': 1, '-': -1 }

/** Arrows move the map for as long as they are held, plus and minus bring it closer and take it away. */
export function useKeys(
  room: RefObject<HTMLElement | null>,
  surface: MapSurface | undefined,
  isStill: boolean,
) {
  useEffect(() => {
    const element = room.current
    if (!element || !surface || isStill) return
    const held = new Set<string>()
    const drive = () => {
      const sum = (axis: 0 | 1) => [...held].reduce((total, key) => total + directions[key]![axis], 0)
      surface.drive({ x: sum(0), y: sum(1) })
    }
    const onDown = (event: KeyboardEvent) => {
      const { key, target, ctrlKey, metaKey, altKey } = event
      if (target !== element || ctrlKey || metaKey || altKey) return
      if (levels[key])
        surface.zoomBy(levels[key], { x: element.clientWidth / 2, y: element.clientHeight / 2 })
      else if (directions[key]) {
        held.add(key)
        drive()
      } else return
      event.preventDefault()
    }
    const release = (keys: readonly string[]) => {
      if (keys.filter((key) => held.delete(key)).length > 0) drive()
    }
    const off = new AbortController()
    const { signal } = off
    element.addEventListener('keydown', onDown, { signal })
    element.addEventListener('keyup', ({ key }) => release([key]), { signal })
    element.addEventListener('blur', () => release([...held]), { signal })
    return () => off.abort()
  }, [room, surface, isStill])
}
