import { type RefObject, useEffect, useState } from 'react'
import type { ViewInstance } from 'react-native'
import { watchShareInSight } from '@/ui/lists/watchShareInSight'
import { staysInSight } from './staysInSight'

/** Whether enough of a view is on the screen to be watched, while somebody wants to know. */
export function useInSight(view: RefObject<ViewInstance | null>, isWanted: boolean): boolean {
  const [isInSight, setInSight] = useState(false)
  useEffect(() => {
    if (!isWanted) return
    return watchShareInSight(view, (share) => setInSight((before) => staysInSight(before, share)))
  }, [view, isWanted])
  return isInSight && isWanted
}
