import { useEffect, useRef } from 'react'
import { usePage } from '@/navigation/RouterScope'
import { useClub } from '../ClubScope'

/**
 * What the club has for this member only: asked for at each visit of the page, and anew when they go by another document.
 * For observers.
 */
export function useForMember(load: () => unknown) {
  const { members } = useClub()
  const { isActive } = usePage()
  const newest = useRef(load)
  newest.current = load
  const document = members.user && members.document
  useEffect(() => {
    if (isActive && document) void newest.current()
  }, [isActive, document])
}
