import { useImperativeHandle, useRef } from 'react'
import { Animated, Easing } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { glideTime, type SlidingRowProps } from './SlidingRowProps'

/** A row of a list that can be pushed out of its place without being drawn anew. */
export function SlidingRow({ ref, onHeight, style, children }: SlidingRowProps) {
  const place = useRef(new Animated.Value(0)).current
  useImperativeHandle(ref, () => ({
    moveTo(y, isGliding = false) {
      place.stopAnimation()
      if (!isGliding || prefersCalm()) return place.setValue(y)
      Animated.timing(place, {
        toValue: y,
        duration: glideTime,
        easing: Easing.out(Easing.quad),
        useNativeDriver: true,
      }).start()
    },
  }))
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={[style, { transform: [{ translateY: place }] }]}
    >
      {children}
    </Animated.View>
  )
}
