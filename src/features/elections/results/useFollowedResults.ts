import { useEffect, useMemo } from 'react'
import { usePage } from '@/navigation/RouterScope'
import { useElections } from '../ElectionsScope'
import type { ElectionResultsSource } from '../model/ElectionResults'
import type { FollowedResults } from '../store/FollowedResults'

/** The results of a source, kept fresh for as long as the reader has this page before them. */
export function useFollowedResults(source: ElectionResultsSource): FollowedResults {
  const { results } = useElections()
  const { isActive } = usePage()
  const followed = useMemo(() => results.of(source), [results, source])
  useEffect(() => (isActive ? followed.follow() : undefined), [followed, isActive])
  return followed
}
