import { createElement, useDeferredValue, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { whenIdle } from '@/core/async/whenIdle'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { type EndlessPagerProps, endlessly, isChosen } from './EndlessPagerProps'

const pages = 2 * endlessly + 1

/** Pages one below the other that follow the finger. Only the current one and its neighbours are there. */
export function EndlessPager({ page, onPageChange, onMove, renderPage, label }: EndlessPagerProps) {
  const room = useRef<HTMLDivElement>(null)
  const current = useRef(page)
  /** Set while the pager glides by itself, so that the pages passed by are not chosen. */
  const heading = useRef<number>(undefined)
  /** The last page that the reader has turned to. They may be on their way to the next before this one is drawn. */
  const chosen = useRef(page)
  current.current = page
  // The page that comes into sight is there already; what stands on its next neighbour is made bit by bit.
  const middle = useDeferredValue(page)
  // To take away the farthest one costs as much: that is done when nobody waits.
  const [settled, setSettled] = useState(page)
  useEffect(() => whenIdle(() => setSettled(middle)), [middle])
  const isDrawn = (each: number) =>
    each === page || Math.abs(each - middle) <= 1 || Math.abs(each - settled) <= 1

  const placeInSight = () => {
    const { scrollTop, clientHeight } = room.current!
    return scrollTop / clientHeight - endlessly
  }

  // Also when the device is turned: the same page stays before the reader.
  useLayoutEffect(() => {
    const element = room.current!
    const settle = () =>
      element.scrollTo({ top: (current.current + endlessly) * element.clientHeight, behavior: 'instant' })
    // At once: the browser would begin with the first page that it finds, and take that for the reader's choice.
    settle()
    const watcher = new ResizeObserver(settle)
    watcher.observe(element)
    return () => watcher.disconnect()
  }, [])

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new page moves the pager
  useEffect(() => {
    // The reader's own choice lies before them. To ask where would have the browser lay out the new pages right here.
    if (chosen.current === page) return
    const element = room.current!
    const shown = Math.round(placeInSight())
    if (element.clientHeight === 0 || shown === page) return
    chosen.current = page
    heading.current = page
    const isNear = Math.abs(shown - page) === 1
    const behavior = isNear && !prefersCalm() ? 'smooth' : 'instant'
    element.scrollTo({ top: (page + endlessly) * element.clientHeight, behavior })
  }, [page])

  const onScroll = () => {
    onMove?.()
    const place = placeInSight()
    const next = Math.round(place)
    if (next === current.current) heading.current = undefined
    else if (heading.current === undefined && isChosen(place, current.current)) {
      chosen.current = next
      onPageChange(next)
    }
  }
  // From here on the reader moves the pages.
  const takeOver = () => {
    heading.current = undefined
  }

  return createElement(
    'div',
    {
      ref: room,
      role: 'region',
      tabIndex: 0,
      'aria-label': label,
      className: 'pager',
      onScroll,
      onPointerDown: takeOver,
      onWheel: takeOver,
      style: roomStyle,
    },
    createElement(
      'div',
      { style: { position: 'relative', height: `${pages * 100}%` } },
      // Browsers stop at pages only: an empty one lets a quick finger pass.
      [page - 2, page - 1, page, page + 1, page + 2].map((each) =>
        createElement(
          'div',
          {
            key: each,
            inert: each !== page,
            style: { ...pageStyle, top: `${((each + endlessly) / pages) * 100}%` },
          },
          isDrawn(each) && renderPage(each),
        ),
      ),
    ),
  )
}

const roomStyle = {
  flex: 1,
  minHeight: 0,
  overflowY: 'auto',
  overflowX: 'hidden',
  scrollSnapType: 'y mandatory',
  overscrollBehaviorY: 'contain',
  scrollbarWidth: 'none',
}

const pageStyle = {
  position: 'absolute',
  width: '100%',
  height: `${100 / pages}%`,
  display: 'flex',
  flexDirection: 'column',
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
  contain: 'strict',
}
