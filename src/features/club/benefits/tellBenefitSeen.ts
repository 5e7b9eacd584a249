import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { BenefitDetail } from '../data/Benefit'

const types = ['esencial', 'clasico', 'preferente']

/** The club's shops want to know who looks at them. */
export function tellBenefitSeen(
  analytics: Pick<AnalyticsService, 'logEvent' | 'tellCampaigns'>,
  { id, title, categoryId, alliedName, discount, segmentId }: BenefitDetail,
): void {
  const parameters = {
    benefit_name: title,
    benefit_id: String(id),
    benefit_category: categoryId ? String(categoryId) : '',
    benefit_brand: alliedName,
    benefit_discount: discount.replace(/\D/g, ''),
    benefit_type: types[segmentId - 1] ?? 'esencial',
  }
  analytics.logEvent('select_benefit', parameters)
  // Campaigns count it by an event of its own.
  const screen = { screen_name: 'Club_Benefit_Detail', screen_class: 'DetailBenefitView' }
  analytics.logEvent('screen_view', { ...screen, ...parameters })
  analytics.tellCampaigns('club_benefit_opened', parameters)
}
