import { useWhenHere } from '@/navigation/useWhenHere'
import { useClub } from '../ClubScope'

/**
 * What the club has for this member only: asked for whenever they are here, and anew when they go by another document.
 * For observers.
 */
export function useForMember(load: () => unknown) {
  const { members } = useClub()
  const document = members.access === 'member' && members.document
  useWhenHere(() => document && load(), [document, load])
}
