import { type RefCallback, useCallback, useContext } from 'react'
import type { ViewInstance, ViewProps } from 'react-native'
import { RowOfList } from './RowOfList'

export function useLandmark(thing?: string): ViewProps {
  const row = useContext(RowOfList)
  const ref: RefCallback<ViewInstance> = useCallback(
    (view) => {
      if (!view || !row) return
      const landmark = { row: row.name, thing, view }
      row.landmarks.add(landmark)
      return () => void row.landmarks.delete(landmark)
    },
    [row, thing],
  )
  return { ref, collapsable: false } as ViewProps
}
