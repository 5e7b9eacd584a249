import type { AnalyticsService } from '@/core/analytics/AnalyticsService'

export function logOnboardingButton(analytics: AnalyticsService, label: string) {
  analytics.logEvent('onboarding', {
    screen_name: 'Onboarding',
    button_name: label.trim().toLowerCase(),
  })
}
