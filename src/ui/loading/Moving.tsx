import { StyleSheet, View, type ViewStyle } from 'react-native'
import { briefCycles, type Look, type MovingProps } from './MovingProps'

/** Moves for as long as it is there, unless it is brief. The browser does it alone, without our scripts. */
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
  const motion = isMoving && {
    animationKeyframes: [Object.fromEntries(moments.map(([at, look]) => [`${at * 100}%`, cssOf(look)]))],
    animationDuration: `${duration}ms`,
    animationDelay: `${delay}ms`,
    animationTimingFunction: easing === 'linear' ? 'linear' : 'cubic-bezier(0.42, 0, 0.58, 1)',
    // There and back are two of them.
    animationIterationCount: !isBrief
      ? 'infinite'
      : alternates
        ? 2 * briefCycles(2 * duration)
        : briefCycles(duration),
    animationDirection: alternates ? 'alternate' : 'normal',
  }
  const atRest = cssOf(moments[0]![1])
  return (
    <View style={[style, StyleSheet.create({ it: { ...atRest, ...motion } as ViewStyle }).it]}>
      {children}
    </View>
  )
}

function cssOf({ opacity, scale = 1, scaleY = 1, translateY = 0, shiftX = 0 }: Look) {
  return {
    opacity,
    transform: `translate(${shiftX * 100}%, ${translateY}px) scale(${scale}, ${scale * scaleY})`,
  }
}
