import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { Happenings } from '@/core/happenings/Happenings'
import { expressAlias, myNewsAlias, todayAlias } from './model/MenuItem'

/**
 * Tells the analytics which pages of the site the front page and its sections stand for. The bulletin and the reader's
 * own news have none.
 */
export function followSections(happenings: Happenings, analytics: AnalyticsService, siteUrl: string) {
  happenings.listen({
    frontPageOpened: () => analytics.logPageView(siteUrl),
    sectionOpened(item) {
      const alias = item.alias.trim().toLowerCase()
      if (alias === myNewsAlias) analytics.recordUsage('myNews')
      else if (alias !== expressAlias) analytics.logPageView(siteUrl + (alias === todayAlias ? '' : alias))
    },
    sectionsArranged({ titles: sections_added }) {
      analytics.logEvent('apply_news_customization', { sections_added })
      analytics.recordUsage('cintillo')
    },
  })
}
