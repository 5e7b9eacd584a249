import type { OwnSite } from '@/navigation/links/ownSite'
import { serviceScope } from '@/ui/serviceScope'
import type { MenuAnalytics } from './MenuAnalytics'
import type { MenuHomeProvider } from './MenuHomeProvider'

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
  site: OwnSite
  isSignedIn(): boolean
  notifications: HeaderNotifications
  /** The one-time hint that points at something of ours right now, by its id. */
  readonly activeHint: string | undefined
  /** The page of the site that stands for a menu entry without a screen of its own; empty for all others. */
  webPageOf(item: { title: string; alias: string }): string
  /** Follows a link that leaves the section pages. */
  openLink(url: string): void
  /** The home with both its bars is before the reader for the first time. */
  onHomeShown(): void
}

export const [MenuScope, useMenu] = serviceScope<MenuServices>('Menu')
