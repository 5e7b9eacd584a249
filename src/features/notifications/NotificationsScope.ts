import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { GlobalBannerStore } from '@/core/network/banner/GlobalBannerStore'
import type { ReaderSession } from '@/core/session/ReaderSession'
import type { NotificationTopicsService } from '@/core/topics/NotificationTopicsService'
import type { MenuHomeProvider } from '@/features/menu/MenuHomeProvider'
import type { OwnSite } from '@/navigation/links/ownSite'
import { serviceScope } from '@/ui/serviceScope'
import type { NotificationAudio } from './centre/NotificationAudio'
import type { PushNotificationProvider } from './PushNotificationProvider'
import type { PermissionPrompts } from './permission/PermissionPrompts'
import type { PushPermissionService } from './permission/PushPermissionService'
import type { NotificationItem } from './record/NotificationItem'

/** "Guardar", where the newspaper offers it. */
export interface NotificationSaving {
  isSaved(article: number): boolean
  toggle(article: { id: number; title: string; url: string; thumbnail: string; lead: string }): void
  ensureLoaded(): Promise<void>
}

export interface NotificationsServices {
  centre: PushNotificationProvider
  permission: Pick<PushPermissionService, 'isPossible' | 'canOpenSettings'>
  prompts: PermissionPrompts
  topics: NotificationTopicsService
  /** Listening to the articles that notifications are about. */
  listening: NotificationAudio
  saving: NotificationSaving | undefined
  site: OwnSite
  session: Pick<ReaderSession, 'isSignedIn' | 'ensureSignedIn'>
  readonly myNews: {
    /** Which sections a reader can choose among their news; empty while nobody knows. */
    readonly categories: readonly { readonly id: string; readonly name: string }[]
    readonly topics: { ask(): Promise<unknown> }
  }
  menu: Pick<MenuHomeProvider, 'excludeFixedHomeSections' | 'loadMenu'>
  config: Pick<RemoteConfigService, 'getParsed'>
  banners: Pick<GlobalBannerStore, 'showBanner'>
  analytics: Pick<AnalyticsService, 'logScreenView'>
  /** The reader has chosen an entry of the centre. */
  open(item: NotificationItem): void
  /** Once they have looked around. */
  askOnFrontPage(): Promise<void>
}

export const [NotificationsScope, useNotifications] = serviceScope<NotificationsServices>('Notifications')
