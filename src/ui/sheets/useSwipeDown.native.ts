import { type RefObject, use, useRef } from 'react'
import { Animated, PanResponder, type ViewInstance, type ViewProps } from 'react-native'
import { type LayerMotion, LayerMotionContext } from './layerMotion'

/** How far, or how fast, a sheet is pulled before letting go closes it. */
const enough = { points: 80, speed: 0.5 }

/** Lets a finger on the sheet's head pull the whole sheet down and away. */
export function useSwipeDown(_sheet: RefObject<ViewInstance | null>, onClose: () => void): ViewProps {
  const motion = use(LayerMotionContext)
  const latest = useRef({ motion, onClose })
  latest.current = { motion, onClose }
  return useRef(followFinger(() => latest.current)).current
}

function followFinger(latest: () => { motion?: LayerMotion; onClose: () => void }): ViewProps {
  const comeBack = () => {
    const { motion } = latest()
    if (motion) Animated.spring(motion.away, { toValue: 0, bounciness: 0, useNativeDriver: true }).start()
  }
  return PanResponder.create({
    // From the first touch on: once the layer itself has taken it, nothing inside is asked again.
    onStartShouldSetPanResponder: () => true,
    onPanResponderMove: (_event, { dy }) => {
      const { motion } = latest()
      if (motion?.height) motion.away.setValue(Math.max(0, dy) / motion.height)
    },
    onPanResponderRelease: (_event, { dy, vy }) => {
      if (dy <= enough.points && vy <= enough.speed) return comeBack()
      latest().onClose()
      // A sheet whose owner keeps it open comes back.
      setTimeout(comeBack, 300)
    },
    onPanResponderTerminate: comeBack,
  }).panHandlers
}
