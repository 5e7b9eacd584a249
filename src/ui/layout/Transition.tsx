import { useEffect, useRef, useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import type { TransitionProps } from './TransitionProps'

/** Moves its content to each new place that it is given. */
export function Transition({ from, to, duration, curve, onEnd, style, children }: TransitionProps) {
  const [place, setPlace] = useState(from ?? to)
  const end = useRef(onEnd)
  end.current = onEnd
  const { opacity = 1, translateY = 0, shiftX = 0, scale = 1, scaleX = 1 } = to

  // biome-ignore lint/correctness/useExhaustiveDependencies: the numbers say when the place is a new one
  useEffect(() => {
    // The browser must have drawn the old place before it can move away from it.
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => setPlace(to))
    })
    const timer = setTimeout(() => end.current?.(), duration + 34)
    return () => {
      cancelAnimationFrame(frame)
      clearTimeout(timer)
    }
  }, [opacity, translateY, shiftX, scale, scaleX, duration])

  const motion = {
    opacity: place.opacity ?? 1,
    transform: `translate(${(place.shiftX ?? 0) * 100}%, ${place.translateY ?? 0}px) scale(${(place.scale ?? 1) * (place.scaleX ?? 1)}, ${place.scale ?? 1})`,
    transitionProperty: 'opacity, transform',
    transitionDuration: `${duration}ms`,
    transitionTimingFunction: curve ? `cubic-bezier(${curve.join(', ')})` : 'linear',
  }
  return <View style={[style, motion as ViewStyle]}>{children}</View>
}
