import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { Environment } from '@/core/config/environment'
import type { Article } from '@/features/news/model/Article'
import { serviceScope } from '@/ui/serviceScope'
import type { SectionsNewsProvider } from './store/SectionsNewsProvider'

/** What the pages of sections need of the rest of the app. */
export interface SectionsServices {
  sections: SectionsNewsProvider
  analytics: Pick<AnalyticsService, 'logPageView' | 'logScreenView'>
  environment: Pick<Environment, 'apiUrl' | 'get'>
  /** Leads from a card to what stands behind it. Among the tabs of the home that is told as a choice made there. */
  openItem(article: Article, tab?: string): void
}

export const [SectionsScope, useSections] = serviceScope<SectionsServices>('Sections')
