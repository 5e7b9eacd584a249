import { createElement, startTransition, useEffect, useRef, useState } from 'react'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { engine } from '@/platform/engine/engine'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { placeAt } from './PagerPosition'
import type { PagerProps } from './PagerProps'

/** Browsers round every length that they tell. Of one page's that would be more than a point some pages on. */
const widthOf = (room: HTMLElement) => room.scrollWidth / room.childElementCount

/** Pages side by side that follow the finger. A page is made when it is first near and stays as it was left. */
export function Pager({
  count,
  index,
  onIndexChange,
  renderPage,
  keyOf = String,
  share = 1,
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
  const isHeld = useRef(false)

  const make = (page: number) => {
    if (page < 0 || page >= count) return
    const key = keyOf(page)
    // Bit by bit: the pages move meanwhile.
    startTransition(() => setMade((before) => (before.has(key) ? before : new Set(before).add(key))))
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new index moves the pages
  useEffect(() => {
    make(index)
    if (share < 1) make(index + 1)
    const element = room.current
    if (!element) return
    const width = widthOf(element)
    const left = index * width
    const distance = Math.abs(element.scrollLeft - left)
    const glides = distance > 1 && distance <= width * 1.5 && !prefersCalm()
    if (distance > 1) {
      heading.current = index
      element.scrollTo({ left, behavior: glides ? 'smooth' : 'instant' })
    }
    current.current = index
    // Pages that glide tell their position themselves, from where they are now.
    if (!glides) position?.set(index)
  }, [index])

  // Turning the device changes the width of a page: the same page stays before the reader.
  useEffect(() => {
    const element = room.current
    if (!element) return
    const watcher = new ResizeObserver(() => {
      element.scrollTo({ left: current.current * widthOf(element), behavior: 'instant' })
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
    const place = placeAt(element.scrollLeft, widthOf(element))
    position?.set(place)
    if (heading.current === undefined) {
      make(Math.floor(place))
      make(Math.ceil(place))
    }
    waitForRest()
  }

  /** Where the browser doesn't say it, pages rest that have stood still for a moment with no finger on them. */
  const waitForRest = () => {
    clearTimeout(resting.current)
    if (!engine.tellsScrollEnd() && !isHeld.current) resting.current = setTimeout(onRest, 150)
  }
  const onTouch = ({ touches }: TouchEvent) => {
    isHeld.current = touches.length > 0
    waitForRest()
  }

  /** A finger that only pauses has not chosen yet: the browser says when the pages truly rest. */
  const onRest = () => {
    const element = room.current
    if (!element?.clientWidth) return
    if (heading.current !== undefined) {
      clearTimeout(resting.current)
      resting.current = setTimeout(arrive, 150)
      return
    }
    const page = Math.round(element.scrollLeft / widthOf(element))
    if (page === current.current) return
    current.current = page
    onIndexChange(page)
  }

  /**
   * A glide may be overtaken by the next one, which goes on by itself. What a finger has set moving just before outlasts
   * both in some browsers, and ends on a page that nobody chose.
   */
  const arrive = () => {
    const element = room.current
    if (!element || heading.current === undefined) return
    const left = heading.current * widthOf(element)
    if (Math.abs(element.scrollLeft - left) > 1) element.scrollTo({ left, behavior: 'instant' })
    else heading.current = undefined
  }

  const takeOver = () => {
    heading.current = undefined
  }

  return createElement(
    'div',
    {
      ref: room,
      role: label && 'region',
      // A page may hold nothing but words: then the arrow keys turn it from here.
      tabIndex: label ? 0 : undefined,
      'aria-label': useTranslated(label),
      'aria-description': useTranslated(count > 1 ? hint : undefined),
      onScroll,
      onScrollEnd: onRest,
      // From here on the reader moves the pages.
      onPointerDown: takeOver,
      onTouchStart: onTouch,
      onTouchEnd: onTouch,
      onWheel: takeOver,
      onKeyDown: takeOver,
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
            flex: `0 0 ${share * 100}%`,
            minWidth: 0,
            display: 'flex',
            flexDirection: 'column',
            scrollSnapAlign: 'start',
            scrollSnapStop: 'always',
            contain: 'strict',
            // The others are drawn once they come into sight.
            contentVisibility: isCurrent ? 'visible' : 'auto',
          },
        },
        made.has(key) || isCurrent ? renderPage(page, isCurrent) : null,
      )
    }),
  )
}
