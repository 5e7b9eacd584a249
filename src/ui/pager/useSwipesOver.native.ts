import { useMemo, useRef } from 'react'
import { PanResponder, type ViewInstance } from 'react-native'

/** A finger that taps moves less. */
const meant = 24

/** For what lies over an endless pager, and is none of its pages: whoever swipes there turns them all the same. */
export function useSwipesOver(onTurn: (by: 1 | -1) => void) {
  const room = useRef<ViewInstance>(null)
  const turn = useRef(onTurn)
  turn.current = onTurn
  const movements = useMemo(
    () =>
      PanResponder.create({
        // A button below the finger is none then; a slider keeps one that has moved along it.
        onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.abs(dy) > Math.max(meant, Math.abs(dx)),
        onPanResponderRelease: (_, { dy }) => turn.current(dy < 0 ? 1 : -1),
      }).panHandlers,
    [],
  )
  return { ref: room, ...movements }
}
