import type { WelcomeServices } from '@/features/welcome/WelcomeScope'
import type { LateServices } from './LateServices'

/** What the welcome gets from the app. */
export function welcomeServices({ app, tour, walkthrough }: LateServices): WelcomeServices {
  const { analytics, parts, preferences } = app
  return {
    analytics,
    preferences,
    tour,
    walkthrough,
    mayNavigate: (caller) => !parts.isOpeningLink(caller),
  }
}
