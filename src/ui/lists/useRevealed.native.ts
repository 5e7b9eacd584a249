import { useEffect, useRef } from 'react'
import { Dimensions, type ViewInstance } from 'react-native'
import { useFootRoom } from '@/ui/layout/FootRoom'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { useListMover } from './ListMover'

/**
 * For what a reader opens in a list: it comes into sight if it lies below the screen. What was open before its row was taken
 * down and comes back with it moves nobody.
 */
export function useRevealed(isOpen: boolean) {
  const view = useRef<ViewInstance>(null)
  const wasOpen = useRef(isOpen)
  const covered = useFootRoom() + useSafeInsets().bottom
  const moveList = useListMover()
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when it opens
  useEffect(() => {
    const isNew = isOpen && !wasOpen.current
    wasOpen.current = isOpen
    if (!isNew) return
    view.current?.measureInWindow((_x, top, _width, height) => {
      const room = Dimensions.get('window').height - covered
      // Of a long one the beginning stays to be read.
      const below = Math.min(top + height - room, top - room / 4)
      if (below > 0) moveList(below)
    })
  }, [isOpen])
  return view
}
