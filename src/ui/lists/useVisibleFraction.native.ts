import { type RefObject, useEffect } from 'react'
import type { ViewInstance } from 'react-native'
import { watchShareInSight } from './watchShareInSight'

/** Which share of a view is on the screen, while somebody wants to know. */
export function useVisibleFraction(
  view: RefObject<ViewInstance | null>,
  onChange: ((fraction: number) => void) | undefined,
) {
  useEffect(() => (onChange ? watchShareInSight(view, onChange) : undefined), [view, onChange])
}
