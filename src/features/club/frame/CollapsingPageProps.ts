import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface CollapsingPageProps {
  /** Fills its height. */
  head: ReactNode
  height: number
  /** What stays of the head's lower edge. */
  strip: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
}
