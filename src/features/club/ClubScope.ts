import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { ReaderSession } from '@/core/session/ReaderSession'
import { serviceScope } from '@/ui/serviceScope'
import type { BenefitFiltersProvider } from './benefits/BenefitFiltersProvider'
import type { BenefitsProvider } from './benefits/BenefitsProvider'
import type { ChallengesProvider } from './challenges/ChallengesProvider'
import type { BeneficiariesProvider } from './family/BeneficiariesProvider'
import type { ClubAuthProvider } from './member/ClubAuthProvider'
import type { BenefitsMapProvider } from './nearby/BenefitsMapProvider'
import type { ClubPreferencesProvider } from './preferences/ClubPreferencesProvider'
import type { ClubSavingsProvider } from './savings/ClubSavingsProvider'

/** What the pages of the club share, and what they get from the app. */
export interface ClubServices {
  members: ClubAuthProvider
  beneficiaries: BeneficiariesProvider
  benefits: BenefitsProvider
  challenges: ChallengesProvider
  filters: BenefitFiltersProvider
  savings: ClubSavingsProvider
  preferences: ClubPreferencesProvider
  /** What the map of the benefits needs. */
  nearby: {
    openMap: () => BenefitsMapProvider
    /** Where somebody was is nothing for the next reader. */
    forget: () => void
    /** Address of the streets' pictures, with {paint}, {x}, {y} and {z}. */
    tiles: string
    /** Who has drawn them. */
    credit: string
    config: Pick<RemoteConfigService, 'getText'>
  }
  session: Pick<ReaderSession, 'isSignedIn' | 'reader'>
  /** They may look at what there is for members, too. */
  isOpenToGuests: boolean
  analytics: Pick<AnalyticsService, 'logEvent' | 'logPageView' | 'logScreenView' | 'tellCampaigns'>
  /** By this those who count pages know the club's home. */
  homeUrl: string
  /** Follows a link by the app's rules: to a page inside the app or another app. */
  openLink(address: string): void
}

export const [ClubScope, useClub] = serviceScope<ClubServices>('Club')
