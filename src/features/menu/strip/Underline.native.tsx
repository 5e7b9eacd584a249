import { useImperativeHandle, useRef } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import type { UnderlineProps } from './UnderlineProps'

const drawnWidth = 100
const glideTime = 180

/** The bar under the current tab. It is moved from outside, so that nothing is rendered while a finger moves. */
export function Underline({ color, ref }: UnderlineProps) {
  const left = useRef(new Animated.Value(0)).current
  const stretch = useRef(new Animated.Value(0)).current
  useImperativeHandle(ref, () => ({
    place(rect, glides = false) {
      const duration = glides && !prefersCalm() ? glideTime : 0
      const move = (value: Animated.Value, toValue: number) =>
        Animated.timing(value, {
          toValue,
          duration,
          easing: Easing.out(Easing.ease),
          useNativeDriver: true,
        }).start()
      move(left, rect?.left ?? 0)
      move(stretch, (rect?.width ?? 0) / drawnWidth)
    },
  }))
  const transform = [{ translateX: left }, { scaleX: stretch }]
  return <Animated.View pointerEvents="none" style={[styles.bar, { backgroundColor: color, transform }]} />
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: drawnWidth,
    height: 3,
    borderRadius: 1.5,
    transformOrigin: 'left',
  },
})
