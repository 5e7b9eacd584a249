import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface SlidingRowHandle {
  /** At once, or on a short way. */
  moveTo(y: number, isGliding?: boolean): void
}

export interface SlidingRowProps {
  ref?: Ref<SlidingRowHandle>
  onHeight: (height: number) => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Milliseconds. */
export const glideTime = 180
