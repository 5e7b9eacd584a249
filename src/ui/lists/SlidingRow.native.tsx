import { useImperativeHandle, useRef } from 'react'
import { Animated, Easing } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { glideTime, type SlidingRowProps } from './SlidingRowProps'

/** A row of a list that can be pushed out of its place without being drawn anew. */
export function SlidingRow({
  ref,
  isSideways = false,
  onLength,
  time = glideTime,
  style,
  children,
}: SlidingRowProps) {
  const place = useRef(new Animated.Value(0)).current
  useImperativeHandle(ref, () => ({
    moveTo(offset, isGliding = false) {
      place.stopAnimation()
      if (!isGliding || prefersCalm()) return place.setValue(offset)
      Animated.timing(place, {
        toValue: offset,
        duration: time,
        easing: Easing.out(Easing.quad),
        useNativeDriver: true,
      }).start()
    },
  }))
  return (
    <Animated.View
      onLayout={({ nativeEvent: { layout } }) => onLength(isSideways ? layout.width : layout.height)}
      style={[style, { transform: [isSideways ? { translateX: place } : { translateY: place }] }]}
    >
      {children}
    </Animated.View>
  )
}
