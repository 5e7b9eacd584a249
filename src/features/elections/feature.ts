import { feature } from '@/navigation/feature'
import { ElectionsScope } from './ElectionsScope'

/** The results of an election, and what readers should know before they vote. */
export const elections = feature({
  screens: {
    'home-interactive-map': async () =>
      (await import('./map/ColombiaDepartmentsFullscreenMap')).ColombiaDepartmentsFullscreenMap,
  },
  Scope: ElectionsScope,
  open: async () => (await import('./openElections')).openElections,
})
