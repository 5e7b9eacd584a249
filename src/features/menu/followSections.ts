import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { Happenings } from '@/core/happenings/Happenings'
import { expressAlias, myNewsAlias } from './model/MenuItem'

/** Tells the analytics which sections the reader looks at. The bulletin and the reader's own news tell it themselves. */
export function followSections(happenings: Happenings, analytics: AnalyticsService) {
  happenings.listen({
    sectionOpened({ alias, title }) {
      if (alias === myNewsAlias) analytics.recordUsage('myNews')
      if (![expressAlias, myNewsAlias].includes(alias.toLowerCase()))
        analytics.logScreenView(title, 'BoardsNewsView')
    },
    sectionsArranged({ titles: sections_added }) {
      analytics.logEvent('apply_news_customization', { sections_added })
      analytics.recordUsage('cintillo')
    },
  })
}
