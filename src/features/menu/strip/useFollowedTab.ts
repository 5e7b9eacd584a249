import { useCallback, useEffect, useRef } from 'react'
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
} from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import type { PagerPosition } from '@/ui/pager/PagerPosition'
import { followSwipe, type Rest, rectAt, scrollToShow, tabRects } from './stripGeometry'
import type { UnderlineHandle } from './UnderlineProps'

interface FollowedTab {
  /** Of all tabs, in their order. */
  keys: readonly string[]
  selected: number
  /** Room on both sides of each label. */
  padding: number
  /** Where the pages stand between two sections while the reader swipes. */
  position?: PagerPosition
}

/** Keeps the underline under the current tab and the tab in view, without a render. */
export function useFollowedTab({ keys, selected, padding, position }: FollowedTab) {
  const list = useRef<ScrollViewInstance>(null)
  const underline = useRef<UnderlineHandle>(null)
  const measures = useRef({ widths: new Map<string, number>(), viewport: 0, offset: 0 }).current
  const place = useRef(selected)
  const rest = useRef<Rest>(undefined)
  /** The tab that a strip without pages has brought into view. */
  const shown = useRef<string>(undefined)

  const follow = useCallback(
    (current: number) => {
      const isChoice = Number.isInteger(current) && Math.abs(current - place.current) >= 1
      place.current = current
      const widths = keys.map((key) => measures.widths.get(key) ?? 0)
      const isMeasured = measures.viewport > 0 && widths.every(Boolean)
      if (!isMeasured) return
      const rects = tabRects(widths, padding)
      const rect = rectAt(current, rects)
      underline.current?.place(rect, isChoice)
      if (!rect) return

      const content = widths.reduce((sum, width) => sum + width, 0)
      const view = { viewport: measures.viewport, offset: measures.offset, content }
      const isMoving = Math.abs(current - Math.round(current)) > 0.001
      if (isMoving && rest.current) {
        const followed = followSwipe(current, rects, rest.current, view)
        rest.current = followed.rest
        if (Math.abs(followed.offset - measures.offset) < 1) return
        measures.offset = followed.offset
        list.current?.scrollTo({ x: followed.offset, animated: false })
        return
      }
      // Whoever arranges the sections looks at others meanwhile: with each change they would lose their place.
      const key = position ? undefined : keys[Math.round(current)]
      if (key !== undefined && key === shown.current) return
      shown.current = key
      const x = scrollToShow(rect, view)
      if (x !== undefined) list.current?.scrollTo({ x, animated: !prefersCalm() })
      rest.current = { index: Math.round(current), offset: x ?? measures.offset }
    },
    [keys, padding, measures, position],
  )

  const onTabWidth = useCallback(
    (key: string, width: number) => {
      measures.widths.set(key, width)
      follow(place.current)
    },
    [measures, follow],
  )

  useEffect(() => {
    if (!position) follow(selected)
  }, [position, selected, follow])

  // The pages say when they stand at a chosen section; until then they tell of the one before.
  useEffect(() => {
    if (!position) return
    follow(position.value)
    return position.listen(follow)
  }, [position, follow])

  return {
    list,
    underline,
    onTabWidth,
    onListLayout: (event: LayoutChangeEvent) => {
      measures.viewport = event.nativeEvent.layout.width
      // On a turned phone the open section may be out of sight.
      shown.current = undefined
      follow(place.current)
    },
    onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      measures.offset = event.nativeEvent.contentOffset.x
      // The reader may have moved the strip: the next swipe starts from what is seen.
      const isResting = Number.isInteger(place.current)
      if (isResting && rest.current) rest.current = { ...rest.current, offset: measures.offset }
    },
  }
}
