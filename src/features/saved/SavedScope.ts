import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { serviceScope } from '@/ui/serviceScope'
import type { SavedArticlesProvider } from './SavedArticlesProvider'

/** What the list of saved articles needs of the rest of the app. */
export interface SavedServices {
  saved: SavedArticlesProvider
  analytics: AnalyticsService
}

export const [SavedScope, useSaved] = serviceScope<SavedServices>('Saved')
