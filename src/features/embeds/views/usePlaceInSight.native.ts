import { type RefObject, useCallback } from 'react'
import { Dimensions, type ViewInstance } from 'react-native'
import { useListMover } from '@/ui/lists/ListMover'

/** Brings a place in a piece into sight, so many points below its upper edge. */
export function usePlaceInSight(box: RefObject<ViewInstance | null>) {
  const moveList = useListMover()
  return useCallback(
    (top: number, _height: number) =>
      box.current?.measureInWindow((_x, start) =>
        moveList(start + top - Dimensions.get('window').height / 4),
      ),
    [box, moveList],
  )
}
