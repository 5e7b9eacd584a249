import { useEffect } from 'react'
import { usePage } from '@/navigation/RouterScope'
import { useClub } from '../ClubScope'

/** Each time that the reader comes to this page, those who count pages hear of it; also when it gets another `form`. */
export function useScreenView(name: string, view: string, form?: unknown) {
  const { analytics } = useClub()
  const { isActive } = usePage()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the form is seen, not told
  useEffect(() => {
    if (isActive) analytics.logScreenView(name, view)
  }, [isActive, analytics, name, view, form])
}
