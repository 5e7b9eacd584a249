import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

export interface FadeProps {
  /** From top to bottom or from left to right, evenly spaced. */
  colors: readonly [string, string, ...string[]]
  direction?: 'bottom' | 'right'
  style?: StyleProp<ViewStyle>
}

/** A gradient over what lies below it. Touches pass through. */
export function Fade({ colors, direction = 'bottom', style }: FadeProps) {
  const backgroundImage = `linear-gradient(to ${direction}, ${colors.join(', ')})`
  return (
    <View
      aria-hidden
      style={StyleSheet.flatten([style, { backgroundImage, pointerEvents: 'none' } as ViewStyle])}
    />
  )
}
