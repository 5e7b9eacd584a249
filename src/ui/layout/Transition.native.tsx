import { useEffect, useMemo, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { type Motion, type TransitionProps, unknownWidth } from './TransitionProps'

const rest: Required<Motion> = { opacity: 1, translateY: 0, shiftX: 0, scale: 1, scaleX: 1 }

/** Moves its content to each new place that it is given. */
export function Transition({ from, to, duration, curve, onEnd, style, children }: TransitionProps) {
  const [values] = useState(() => {
    const start = { ...rest, ...(from ?? to) }
    return {
      opacity: new Animated.Value(start.opacity),
      translateY: new Animated.Value(start.translateY),
      shiftX: new Animated.Value(start.shiftX),
      scale: new Animated.Value(start.scale),
      scaleX: new Animated.Value(start.scaleX),
    }
  })
  const end = useRef(onEnd)
  end.current = onEnd
  const [width, setWidth] = useState(unknownWidth)
  const { opacity, translateY, shiftX, scale, scaleX } = { ...rest, ...to }

  useEffect(() => {
    const easing = curve ? Easing.bezier(...curve) : Easing.linear
    const places = { opacity, translateY, shiftX, scale, scaleX }
    const movement = Animated.parallel(
      (Object.keys(places) as (keyof Motion)[]).map((part) =>
        Animated.timing(values[part], {
          toValue: places[part],
          // Who wants little movement sees what comes and goes, but not on its way.
          duration: part !== 'opacity' && prefersCalm() ? 0 : duration,
          easing,
          useNativeDriver: true,
        }),
      ),
    )
    movement.start(({ finished }) => finished && end.current?.())
    return () => movement.stop()
  }, [values, opacity, translateY, shiftX, scale, scaleX, duration, curve])

  const movesAside = to.shiftX !== undefined
  const translateX = useMemo(() => Animated.multiply(values.shiftX, width), [values, width])
  const transform = [
    ...(movesAside ? [{ translateX }] : []),
    { translateY: values.translateY },
    { scale: values.scale },
    { scaleX: values.scaleX },
  ]
  return (
    <Animated.View
      onLayout={movesAside ? (event) => setWidth(event.nativeEvent.layout.width) : undefined}
      style={[style, { opacity: values.opacity, transform }]}
    >
      {children}
    </Animated.View>
  )
}
