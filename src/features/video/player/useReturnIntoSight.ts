import { type RefObject, useEffect, useRef } from 'react'
import { Dimensions, type ViewInstance } from 'react-native'
import { useListMover } from '@/ui/lists/ListMover'
import type { VideoPlayback } from './VideoPlayback'

/**
 * A film that plays on as it comes back from the phone's own small window finds its place before the reader: out of sight
 * it would wait. Whoever has closed the window has paused it, and reads on where they are. For observers.
 */
export function useReturnIntoSight(
  place: RefObject<ViewInstance | null>,
  playback: VideoPlayback,
  isSeen: boolean,
) {
  const moveList = useListMover()
  const { isFloating } = playback
  const wasFloating = useRef(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when it comes back
  useEffect(() => {
    const isBack = wasFloating.current && !isFloating
    wasFloating.current = isFloating
    if (!isBack || isSeen) return
    place.current?.measureInWindow((_x, top, _width, height) => {
      const middle = Dimensions.get('window').height / 2
      if (playback.wantsToPlay) moveList(top + height / 2 - middle)
    })
  }, [isFloating])
}
