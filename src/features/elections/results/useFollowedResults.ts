import { useEffect, useMemo } from 'react'
import { usePage } from '@/navigation/RouterScope'
import { useElections } from '../ElectionsScope'
import type { FollowedResults } from '../store/FollowedResults'

/** The results, kept fresh for as long as the reader has this page before them. */
export function useFollowedResults(): FollowedResults {
  const { followResults } = useElections()
  const { isActive } = usePage()
  const followed = useMemo(followResults, [followResults])
  useEffect(() => (isActive ? followed.follow() : undefined), [followed, isActive])
  return followed
}
