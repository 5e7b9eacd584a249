import { PagedGuide } from './PagedGuide'
import { tourPages } from './tourPages'
import type { WelcomeServices } from './WelcomeScope'
import { walkthroughPages } from './walkthroughPages'

interface WelcomeNeeds {
  app: Pick<WelcomeServices, 'analytics' | 'preferences'> & {
    parts: { isOpeningLink(caller: string): boolean }
  }
}

export function openWelcome({ app: { analytics, parts, preferences } }: WelcomeNeeds): WelcomeServices {
  return {
    analytics,
    preferences,
    tour: new PagedGuide(tourPages.length),
    walkthrough: new PagedGuide(walkthroughPages.length),
    mayNavigate: (caller) => !parts.isOpeningLink(caller),
  }
}
