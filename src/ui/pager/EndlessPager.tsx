import {
  createElement,
  type KeyboardEvent,
  memo,
  useDeferredValue,
  useEffect,
  useLayoutEffect,
  useRef,
} from 'react'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { engine } from '@/platform/engine/engine'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { type EndlessPagerProps, endlessly, isChosen, nextOnes, pagesInPlaces } from './EndlessPagerProps'
import { movesInside } from './movesInside'
import { useWheelTurns } from './useWheelTurns'

const pages = 2 * endlessly + 1
const turns: Record<string, number> = { ArrowDown: 1, ArrowUp: -1 }

/** Browsers round every length that they tell. Of one page's that would be half a page a thousand pages on; of all together it is nothing. */
const heightOf = (room: HTMLElement) => room.scrollHeight / pages

/** Pages one below the other that follow the finger. Only the current one and its neighbours are there. */
export function EndlessPager(props: EndlessPagerProps) {
  const { page, onPageChange, onMove, renderPage, reach = nextOnes, label } = props
  const room = useRef<HTMLDivElement>(null)
  const current = useRef(page)
  /** Set while the pager glides by itself, so that the pages passed by are not chosen. */
  const heading = useRef<number>(undefined)
  /** The last page that the reader has turned to. They may be on their way to the next before this one is drawn. */
  const chosen = useRef(page)
  current.current = page
  /** How high the pages were when the pager last found its place. */
  const height = useRef(0)
  const places = pagesInPlaces(page, useDeferredValue(page), reach)

  const placeInSight = () => room.current!.scrollTop / heightOf(room.current!) - endlessly

  // Also when the device is turned: the same page stays before the reader.
  useLayoutEffect(() => {
    const element = room.current!
    let isHeld = false
    const settle = () => {
      height.current = heightOf(element)
      // Chromium measures a swipe that is under way by the former pages, and would leave some out.
      if (isHeld) element.style.scrollSnapType = 'none'
      element.scrollTo({ top: (chosen.current + endlessly) * height.current, behavior: 'instant' })
    }
    // At once: the browser would begin with the first page that it finds, and take that for the reader's choice.
    settle()
    const watcher = new ResizeObserver(settle)
    watcher.observe(element)
    const onTouch = ({ touches }: TouchEvent) => {
      isHeld = touches.length > 0
      if (!isHeld) element.style.scrollSnapType = roomStyle.scrollSnapType
    }
    for (const type of ['touchstart', 'touchend', 'touchcancel'] as const)
      element.addEventListener(type, onTouch, { passive: true })
    return () => watcher.disconnect()
  }, [])

  // biome-ignore lint/correctness/useExhaustiveDependencies: a button on the page that went can't keep the keyboard
  useLayoutEffect(() => {
    const element = room.current!
    if (document.activeElement?.closest('[inert]') && element.contains(document.activeElement))
      element.focus({ preventScroll: true })
  }, [page])

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new page moves the pager
  useEffect(() => {
    // The reader's own choice lies before them. To ask where would have the browser lay out the new pages right here.
    if (chosen.current === page) return
    const element = room.current!
    const shown = Math.round(placeInSight())
    if (heightOf(element) === 0 || shown === page) return
    chosen.current = page
    heading.current = page
    const isNear = Math.abs(shown - page) === 1
    const behavior = isNear && !prefersCalm() ? 'smooth' : 'instant'
    element.scrollTo({ top: (page + endlessly) * heightOf(element), behavior })
  }, [page])

  const onScroll = () => {
    // The device was turned, also under a finger: what is in sight now is nobody's choice.
    if (heightOf(room.current!) !== height.current) return
    onMove?.()
    const place = placeInSight()
    const next = Math.round(place)
    if (next === current.current) {
      heading.current = undefined
      chosen.current = next
    } else if (heading.current === undefined && chosen.current !== next && isChosen(place, current.current)) {
      chosen.current = next
      // What the page needs now would hold up the last step of its movement.
      setTimeout(() => room.current && chosen.current === next && onPageChange(next))
    }
  }
  // From here on the reader moves the pages.
  const takeOver = () => {
    heading.current = undefined
  }

  useWheelTurns(room, (by) => {
    takeOver()
    const element = room.current!
    element.scrollTo({
      top: (chosen.current + by + endlessly) * heightOf(element),
      behavior: prefersCalm() ? 'instant' : 'smooth',
    })
  })

  /** Where a page is no whole number of the screen's pixels high, Firefox would stay for ever at the one that it has reached. */
  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    const { key, defaultPrevented, altKey, ctrlKey, metaKey, shiftKey } = event
    const by = turns[key]
    const target = event.target as HTMLElement
    if (!by || defaultPrevented || altKey || ctrlKey || metaKey || shiftKey) return
    if (target.matches('input, textarea') || movesInside(target, room.current!, by)) return
    event.preventDefault()
    onPageChange(current.current + by)
  }

  return createElement(
    'div',
    {
      ref: room,
      role: 'region',
      tabIndex: 0,
      'aria-label': useTranslated(label),
      className: 'pager',
      onScroll,
      onKeyDown,
      onPointerDown: takeOver,
      style: roomStyle,
    },
    createElement('div', { style: allStyle }),
    // Browsers stop at these only: the farthest let a quick finger pass.
    engine.keepsStop() ? [page - 2, page - 1, page, page + 1, page + 2].map(stopAt) : createElement(AllStops),
    places.map((each, place) =>
      createElement(
        'div',
        { key: place, inert: each !== page, style: { ...pageStyle, top: topOf(each) } },
        renderPage(each),
      ),
    ),
  )
}

const stopAt = (page: number) =>
  createElement('div', { key: page, style: { ...stopStyle, top: topOf(page) } })

const AllStops = memo(() => Array.from({ length: pages }, (_, place) => stopAt(place - endlessly)))

/** In whole heights of the room: a hair's breadth beside, Firefox takes for the next page what the reader is at. */
const topOf = (page: number) => `${(page + endlessly) * 100}%`

const roomStyle = {
  position: 'relative',
  flex: 1,
  minHeight: 0,
  overflowY: 'auto',
  overflowX: 'hidden',
  scrollSnapType: 'y mandatory',
  overscrollBehaviorY: 'contain',
  scrollbarWidth: 'none',
}

/** As high as all pages. Safari would forget how high the room is for what stands in its flow. */
const allStyle = { position: 'absolute', top: 0, width: '100%', height: `${pages * 100}%` }
const placeStyle = { position: 'absolute', width: '100%', height: '100%', contain: 'strict' }
const stopStyle = { ...placeStyle, scrollSnapAlign: 'start', scrollSnapStop: 'always' }
const pageStyle = { ...placeStyle, display: 'flex', flexDirection: 'column' }
