import type { ReactNode } from 'react'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { ReaderSession } from '@/core/session/ReaderSession'
import type { MenuHomeProvider } from '@/features/menu/MenuHomeProvider'
import type { Article } from '@/features/news/model/Article'
import { serviceScope } from '@/ui/serviceScope'
import type { MyNewsProvider } from './store/MyNewsProvider'
import type { SubsectionSelectionStore } from './topics/SubsectionSelectionStore'

/** Whether the device lets the newspaper send notifications. */
interface NotificationAccess {
  readonly isAllowed: boolean
  look(): Promise<unknown>
  /** Leads to wherever that can be changed. */
  change(): Promise<unknown>
}

/** What a sheet needs that offers notifications for one section. */
export interface SectionNotificationsProps {
  isOpen: boolean
  title: string
  onSave: (isEnabled: boolean) => Promise<boolean>
  onClose: (isSaved: boolean) => void
}

/** What the reader's own news need of the rest of the app. */
export interface MyNewsServices {
  myNews: MyNewsProvider
  subsections: SubsectionSelectionStore
  session: Pick<ReaderSession, 'isSignedIn' | 'reader' | 'ensureSignedIn'>
  analytics: Pick<AnalyticsService, 'logEvent' | 'logScreenView' | 'recordUsage'>
  menu: Pick<MenuHomeProvider, 'ensureLoaded' | 'excludeFixedHomeSections'>
  notifications: NotificationAccess
  renderSectionNotifications(props: SectionNotificationsProps): ReactNode
  /** Notifications come for the chosen ones of these topics. */
  followTopics(topics: { chosen: readonly string[]; all: readonly string[] }): Promise<unknown>
  openArticle(article: Article): void
  /** The first choice is made: on to what comes next for a new reader. */
  finish(): void
  /** The newsroom wants the words of narrow cards set smaller, so that more of them fit. */
  prioritisesText(): boolean
  /** Says that the choice is kept, and where it is found. */
  tellSaved(): void
}

export const [MyNewsScope, useMyNews] = serviceScope<MyNewsServices>('MyNews')
