import { feature } from '@/navigation/feature'
import { WelcomeScope } from './WelcomeScope'

/** What a new reader is shown first. */
export const welcome = feature({
  Scope: WelcomeScope,
  open: async () => (await import('./openWelcome')).openWelcome,
  screens: {
    tour: async () => (await import('./TourView')).TourView,
    walkthrough: async () => (await import('./WalkthroughView')).WalkthroughView,
  },
})
