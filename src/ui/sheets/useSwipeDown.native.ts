import { type RefObject, useRef } from 'react'
import { PanResponder, type ViewInstance, type ViewProps } from 'react-native'

/** Lets a finger on the sheet's head send the sheet away. */
export function useSwipeDown(_sheet: RefObject<ViewInstance | null>, onClose: () => void): ViewProps {
  const close = useRef(onClose)
  close.current = onClose
  const { panHandlers } = useRef(
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => dy > 8 && dy > Math.abs(dx),
      onPanResponderRelease: (_event, { dy, vy }) => {
        if (dy > 60 || vy > 0.5) close.current()
      },
    }),
  ).current
  return panHandlers
}
