import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { ReaderSession } from '@/core/session/ReaderSession'
import { serviceScope } from '@/ui/serviceScope'
import type { BenefitFiltersProvider } from './benefits/BenefitFiltersProvider'
import type { BenefitsProvider } from './benefits/BenefitsProvider'
import type { ChallengesProvider } from './challenges/ChallengesProvider'
import type { ClubPartnerRepository } from './data/ClubPartnerRepository'
import type { BeneficiariesProvider } from './family/BeneficiariesProvider'
import type { ClubAuthProvider } from './member/ClubAuthProvider'
import type { ClubPreferencesProvider } from './preferences/ClubPreferencesProvider'
import type { ClubSavingsProvider } from './savings/ClubSavingsProvider'

/** What the pages of the club share, and what they get from the app. */
export interface ClubServices {
  members: ClubAuthProvider
  partners: Pick<ClubPartnerRepository, 'join'>
  beneficiaries: BeneficiariesProvider
  benefits: BenefitsProvider
  challenges: ChallengesProvider
  filters: BenefitFiltersProvider
  savings: ClubSavingsProvider
  preferences: ClubPreferencesProvider
  session: Pick<ReaderSession, 'isSignedIn' | 'reader'>
  analytics: Pick<AnalyticsService, 'logEvent' | 'logScreenView'>
  /** Follows a link by the app's rules: to a page inside the app or another app. */
  openLink(address: string): void
}

export const [ClubScope, useClub] = serviceScope<ClubServices>('Club')
