import { useEffect, useRef } from 'react'
import { Dimensions, type ViewInstance } from 'react-native'
import { useFootRoom } from '@/ui/layout/FootRoom'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { useListMover } from './ListMover'

/** For what a reader has just opened in a list: it comes into sight if it lies below the screen. */
export function useRevealed() {
  const view = useRef<ViewInstance>(null)
  const covered = useFootRoom() + useSafeInsets().bottom
  const moveList = useListMover()
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when it opens
  useEffect(() => {
    view.current?.measureInWindow((_x, top, _width, height) => {
      const room = Dimensions.get('window').height - covered
      // Of a long one the beginning stays to be read.
      const below = Math.min(top + height - room, top - room / 4)
      if (below > 0) moveList(below)
    })
  }, [])
  return view
}
