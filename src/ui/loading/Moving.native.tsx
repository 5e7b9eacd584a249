import { useEffect, useMemo, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { unknownWidth } from '../layout/TransitionProps'
import { useIsPageOnTop } from '../sheets/LayerRoom'
import { briefCycles, type Look, type MovingProps } from './MovingProps'

/** Moves for as long as it can be seen, unless the reader has asked the phone for less movement. */
export function Moving({
  moments,
  duration,
  delay = 0,
  alternates = false,
  easing = 'inOut',
  isBrief = false,
  isMoving = true,
  style,
  children,
}: MovingProps) {
  const progress = useRef(new Animated.Value(0)).current
  const [width, setWidth] = useState(unknownWidth)
  const isOnTop = useIsPageOnTop()

  useEffect(() => {
    if (!isMoving || !isOnTop) return
    let loop: Animated.CompositeAnimation | undefined
    const timer = setTimeout(() => {
      if (prefersCalm()) return
      // A single movement, so that the phone repeats it alone. After each part of a sequence it would ask our code.
      const cycle = alternates ? 2 * duration : duration
      loop = Animated.loop(
        Animated.timing(progress, {
          toValue: 1,
          duration: cycle,
          easing: Easing.linear,
          useNativeDriver: true,
        }),
        { iterations: isBrief ? briefCycles(cycle) : -1 },
      )
      loop.start()
    }, delay)
    return () => {
      clearTimeout(timer)
      loop?.stop()
      progress.setValue(0)
    }
  }, [progress, duration, delay, alternates, isBrief, isMoving, isOnTop])

  const movesAside = moments.some(([, { shiftX }]) => shiftX !== undefined)
  // Only what moves: a page that is loading has twenty of these at once.
  const look = useMemo(() => {
    const cycle = alternates ? thereAndBack(moments) : moments
    const along = (name: keyof Look, rest: number, unit = 1) => {
      if (moments.every(([, look]) => look[name] === undefined)) return undefined
      const points = cycle.map(([at, look]) => [at, (look[name] ?? rest) * unit] as const)
      const way = easing === 'linear' ? points : rounded(points)
      return progress.interpolate({
        inputRange: way.map(([at]) => at),
        outputRange: way.map(([, value]) => value),
      })
    }
    const translateX = along('shiftX', 0, width)
    const translateY = along('translateY', 0)
    const scale = along('scale', 1)
    const scaleY = along('scaleY', 1)
    const transform = [
      ...(translateX ? [{ translateX }] : []),
      ...(translateY ? [{ translateY }] : []),
      ...(scale ? [{ scale }] : []),
      ...(scaleY ? [{ scaleY }] : []),
    ]
    return { opacity: along('opacity', 1), ...(transform.length > 0 && { transform }) }
  }, [moments, alternates, easing, progress, width])
  return (
    <Animated.View
      onLayout={movesAside ? (event) => setWidth(event.nativeEvent.layout.width) : undefined}
      style={[style, look]}
    >
      {children}
    </Animated.View>
  )
}

function thereAndBack(moments: MovingProps['moments']): MovingProps['moments'] {
  const there = moments.map(([at, look]) => [at / 2, look] as const)
  const back = there.map(([at, look]) => [1 - at, look] as const).reverse()
  return [...there, ...back.filter(([at]) => at > 0.5)]
}

const inOut = Easing.bezier(0.42, 0, 0.58, 1)
const steps = 8
const curve = Array.from({ length: steps }, (_, step) => [step / steps, inOut(step / steps)] as const)

/** The phone's own side moves in straight lines only, so a curve is drawn with many short ones. */
function rounded(points: readonly (readonly [at: number, value: number])[]) {
  return points.flatMap(([at, value], index) => {
    const next = points[index + 1]
    if (!next) return [[at, value] as const]
    return curve.map(([part, way]) => [at + (next[0] - at) * part, value + (next[1] - value) * way] as const)
  })
}
