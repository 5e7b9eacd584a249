import { createElement, useLayoutEffect, useRef } from 'react'
import { type EndlessPagerProps, endlessly } from './EndlessPagerProps'

const pages = 2 * endlessly + 1

/** Pages one below the other that follow the finger. Only the current one and its neighbours are there. */
export function EndlessPager({ page, onPageChange, renderPage, label }: EndlessPagerProps) {
  const room = useRef<HTMLDivElement>(null)
  const current = useRef(page)
  current.current = page

  // Also when the device is turned: the same page stays before the reader.
  useLayoutEffect(() => {
    const element = room.current!
    const watcher = new ResizeObserver(() =>
      element.scrollTo({ top: (current.current + endlessly) * element.clientHeight, behavior: 'instant' }),
    )
    watcher.observe(element)
    return () => watcher.disconnect()
  }, [])

  const onScroll = () => {
    const { scrollTop, clientHeight } = room.current!
    const next = Math.round(scrollTop / clientHeight) - endlessly
    if (next !== current.current) onPageChange(next)
  }

  return createElement(
    'div',
    { ref: room, role: 'region', tabIndex: 0, 'aria-label': label, onScroll, style: roomStyle },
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
