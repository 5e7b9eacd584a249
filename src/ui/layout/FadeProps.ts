import type { StyleProp, ViewStyle } from 'react-native'

export interface FadeProps {
  /** From top to bottom or from left to right, evenly spaced. */
  colors: readonly [string, string, ...string[]]
  direction?: 'bottom' | 'right'
  style?: StyleProp<ViewStyle>
}
