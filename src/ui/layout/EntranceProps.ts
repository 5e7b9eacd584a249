import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface EntranceProps {
  duration: number
  /** How far below its place it starts, in points. */
  rise?: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
}
