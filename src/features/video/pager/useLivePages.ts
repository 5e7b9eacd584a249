import { useEffect, useState } from 'react'

interface LivePages {
  current: number
  /** The current page has all it needs: now its neighbours may load. */
  isReady: boolean
  /** How many pages to each side. */
  reach?: number
  delay?: number
}

/**
 * Which pages of a pager may hold a player. The current one always; its neighbours once it plays and the reader rests
 * on it; nobody else, so there are never more than the reach allows. A page just left keeps its player.
 */
export function useLivePages({
  current,
  isReady,
  reach = 1,
  delay = 300,
}: LivePages): (page: number) => boolean {
  const [warm, setWarm] = useState<readonly number[]>([])
  useEffect(() => {
    const isNear = (page: number) => Math.abs(page - current) <= reach
    setWarm((before) => [...before.filter(isNear), current])
    if (!isReady) return undefined
    const timer = setTimeout(
      () => setWarm(Array.from({ length: 2 * reach + 1 }, (_, index) => current - reach + index)),
      delay,
    )
    return () => clearTimeout(timer)
  }, [current, isReady, reach, delay])
  return (page) => page === current || (warm.includes(page) && Math.abs(page - current) <= reach)
}
