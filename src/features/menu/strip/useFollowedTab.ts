import { useCallback, useEffect, useRef } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'
import type { PagerPosition } from '@/ui/pager/PagerPosition'
import { rectAt, scrollToShow, tabRects } from './stripGeometry'
import type { UnderlineHandle } from './Underline'

interface FollowedTab {
  count: number
  selected: number
  /** Room on both sides of each label. */
  padding: number
  /** Where the pages stand between two sections while the reader swipes. */
  position?: PagerPosition
}

/** Keeps the underline under the current tab and the tab in view, without a render. */
export function useFollowedTab({ count, selected, padding, position }: FollowedTab) {
  const list = useRef<ScrollView>(null)
  const underline = useRef<UnderlineHandle>(null)
  const measures = useRef({ widths: [] as number[], viewport: 0, offset: 0 }).current
  const place = useRef(selected)

  const follow = useCallback(
    (current: number) => {
      place.current = current
      const { widths, viewport, offset } = measures
      const isMeasured = viewport > 0 && widths.length >= count && !widths.slice(0, count).includes(0)
      if (!isMeasured) return
      const known = widths.slice(0, count)
      const rect = rectAt(current, tabRects(known, padding))
      underline.current?.place(rect)
      const content = known.reduce((sum, width) => sum + width, 0)
      const x = rect && scrollToShow(rect, { offset, viewport, content })
      if (x === undefined) return
      // Under a moving finger the strip keeps up; a choice glides.
      const isMoving = Math.abs(current - Math.round(current)) > 0.001
      if (isMoving) measures.offset = x
      list.current?.scrollTo({ x, animated: !isMoving && !prefersStill() })
    },
    [count, padding, measures],
  )

  useEffect(() => {
    if (!position) return follow(selected)
    follow(position.value)
    return position.listen(follow)
  }, [position, selected, follow])

  return {
    list,
    underline,
    onTabLayout: (index: number) => (event: LayoutChangeEvent) => {
      measures.widths[index] = event.nativeEvent.layout.width
      follow(place.current)
    },
    onListLayout: (event: LayoutChangeEvent) => {
      measures.viewport = event.nativeEvent.layout.width
      follow(place.current)
    },
    onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      measures.offset = event.nativeEvent.contentOffset.x
    },
  }
}

const prefersStill = () =>
  typeof matchMedia === 'function' && matchMedia('(prefers-reduced-motion: reduce)').matches
