import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { Happenings } from '@/core/happenings/Happenings'
import { expressAlias, myNewsAlias, todayAlias } from './model/MenuItem'

/** The bulletin has no page on the site, nor has a mere title; the front page is counted where it is seen: `HomeVisits`. */
const withoutPage = new Set([expressAlias, todayAlias, ''])

/**
 * Tells the analytics which pages of the site the sections of the front page stand for. The bulletin and the reader's
 * own news have none.
 */
export function followSections(happenings: Happenings, analytics: AnalyticsService, siteUrl: string) {
  happenings.listen({
    sectionOpened(item) {
      const alias = item.alias.trim().toLowerCase()
      if (alias === myNewsAlias) analytics.recordUsage('myNews')
      else if (!withoutPage.has(alias)) analytics.logPageView(siteUrl + alias)
    },
    sectionsArranged({ titles: sections_added }) {
      analytics.logEvent('apply_news_customization', { sections_added })
      analytics.recordUsage('cintillo')
    },
  })
}
