import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { Look, MovingProps } from './MovingProps'

/** Moves for as long as it is there. The browser does it alone, without our scripts. */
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
  const motion = isMoving && {
    animationKeyframes: [Object.fromEntries(moments.map(([at, look]) => [`${at * 100}%`, cssOf(look)]))],
    animationDuration: `${duration}ms`,
    animationDelay: `${delay}ms`,
    animationTimingFunction: easing === 'linear' ? 'linear' : 'cubic-bezier(0.42, 0, 0.58, 1)',
    animationIterationCount: 'infinite',
    animationDirection: alternates ? 'alternate' : 'normal',
  }
  const atRest = cssOf(moments[0]![1])
  return (
    <View style={[style, StyleSheet.create({ it: { ...atRest, ...motion } as ViewStyle }).it]}>
      {children}
    </View>
  )
}

function cssOf({ opacity, scaleY = 1, translateY = 0, shiftX = 0 }: Look) {
  return { opacity, transform: `translate(${shiftX * 100}%, ${translateY}px) scaleY(${scaleY})` }
}
