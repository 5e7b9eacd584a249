import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** How something looks at one moment of its movement. */
export interface Look {
  opacity?: number
  scale?: number
  scaleY?: number
  translateY?: number
  /** In shares of its own width. */
  shiftX?: number
}

/** Whole cycles, so that it ends as it began. */
export const briefCycles = (cycle: number) => Math.max(1, Math.floor(5000 / cycle))

export interface MovingProps {
  /** The moments of one cycle, as shares of it, with what is seen then. */
  moments: readonly (readonly [at: number, look: Look])[]
  duration: number
  delay?: number
  /** There and back again, rather than from the start each time. */
  alternates?: boolean
  easing?: 'linear' | 'inOut'
  /** Comes to rest within five seconds: what moves longer than that takes the eye off what is being read. */
  isBrief?: boolean
  /** False leaves it as it looks in its first moment. */
  isMoving?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
