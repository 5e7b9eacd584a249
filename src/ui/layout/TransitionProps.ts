import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** What moves. Left out: fully visible, in its own place, at its own size. */
export interface Motion {
  opacity?: number
  translateY?: number
  /** In shares of its own width. */
  shiftX?: number
  scale?: number
  scaleX?: number
}

/** Phones tell a width after the first picture only. Until then, what doesn't stand in its own place is out of sight. */
export const unknownWidth = 10_000

export interface TransitionProps {
  /** How it stands when it is first drawn; without it, it starts where it belongs. */
  from?: Motion
  to: Motion
  /** Milliseconds. */
  duration: number
  /** Control points of a cubic curve; even speed when left out. */
  curve?: readonly [number, number, number, number]
  onEnd?: () => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
