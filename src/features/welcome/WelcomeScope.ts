import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { serviceScope } from '@/ui/serviceScope'

export interface WelcomeServices {
  analytics: AnalyticsService
  preferences: Pick<SharedPreferencesService, 'getBool' | 'setBool'>
  /** A notification is opening its own target: nothing else may move the reader meanwhile. */
  mayNavigate: (caller: string) => boolean
}

export const [WelcomeScope, useWelcome] = serviceScope<WelcomeServices>('Welcome')
