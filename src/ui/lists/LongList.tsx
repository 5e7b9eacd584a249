import {
  createElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { PullToRefresh } from './PullToRefresh'

export interface LongListHandle {
  scrollTo(offset: number, animated?: boolean): void
  scrollToKey(key: string, animated?: boolean): void
}

export interface LongListProps<Item> {
  items: readonly Item[]
  keyOf: (item: Item, index: number) => string
  renderItem: (item: Item, index: number) => ReactNode
  header?: ReactNode
  footer?: ReactNode
  /** Height of a row before it was ever drawn; near is good enough. */
  estimatedHeight?: number
  onEndReached?: () => void
  /** Ends the pull when it resolves. */
  onRefresh?: () => Promise<unknown>
  onScroll?: (offset: number) => void
  /** The list's name for screen readers. */
  label?: string
  ref?: Ref<LongListHandle>
}

/** Rows that are made at once; the others follow while the browser has nothing better to do. */
const firstRows = 6
const rowsPerPause = 3

const whenIdle: (work: () => void) => () => void =
  typeof requestIdleCallback === 'function'
    ? (work) => {
        const id = requestIdleCallback(work, { timeout: 300 })
        return () => cancelIdleCallback(id)
      }
    : (work) => {
        const id = setTimeout(work, 16)
        return () => clearTimeout(id)
      }

/**
 * A list of any length and any mixture of rows. The browser leaves rows that are far away undrawn and remembers
 * their height, so a row costs only while it is near.
 */
export function LongList<Item>({
  items,
  keyOf,
  renderItem,
  header,
  footer,
  estimatedHeight = 300,
  onEndReached,
  onRefresh,
  onScroll,
  label,
  ref,
}: LongListProps<Item>): ReactElement {
  const scroller = useRef<HTMLDivElement>(null)
  const end = useRef<HTMLDivElement>(null)
  const [made, setMade] = useState(firstRows)
  const isComplete = made >= items.length

  useEffect(() => {
    if (isComplete) return
    return whenIdle(() => setMade((count) => count + rowsPerPause))
  }, [isComplete, made])

  const reachEnd = useRef(onEndReached)
  reachEnd.current = onEndReached
  // Looked at again whenever rows were added: an end that stays in view must ask once more.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the number of items is the reason to look again
  useEffect(() => {
    if (!end.current || !isComplete) return
    const watcher = new IntersectionObserver(
      ([entry]) => {
        if (entry?.isIntersecting) reachEnd.current?.()
      },
      { root: scroller.current, rootMargin: '0px 0px 1200px 0px' },
    )
    watcher.observe(end.current)
    return () => watcher.disconnect()
  }, [isComplete, items.length])

  useImperativeHandle(ref, () => ({
    scrollTo: (top, animated = true) =>
      scroller.current?.scrollTo({ top, behavior: animated ? 'smooth' : 'instant' }),
    scrollToKey: (key, animated = true) =>
      scroller.current
        ?.querySelector(`[data-row="${CSS.escape(key)}"]`)
        ?.scrollIntoView({ behavior: animated ? 'smooth' : 'instant', block: 'start' }),
  }))

  const rowStyle = { contentVisibility: 'auto', containIntrinsicSize: `auto ${estimatedHeight}px` }
  const list = createElement(
    'div',
    {
      ref: scroller,
      // Scrolling with the arrow keys needs a place that can hold the focus.
      tabIndex: 0,
      role: 'feed',
      'aria-label': label,
      'aria-busy': !isComplete,
      onScroll: onScroll && (() => onScroll(scroller.current!.scrollTop)),
      style: {
        flex: 1,
        minHeight: 0,
        overflowY: 'auto',
        overflowX: 'hidden',
        overscrollBehaviorY: 'contain',
        outline: 'none',
        display: 'flex',
        flexDirection: 'column',
      },
    },
    header,
    items.slice(0, made).map((item, index) => {
      const key = keyOf(item, index)
      return createElement(
        'div',
        { key, 'data-row': key, style: { flexShrink: 0, display: 'flex', flexDirection: 'column', ...rowStyle } },
        renderItem(item, index),
      )
    }),
    !isComplete && createElement('div', { style: { flexShrink: 0, height: (items.length - made) * estimatedHeight } }),
    createElement('div', { ref: end, style: { flexShrink: 0, height: 1 } }),
    isComplete && footer,
  )
  return onRefresh ? (
    <PullToRefresh scroller={scroller} onRefresh={onRefresh}>
      {list}
    </PullToRefresh>
  ) : (
    list
  )
}
