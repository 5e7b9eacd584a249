import { createContext } from 'react'
import type { Animated } from 'react-native'

/** How a layer on a phone moves, for a finger that takes it along. */
export interface LayerMotion {
  /** From 0, in its place, to 1, out of sight. */
  away: Animated.Value
  height: number
}

export const LayerMotionContext = createContext<LayerMotion | undefined>(undefined)
