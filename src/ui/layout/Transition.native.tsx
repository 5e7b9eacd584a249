import { useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import type { Motion, TransitionProps } from './TransitionProps'

const rest: Required<Motion> = { opacity: 1, translateY: 0, scale: 1, scaleX: 1 }

/** Moves its content to each new place that it is given. */
export function Transition({ from, to, duration, curve, onEnd, style, children }: TransitionProps) {
  const [values] = useState(() => {
    const start = { ...rest, ...(from ?? to) }
    return {
      opacity: new Animated.Value(start.opacity),
      translateY: new Animated.Value(start.translateY),
      scale: new Animated.Value(start.scale),
      scaleX: new Animated.Value(start.scaleX),
    }
  })
  const end = useRef(onEnd)
  end.current = onEnd
  const { opacity, translateY, scale, scaleX } = { ...rest, ...to }

  useEffect(() => {
    const easing = curve ? Easing.bezier(...curve) : Easing.linear
    const places = { opacity, translateY, scale, scaleX }
    const movement = Animated.parallel(
      (Object.keys(places) as (keyof Motion)[]).map((part) =>
        Animated.timing(values[part], { toValue: places[part], duration, easing, useNativeDriver: true }),
      ),
    )
    movement.start(({ finished }) => finished && end.current?.())
    return () => movement.stop()
  }, [values, opacity, translateY, scale, scaleX, duration, curve])

  const transform = [{ translateY: values.translateY }, { scale: values.scale }, { scaleX: values.scaleX }]
  return <Animated.View style={[style, { opacity: values.opacity, transform }]}>{children}</Animated.View>
}
