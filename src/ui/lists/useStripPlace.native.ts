import { useContext, useState } from 'react'
import type { ScrollViewProps } from 'react-native'
import { RowOfList } from './RowOfList'

type StripPlace = Pick<ScrollViewProps, 'contentOffset' | 'onScroll' | 'nestedScrollEnabled'>

/**
 * What moves sideways in a row comes back where its reader has left it, as with `useRowState`, but is drawn no more often.
 * Where there may be several in a row, each has a `name`.
 */
export function useStripPlace(name = 'strip'): StripPlace {
  const row = useContext(RowOfList)
  const key = `${row?.name} ${name}`
  const [contentOffset] = useState(() => ({ x: Number(row?.kept.get(key) ?? 0), y: 0 }))
  return {
    contentOffset,
    // Otherwise Android's finger turns the page with all its sections, not the strip.
    nestedScrollEnabled: true,
    onScroll: ({ nativeEvent }) => void row?.kept.set(key, nativeEvent.contentOffset.x),
  }
}
