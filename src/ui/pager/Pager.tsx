import { createElement, type ReactNode, useEffect, useRef, useState } from 'react'
import type { PagerPosition } from './PagerPosition'

export interface PagerProps {
  count: number
  index: number
  /** The reader has come to rest on another page. */
  onIndexChange: (index: number) => void
  renderPage: (index: number, isCurrent: boolean) => ReactNode
  keyOf?: (index: number) => string
  /** Follows the finger, for an underline or dots. */
  position?: PagerPosition
  /** Name and way of use for screen readers. */
  label?: string
  hint?: string
}

const reducesMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches

/** Pages side by side that follow the finger. A page is made when it is first near and stays as it was left. */
export function Pager({
  count,
  index,
  onIndexChange,
  renderPage,
  keyOf = String,
  position,
  label,
  hint,
}: PagerProps) {
  const room = useRef<HTMLDivElement>(null)
  const [made, setMade] = useState<ReadonlySet<string>>(() => new Set([keyOf(index)]))
  const current = useRef(index)
  /** Set while the app itself moves the pages, so that those passed by are not chosen. */
  const heading = useRef<number>(undefined)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)

  const make = (page: number) => {
    if (page < 0 || page >= count) return
    const key = keyOf(page)
    setMade((before) => (before.has(key) ? before : new Set(before).add(key)))
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new index moves the pages
  useEffect(() => {
    make(index)
    const element = room.current
    if (!element) return
    const left = index * element.clientWidth
    if (Math.abs(element.scrollLeft - left) > 1) {
      const isNear = Math.abs(element.scrollLeft - left) <= element.clientWidth * 1.5
      heading.current = index
      element.scrollTo({ left, behavior: isNear && !reducesMotion() ? 'smooth' : 'instant' })
    }
    current.current = index
    position?.set(index)
  }, [index])

  // Turning the device changes the width of a page: the same page stays before the reader.
  useEffect(() => {
    const element = room.current
    if (!element) return
    const watcher = new ResizeObserver(() => {
      element.scrollTo({ left: current.current * element.clientWidth, behavior: 'instant' })
    })
    watcher.observe(element)
    return () => {
      watcher.disconnect()
      clearTimeout(resting.current)
    }
  }, [])

  const onScroll = () => {
    const element = room.current
    if (!element?.clientWidth) return
    const place = element.scrollLeft / element.clientWidth
    position?.set(place)
    if (heading.current === undefined) {
      make(Math.floor(place))
      make(Math.ceil(place))
    }
    clearTimeout(resting.current)
    resting.current = setTimeout(() => {
      const page = Math.round(element.scrollLeft / element.clientWidth)
      const wasMoved = heading.current !== undefined
      heading.current = undefined
      if (page === current.current || wasMoved) return
      current.current = page
      onIndexChange(page)
    }, 80)
  }

  return createElement(
    'div',
    {
      ref: room,
      role: 'region',
      'aria-label': label,
      'aria-description': hint,
      onScroll,
      className: 'pager',
      style: {
        flex: 1,
        minHeight: 0,
        display: 'flex',
        overflowX: 'auto',
        overflowY: 'hidden',
        scrollSnapType: 'x mandatory',
        overscrollBehaviorX: 'contain',
        scrollbarWidth: 'none',
      },
    },
    Array.from({ length: count }, (_, page) => {
      const key = keyOf(page)
      const isCurrent = page === index
      return createElement(
        'div',
        {
          key,
          inert: !isCurrent,
          style: {
            flex: '0 0 100%',
            minWidth: 0,
            display: 'flex',
            flexDirection: 'column',
            scrollSnapAlign: 'start',
            scrollSnapStop: 'always',
            contain: 'strict',
            contentVisibility: 'auto',
          },
        },
        made.has(key) || isCurrent ? renderPage(page, isCurrent) : null,
      )
    }),
  )
}
