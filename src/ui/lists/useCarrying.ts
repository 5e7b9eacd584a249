import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { ScrollViewInstance, ViewInstance } from 'react-native'
import { clamp } from '@/core/numbers/clamp'
import { carryRow } from './carryRow'
import type { SlidingRowHandle } from './SlidingRowProps'

interface Row {
  height: number
  handle?: SlidingRowHandle | null
}

interface Journey {
  key: string
  /** Where the finger took it, on the page and in the list. */
  startY: number
  startScroll: number
  fingerY: number
  /** What the list shows on the page. */
  top: number
  bottom: number
}

/** So near to an edge the list begins to run under the carried row. */
const edge = 72
const fastest = 14

interface Places {
  scroller: RefObject<ScrollViewInstance | null>
  /** The list's window on the page. */
  window: RefObject<ViewInstance | null>
  keys: readonly string[]
  onMove: (from: number, to: number) => void
}

/** A row in the reader's hand: the others make room, and the list runs on when it nears an edge. */
export function useCarrying({ scroller, window, keys, onMove }: Places) {
  const rows = useRef(new Map<string, Row>()).current
  const scroll = useRef({ y: 0, height: 0 }).current
  const journey = useRef<Journey>(undefined)
  const frame = useRef(0)
  const [heldKey, setHeldKey] = useState<string>()
  /** Let go this far from its new place. */
  const [landing, setLanding] = useState<{ key: string; distance: number }>()

  const rowOf = (key: string): Row => {
    const row = rows.get(key) ?? { height: 0 }
    rows.set(key, row)
    return row
  }

  const place = () => {
    const { key, startY, startScroll, fingerY } = journey.current!
    // Others may have come or gone meanwhile.
    const from = keys.indexOf(key)
    const offset = fingerY - startY + scroll.y - startScroll
    const heights = keys.map((each) => rowOf(each).height)
    const carried = carryRow(heights, from, offset)
    keys.forEach((each, index) => {
      if (each !== key) rowOf(each).handle?.moveTo(carried.shifts[index]!, true)
    })
    rowOf(key).handle?.moveTo(offset)
    return { ...carried, from, rest: offset - carried.distance }
  }

  const runOn = () => {
    const { current } = journey
    if (!current) return
    const { fingerY, top, bottom } = current
    const above = clamp(top + edge - fingerY, 0, edge)
    const below = clamp(fingerY - bottom + edge, 0, edge)
    // Until its edges are known the list stays where it is.
    const end = Math.max(scroll.y, scroll.height - bottom + top)
    const y = clamp(scroll.y + ((below - above) / edge) * fastest, 0, end)
    if (y !== scroll.y) {
      scroll.y = y
      scroller.current?.scrollTo({ y, animated: false })
      place()
    }
    frame.current = requestAnimationFrame(runOn)
  }

  useEffect(
    () => () => {
      journey.current = undefined
      cancelAnimationFrame(frame.current)
    },
    [],
  )

  // All are drawn in their new places: nobody is out of place any more but the one that was just let go.
  useLayoutEffect(() => {
    for (const [key, { handle }] of rows) {
      const isLanding = key === landing?.key
      handle?.moveTo(isLanding ? landing.distance : 0)
      if (isLanding) handle?.moveTo(0, true)
    }
  }, [rows, landing])

  return {
    rowOf,
    scroll,
    heldKey,
    take(key: string, pageY: number) {
      const whole = { top: Number.NEGATIVE_INFINITY, bottom: Number.POSITIVE_INFINITY }
      journey.current = { key, startY: pageY, startScroll: scroll.y, fingerY: pageY, ...whole }
      window.current?.measureInWindow((_, top, __, height) => {
        if (journey.current) Object.assign(journey.current, { top, bottom: top + height })
      })
      setHeldKey(key)
    },
    carry(pageY: number) {
      if (!journey.current) return
      journey.current.fingerY = pageY
      place()
      // Not before: under a finger that only presses, the row would have moved by the time it is let go.
      frame.current ||= requestAnimationFrame(runOn)
    },
    letGo() {
      if (!journey.current) return
      const { key } = journey.current
      const { from, to, rest } = place()
      journey.current = undefined
      cancelAnimationFrame(frame.current)
      frame.current = 0
      setHeldKey(undefined)
      setLanding({ key, distance: rest })
      if (to !== from) onMove(from, to)
    },
  }
}
