import { type RefObject, useEffect, useState } from 'react'
import type { ViewInstance } from 'react-native'
import { staysInSight } from './staysInSight'

/** Whether enough of a view is on the screen to be watched, while somebody wants to know. */
export function useInSight(view: RefObject<ViewInstance | null>, isWanted: boolean): boolean {
  const [isInSight, setInSight] = useState(false)
  useEffect(() => {
    const observer = new IntersectionObserver(
      (changes) => setInSight((before) => staysInSight(before, changes.at(-1)!.intersectionRatio)),
      { threshold: [0, 0.12, 0.35] },
    )
    observer.observe(view.current as unknown as Element)
    return () => observer.disconnect()
  }, [view])
  return isInSight && isWanted
}
