import { useEffect, useState } from 'react'
import { whenIdle } from '@/core/async/whenIdle'

/** Before the next neighbour gets its player: there are never more than the window holds. */
const patience = 150

/** What is dear to take away stays until nothing more urgent is left to do. */
export function useUntilIdle(isWanted: boolean): boolean {
  const [isKept, setKept] = useState(isWanted)
  if (isWanted && !isKept) setKept(true)
  useEffect(() => (isWanted ? undefined : whenIdle(() => setKept(false), patience)), [isWanted])
  return isWanted || isKept
}
