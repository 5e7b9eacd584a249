import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** How something looks at one moment of its movement. */
export interface Look {
  opacity?: number
  scaleY?: number
  translateY?: number
  /** In shares of its own width. */
  shiftX?: number
}

export interface MovingProps {
  /** The moments of one cycle, as shares of it, with what is seen then. */
  moments: readonly (readonly [at: number, look: Look])[]
  duration: number
  delay?: number
  /** There and back again, rather than from the start each time. */
  alternates?: boolean
  easing?: 'linear' | 'inOut'
  /** False leaves it as it looks in its first moment. */
  isMoving?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
