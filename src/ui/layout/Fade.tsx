import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { FadeProps } from './FadeProps'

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
