import { type RefObject, useEffect } from 'react'
import type { ViewInstance } from 'react-native'
import { watchShareInSight } from '@/ui/lists/watchShareInSight'

/** Which share of a view is on the screen, while somebody wants to know. */
export function useVisibleFraction(
  view: RefObject<ViewInstance | null>,
  isWanted: boolean,
  onChange: (fraction: number) => void,
) {
  useEffect(() => (isWanted ? watchShareInSight(view, onChange) : undefined), [view, isWanted, onChange])
}
