import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface SlidingRowHandle {
  /** At once, or on a short way. */
  moveTo(offset: number, isGliding?: boolean): void
}

export interface SlidingRowProps {
  ref?: Ref<SlidingRowHandle>
  /** Beside each other, rather than one below the other. */
  isSideways?: boolean
  /** Its height; its width where it moves sideways. */
  onLength: (length: number) => void
  /** How long it is on its way, in milliseconds. */
  time?: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The usual time. */
export const glideTime = 180
