import { useWhenHere } from '@/navigation/useWhenHere'
import { useClub } from '../ClubScope'

/** The club's tasks for this reader, for observers. Each kind of member has others: then they are asked for anew. */
export function useMissions() {
  const { challenges, members } = useClub()
  const { access, document } = members
  // biome-ignore lint/correctness/useExhaustiveDependencies: who asks decides what the club tells
  useWhenHere(() => challenges.missions.ask(), [access, document?.number, document?.type.id, challenges])
  return challenges.missions
}
