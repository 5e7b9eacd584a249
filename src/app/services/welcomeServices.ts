import type { WelcomeServices } from '@/features/welcome/WelcomeScope'
import type { Services } from './Services'

/** What the welcome gets from the app. */
export function welcomeServices(services: Services): WelcomeServices {
  const { analytics, parts, preferences, tour, walkthrough } = services
  return {
    analytics,
    preferences,
    tour,
    walkthrough,
    mayNavigate: (caller) => !parts.isOpeningLink(caller),
  }
}
