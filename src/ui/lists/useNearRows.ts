import { type RefObject, useEffect, useRef } from 'react'
import { whenIdle } from '@/core/async/whenIdle'
import { engine } from '@/platform/engine/engine'
import { rowsOf } from './landmarks'

/** How far above and below the screen rows are drawn, so that a fast finger never gets ahead of them. */
const reach = 1600

/**
 * A browser draws a row of a scrolling list only once it is in sight, which is too late. This has each row laid out
 * before, in a quiet moment, and drawn while the reader is near. All others would be painted up to 4000 points away.
 */
export function useNearRows(
  scroller: RefObject<HTMLElement | null>,
  items: readonly unknown[],
  made: number,
  isComplete: boolean,
) {
  const watcher = useRef<IntersectionObserver>(undefined)
  const near = useRef(new Set<Element>()).current
  const laidOut = useRef(new WeakSet<Element>()).current

  useEffect(() => {
    const list = scroller.current
    if (!list || !engine.canDrawRowsAhead()) return
    let hasMoved = false
    watcher.current = new IntersectionObserver(
      (entries) => {
        // Nothing of a covered page is in sight. Left undrawn, it would be blank for a frame when its reader comes back.
        if (list.closest('[aria-hidden="true"]')) return
        for (const { target, isIntersecting } of entries) {
          if (isIntersecting) {
            near.add(target)
            laidOut.add(target)
            draw(target)
          } else {
            near.delete(target)
            if (laidOut.has(target)) leave(target)
          }
        }
        if (hasMoved)
          for (const { target, isIntersecting } of entries) if (isIntersecting) fetchPictures(target)
      },
      { root: list, rootMargin: `${reach}px 0px` },
    )
    // Who only looks at the top pays for no more pictures than those there.
    const onMove = () => {
      hasMoved = true
      for (const row of near) fetchPictures(row)
    }
    list.addEventListener('scroll', onMove, { once: true, passive: true })
    return () => {
      watcher.current?.disconnect()
      near.clear()
      list.removeEventListener('scroll', onMove)
    }
  }, [scroller, near, laidOut])

  // biome-ignore lint/correctness/useExhaustiveDependencies: new rows are watched as well
  useEffect(() => {
    for (const row of rowsOf(scroller.current)) watcher.current?.observe(row)
  }, [scroller, items, made])

  // biome-ignore lint/correctness/useExhaustiveDependencies: new rows are laid out as well
  useEffect(() => {
    if (!isComplete || !engine.canDrawRowsAhead()) return
    const rows = rowsOf(scroller.current).filter((row) => !laidOut.has(row))
    let last: Element | undefined
    let callOff = whenIdle(function next() {
      if (last && !near.has(last)) leave(last)
      last = rows.shift()
      if (!last) return
      laidOut.add(last)
      draw(last)
      // Its height is only found out, and remembered, with the next frame.
      const frame = requestAnimationFrame(() => {
        callOff = whenIdle(next)
      })
      callOff = () => cancelAnimationFrame(frame)
    })
    return () => callOff()
  }, [scroller, items, isComplete, near, laidOut])
}

const draw = (row: Element) => show(row, 'visible')

/** Far from the reader a row keeps its height, but is painted no more, and what moves in it rests. */
const leave = (row: Element) => show(row, 'auto')

/**
 * With the frame that also brings the reader's line back after a row above it has grown: whoever asked for their place
 * in between would be told another one.
 */
function show(row: Element, contentVisibility: string) {
  requestAnimationFrame(() => Object.assign((row as HTMLElement).style, { contentVisibility }))
}

const wanted = new Set<HTMLImageElement>()
let isAsking = false

/**
 * In a scrolling list browsers ask for a picture only once it is in sight. What lies further along a row that moves
 * sideways waits until then all the same, and so does a picture whose width only its browser knows.
 */
function fetchPictures(row: Element) {
  for (const picture of row.querySelectorAll<HTMLImageElement>('img[loading=lazy]:not([sizes^=auto])'))
    if (picture.getBoundingClientRect().left < innerWidth) wanted.add(picture)
  askForSome()
}

/** A few in each quiet moment: those of a whole row would come together, and hold up one frame. */
function askForSome() {
  if (isAsking || wanted.size === 0) return
  isAsking = true
  whenIdle(() => {
    isAsking = false
    for (const picture of [...wanted].slice(0, 4)) {
      wanted.delete(picture)
      picture.loading = 'eager'
    }
    askForSome()
  }, 50)
}
