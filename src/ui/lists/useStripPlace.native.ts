import { useContext, useState } from 'react'
import type { ScrollViewProps } from 'react-native'
import { RowOfList } from './RowOfList'

/**
 * What moves sideways in a row comes back where its reader has left it, as with `useRowState`, but is drawn no more often.
 * Where there may be several in a row, each has a `name`.
 */
export function useStripPlace(name = 'strip'): Pick<ScrollViewProps, 'contentOffset' | 'onScroll'> {
  const row = useContext(RowOfList)
  const key = `${row?.name} ${name}`
  const [contentOffset] = useState(() => ({ x: Number(row?.kept.get(key) ?? 0), y: 0 }))
  return {
    contentOffset,
    onScroll: ({ nativeEvent }) => void row?.kept.set(key, nativeEvent.contentOffset.x),
  }
}
