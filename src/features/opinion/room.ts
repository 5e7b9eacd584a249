import { room } from '@/navigation/room'
import { OpinionScope } from './OpinionScope'

/** What columnists, cartoonists and readers have to say. */
export const opinion = room({
  Scope: OpinionScope,
  open: async () => (await import('./openOpinion')).openOpinion,
  screens: { 'opinion-view': async () => (await import('./OpinionView')).OpinionView },
})
