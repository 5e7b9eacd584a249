import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { EntranceProps } from './EntranceProps'

/** Lets its content fade in once, when it is first drawn. */
export function Entrance({ duration, rise = 0, style, children }: EntranceProps) {
  const motion = {
    animationKeyframes: [
      { '0%': { opacity: 0, transform: `translateY(${rise}px)` }, '100%': { opacity: 1, transform: 'none' } },
    ],
    animationDuration: `${duration}ms`,
    animationTimingFunction: 'cubic-bezier(0, 0, 0.58, 1)',
    animationFillMode: 'both',
  } as ViewStyle
  return <View style={StyleSheet.compose(motion, style)}>{children}</View>
}
