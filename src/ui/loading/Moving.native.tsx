import { useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import type { Look, MovingProps } from './MovingProps'

/** Moves for as long as it is there, unless the reader has asked the phone for less movement. */
export function Moving({
  moments,
  duration,
  delay = 0,
  alternates = false,
  easing = 'inOut',
  isMoving = true,
  style,
  children,
}: MovingProps) {
  const progress = useRef(new Animated.Value(0)).current
  const [width, setWidth] = useState(0)

  useEffect(() => {
    if (!isMoving) return
    let loop: Animated.CompositeAnimation | undefined
    const go = (toValue: number) =>
      Animated.timing(progress, { toValue, duration, easing: Easing.linear, useNativeDriver: true })
    const timer = setTimeout(() => {
      if (prefersCalm()) return
      loop = Animated.loop(alternates ? Animated.sequence([go(1), go(0)]) : go(1))
      loop.start()
    }, delay)
    return () => {
      clearTimeout(timer)
      loop?.stop()
      progress.setValue(0)
    }
  }, [progress, duration, delay, alternates, isMoving])

  const along = (pick: (look: Look) => number) => {
    const points = moments.map(([at, look]) => [at, pick(look)] as const)
    const way = easing === 'linear' ? points : rounded(points)
    return progress.interpolate({
      inputRange: way.map(([at]) => at),
      outputRange: way.map(([, value]) => value),
    })
  }
  return (
    <Animated.View
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
      style={[
        style,
        {
          opacity: along(({ opacity = 1 }) => opacity),
          transform: [
            { translateX: along(({ shiftX = 0 }) => shiftX * width) },
            { translateY: along(({ translateY = 0 }) => translateY) },
            { scaleY: along(({ scaleY = 1 }) => scaleY) },
          ],
        },
      ]}
    >
      {children}
    </Animated.View>
  )
}

const inOut = Easing.bezier(0.42, 0, 0.58, 1)
const steps = 8

/** The phone's own side moves in straight lines only, so a curve is drawn with many short ones. */
function rounded(points: readonly (readonly [at: number, value: number])[]) {
  return points.flatMap(([at, value], index) => {
    const next = points[index + 1]
    if (!next) return [[at, value] as const]
    return Array.from({ length: steps }, (_, step) => {
      const part = step / steps
      return [at + (next[0] - at) * part, value + (next[1] - value) * inOut(part)] as const
    })
  })
}
