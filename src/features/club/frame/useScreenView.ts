import { useEffect } from 'react'
import { usePage } from '@/navigation/RouterScope'
import { useClub } from '../ClubScope'

/** Each time that the reader comes to this page, those who count pages hear of it. */
export function useScreenView(name: string, view: string) {
  const { analytics } = useClub()
  const { isActive } = usePage()
  useEffect(() => {
    if (isActive) analytics.logScreenView(name, view)
  }, [isActive, analytics, name, view])
}
