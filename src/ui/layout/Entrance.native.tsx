import { useEffect, useRef } from 'react'
import { Animated, Easing } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import type { EntranceProps } from './EntranceProps'

/** Lets its content fade in once, when it is first drawn. */
export function Entrance({ duration, rise = 0, style, children }: EntranceProps) {
  const progress = useRef(new Animated.Value(0)).current
  useEffect(() => {
    Animated.timing(progress, {
      toValue: 1,
      duration: prefersCalm() ? 0 : duration,
      easing: Easing.bezier(0, 0, 0.58, 1),
      useNativeDriver: true,
    }).start()
  }, [progress, duration])
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [rise, 0] })
  return (
    <Animated.View style={[style, { opacity: progress, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  )
}
