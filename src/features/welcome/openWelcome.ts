import type { WelcomeServices } from './WelcomeScope'

interface WelcomeNeeds {
  app: Pick<WelcomeServices, 'analytics' | 'preferences'> & {
    parts: { isOpeningLink(caller: string): boolean }
  }
}

export function openWelcome({ app: { analytics, parts, preferences } }: WelcomeNeeds): WelcomeServices {
  return { analytics, preferences, mayNavigate: (caller) => !parts.isOpeningLink(caller) }
}
