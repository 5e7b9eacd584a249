import { createElement, useEffect, useLayoutEffect, useRef } from 'react'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { type EndlessPagerProps, endlessly } from './EndlessPagerProps'

const pages = 2 * endlessly + 1

/** Pages one below the other that follow the finger. Only the current one and its neighbours are there. */
export function EndlessPager({ page, onPageChange, renderPage, label }: EndlessPagerProps) {
  const room = useRef<HTMLDivElement>(null)
  const current = useRef(page)
  /** Set while the pager glides by itself, so that the pages passed by are not chosen. */
  const heading = useRef<number>(undefined)
  current.current = page

  const pageInSight = () => {
    const { scrollTop, clientHeight } = room.current!
    return Math.round(scrollTop / clientHeight) - endlessly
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
    const element = room.current!
    if (element.clientHeight === 0 || pageInSight() === page) return
    heading.current = page
    const isNear = Math.abs(pageInSight() - page) === 1
    const behavior = isNear && !prefersCalm() ? 'smooth' : 'instant'
    element.scrollTo({ top: (page + endlessly) * element.clientHeight, behavior })
  }, [page])

  const onScroll = () => {
    const next = pageInSight()
    if (next === current.current) heading.current = undefined
    else if (heading.current === undefined) onPageChange(next)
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
      [page - 1, page, page + 1].map((each) =>
        createElement(
          'div',
          {
            key: each,
            inert: each !== page,
            style: { ...pageStyle, top: `${((each + endlessly) / pages) * 100}%` },
          },
          renderPage(each),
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
