import { type RefObject, useEffect, useRef } from 'react'
import { whenIdle } from '@/core/async/whenIdle'
import { engine } from '@/platform/engine/engine'

/** How far above and below the screen rows are drawn, so that a fast finger never gets ahead of them. */
const reach = 1600

/** A browser draws a row of a scrolling list only once it is in sight, which is too late: this has it drawn before. */
export function useNearRows(
  scroller: RefObject<HTMLElement | null>,
  items: readonly unknown[],
  made: number,
  isComplete: boolean,
) {
  const watcher = useRef<IntersectionObserver>(undefined)
  const near = useRef(new WeakSet<Element>()).current
  const laidOut = useRef(new WeakSet<Element>()).current

  useEffect(() => {
    if (!engine.canDrawRowsAhead()) return
    const draw = (entries: IntersectionObserverEntry[]) => {
      for (const { target, isIntersecting } of entries) {
        if (isIntersecting) near.add(target)
        else near.delete(target)
        show(target, isIntersecting)
      }
    }
    watcher.current = new IntersectionObserver(draw, {
      root: scroller.current,
      rootMargin: `${reach}px 0px`,
    })
    return () => watcher.current?.disconnect()
  }, [scroller, near])

  // biome-ignore lint/correctness/useExhaustiveDependencies: new rows are watched as well
  useEffect(() => {
    for (const row of rowsOf(scroller)) watcher.current?.observe(row)
  }, [scroller, items, made])

  // Each row is laid out once in a quiet moment: its true height is known from then on, and it costs less later.
  // biome-ignore lint/correctness/useExhaustiveDependencies: new rows are laid out as well
  useEffect(() => {
    if (!isComplete || !engine.canDrawRowsAhead()) return
    const rows = rowsOf(scroller).filter((row) => !laidOut.has(row))
    let current: Element | undefined
    const leave = () => current && show(current, near.has(current))
    let callOff = whenIdle(function next() {
      leave()
      current = rows.shift()
      if (!current) return
      laidOut.add(current)
      show(current, true)
      callOff = whenIdle(next)
    })
    return () => {
      callOff()
      leave()
    }
  }, [scroller, items, isComplete, near, laidOut])
}

const rowsOf = (scroller: RefObject<HTMLElement | null>) => [
  ...(scroller.current?.querySelectorAll(':scope > [data-row]') ?? []),
]

function show(row: Element, isDrawn: boolean) {
  ;(row as HTMLElement).style.contentVisibility = isDrawn ? 'visible' : 'auto'
}
