import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { ReaderSession } from '@/core/session/ReaderSession'
import type { LinkOpener } from '@/navigation/links/LinkOpener'
import { serviceScope } from '@/ui/serviceScope'
import type { SavedArticlesProvider } from './SavedArticlesProvider'

/** What the list of saved articles needs of the rest of the app. */
export interface SavedServices {
  saved: SavedArticlesProvider
  session: Pick<ReaderSession, 'isSignedIn' | 'ensureSignedIn'>
  links: Pick<LinkOpener, 'handleUrl'>
  analytics: AnalyticsService
}

export const [SavedScope, useSaved] = serviceScope<SavedServices>('Saved')
