import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { Article } from '@/features/news/model/Article'
import { serviceScope } from '@/ui/serviceScope'
import type { OpinionProvider } from './store/OpinionProvider'

/** What the opinion pages need of the rest of the app. */
export interface OpinionServices {
  opinion: OpinionProvider
  analytics: Pick<AnalyticsService, 'logScreenView'>
  /** Leads from a card to what stands behind it. */
  openItem(article: Article): void
}

export const [OpinionScope, useOpinion] = serviceScope<OpinionServices>('Opinion')
