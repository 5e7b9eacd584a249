import { feature } from '@/navigation/feature'
import { OpinionScope } from './OpinionScope'

/** What columnists, cartoonists and readers have to say. */
export const opinion = feature({
  Scope: OpinionScope,
  open: async () => (await import('./openOpinion')).openOpinion,
  screens: { 'opinion-view': async () => (await import('./OpinionView')).OpinionView },
  ahead: ['opinion-view'],
})
