import type { Ref } from 'react'
import type { ViewInstance } from 'react-native'
import type { Point } from './zoom'

/** Phones have no wheel. */
export function useWheel(_onTurn: (distance: number, at: Point) => void): Ref<ViewInstance> | undefined {
  return undefined
}
