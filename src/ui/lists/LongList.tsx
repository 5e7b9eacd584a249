import {
  createElement,
  memo,
  type ReactElement,
  type ReactNode,
  startTransition,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { flushSync } from 'react-dom'
import { whenIdle } from '@/core/async/whenIdle'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { engine } from '@/platform/engine/engine'
import { useEndRoom } from '@/ui/layout/FootRoom'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { holdPlace } from './holdPlace'
import type { LongListProps } from './LongListProps'
import { findLandmark, placeIn } from './landmarks'
import { PullToRefresh } from './PullToRefresh'
import { SteadyRows } from './SteadyRows'
import { useGoneRows } from './useGoneRows'
import { useNearRows } from './useNearRows'

export type { LongListHandle } from './LongListProps'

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
  rowsOnScreen = 6,
  onEndReached,
  onRefresh,
  onScroll,
  label,
  ref,
}: LongListProps<Item>): ReactElement {
  const scroller = useRef<HTMLDivElement>(null)
  const end = useRef<HTMLDivElement>(null)
  const endRoom = useEndRoom()
  // One screen is made at once; the rest follows while the browser has nothing better to do, or the reader comes near.
  const [made, setMade] = useState(rowsOnScreen)
  const [before, setBefore] = useState(items)
  if (before !== items) {
    setBefore(items)
    // What comes above leaves those that are there, and the reader among them.
    const names = before.slice(0, made).map(keyOf)
    const last = items.map((item, index) => names.includes(keyOf(item, index))).lastIndexOf(true)
    if (last >= made) setMade(last + 1)
  }
  const isComplete = made >= items.length
  useNearRows(scroller, items, made, isComplete)
  useGoneRows(items.length)

  // biome-ignore lint/correctness/useExhaustiveDependencies: every pause makes some rows and waits for the next
  useEffect(() => {
    if (isComplete) return
    return whenIdle(() => startTransition(() => setMade((count) => count + Math.ceil(rowsOnScreen / 2))))
  }, [isComplete, made])

  const reachEnd = useRef(onEndReached)
  reachEnd.current = onEndReached
  // Looked at again whenever rows were added: an end that stays in view must ask once more.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the number of rows is the reason to look again
  useEffect(() => {
    if (!end.current) return
    const watcher = new IntersectionObserver(
      (changes) => {
        // A busy browser tells of several changes at once; the last one holds.
        if (!changes.at(-1)?.isIntersecting) return
        if (isComplete) reachEnd.current?.()
        else setMade((count) => count + rowsOnScreen)
      },
      // An end that the reader has flung past counts as well.
      { root: scroller.current, rootMargin: '1000000px 0px 1200px 0px' },
    )
    watcher.observe(end.current)
    return () => watcher.disconnect()
  }, [isComplete, items.length, !isComplete && made])

  /** Made for the occasion when the reader has not come that far yet. */
  const rowNamed = (name: string) => {
    const index = items.findIndex((item, position) => keyOf(item, position) === name)
    if (index < 0) return undefined
    if (index >= made) flushSync(() => setMade(index + rowsOnScreen))
    return scroller.current?.querySelector(`:scope > [data-row="${CSS.escape(name)}"]`)
  }

  useImperativeHandle(ref, () => ({
    scrollTo: (top, animated = !prefersCalm()) =>
      scroller.current?.scrollTo({ top, behavior: animated ? 'smooth' : 'instant' }),
    place: () => {
      const list = scroller.current
      if (!list || list.scrollTop <= 0) return undefined
      return placeIn(list)
    },
    returnTo: (first) => {
      const list = scroller.current
      const place = rowNamed(first.row) ? first : first.next
      const row = place && rowNamed(place.row)
      if (list && row) holdPlace(list, findLandmark(list, place) ?? row, () => place.offset)
    },
    reveal: (name) => {
      const row = rowNamed(name)
      if (row && seenPart(row, scroller.current!) < 0.35)
        row.scrollIntoView({ behavior: prefersCalm() ? 'instant' : 'smooth', block: 'center' })
    },
  }))

  const list = createElement(
    'div',
    {
      ref: scroller,
      'data-list': '',
      // Scrolling with the arrow keys needs a place that can hold the focus.
      tabIndex: 0,
      role: label ? 'region' : undefined,
      'aria-label': useTranslated(label),
      onScroll: onScroll && (() => onScroll(scroller.current!.scrollTop)),
      style: {
        flex: 1,
        minHeight: 0,
        position: 'relative',
        overflowY: 'auto',
        overflowX: 'hidden',
        overscrollBehaviorY: 'contain',
        // What takes the focus comes clear of what floats over the foot.
        scrollPaddingBottom: endRoom,
        outlineOffset: -2,
        display: 'flex',
        flexDirection: 'column',
      },
    },
    header,
    items.slice(0, made).map((item, index) => {
      const key = keyOf(item, index)
      return (
        <ListRow
          key={key}
          name={key}
          item={item}
          index={index}
          estimatedHeight={estimatedHeight}
          isOnFirstScreen={index < rowsOnScreen}
          renderItem={renderItem as (item: unknown, index: number) => ReactNode}
        />
      )
    }),
    createElement('div', { ref: end, style: { flexShrink: 0, height: 1 } }),
    !isComplete &&
      createElement('div', { style: { flexShrink: 0, height: (items.length - made) * estimatedHeight } }),
    isComplete && footer,
    endRoom > 0 && createElement('div', { style: { flexShrink: 0, height: endRoom } }),
  )
  const keptList = (
    <SteadyRows scroller={scroller} items={items}>
      {list}
    </SteadyRows>
  )
  return onRefresh ? (
    <PullToRefresh scroller={scroller} onRefresh={onRefresh}>
      {keptList}
    </PullToRefresh>
  ) : (
    keptList
  )
}

function seenPart(row: Element, list: Element): number {
  const { top, bottom, height } = row.getBoundingClientRect()
  const room = list.getBoundingClientRect()
  return (Math.min(bottom, room.bottom) - Math.max(top, room.top)) / (height || 1)
}

interface ListRowProps {
  name: string
  item: unknown
  index: number
  estimatedHeight: number
  /** Drawn with the first frame; the browser would look at it only for the second. */
  isOnFirstScreen: boolean
  renderItem: (item: unknown, index: number) => ReactNode
}

/** Stays as it is while others are added below it. */
const ListRow = memo(function ListRow({
  name,
  item,
  index,
  estimatedHeight,
  isOnFirstScreen,
  renderItem,
}: ListRowProps) {
  // As it began: Firefox leaves a far row blank that becomes visible since what stood above it is gone.
  // And where nobody else keeps the reader's line, no row above it may be of another height than it seemed.
  const [contentVisibility] = useState(isOnFirstScreen || !engine.keepsLine() ? 'visible' : 'auto')
  const style = {
    flexShrink: 0,
    display: 'flex',
    flexDirection: 'column',
    contain: 'layout paint style',
    // Room for the ring around a card that has the focus.
    overflowClipMargin: '4px',
    contentVisibility,
    containIntrinsicSize: `auto ${estimatedHeight}px`,
  }
  return createElement('div', { 'data-row': name, style }, renderItem(item, index))
})
