import { serviceScope } from '@/ui/serviceScope'
import type { MenuAnalytics } from './MenuAnalytics'
import type { MenuHomeProvider } from './MenuHomeProvider'
import type { SectionLinks } from './SectionLinks'

/** The notification centre, as far as the header shows it. */
interface HeaderNotifications {
  readonly isEnabled: boolean
  readonly unreadCount: number
  open(): void
}

/** What the bars, the section strip and the sections menu need of the rest of the app. */
export interface MenuServices {
  menu: MenuHomeProvider
  analytics: MenuAnalytics
  links: Pick<SectionLinks, 'openEntry' | 'openLink' | 'addressOf'>
  isSignedIn(): boolean
  notifications: HeaderNotifications
  /** The one-time hint that points at something of ours right now, by its id. */
  readonly activeHint: string | undefined
  /** The home with both its bars is before the reader for the first time. */
  onHomeShown(): void
}

export const [MenuScope, useMenu] = serviceScope<MenuServices>('Menu')
