import { compareStructural, reaction } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { TagsService } from '@/core/analytics/tags/TagsService'
import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import type { ApiClient } from '@/core/network/client/ApiClient'
import type { Connection } from '@/core/network/connection/Connection'
import type { PositionQuestionNeeds } from '@/core/position/PositionQuestion'
import type { KeptSession } from '@/core/session/KeptSession'
import type { SecureSessionStorage } from '@/core/storage/SecureSessionStorage'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import type { LinkOpener } from '@/navigation/links/LinkOpener'
import { openKeptFiles } from '@/platform/keptFiles/openKeptFiles'
import { BenefitFiltersProvider } from './benefits/BenefitFiltersProvider'
import { BenefitsProvider } from './benefits/BenefitsProvider'
import type { ClubServices } from './ClubScope'
import { ChallengesProvider } from './challenges/ChallengesProvider'
import { BenefitsRepository } from './data/BenefitsRepository'
import { ClubClient } from './data/ClubClient'
import { ClubPartnerRepository } from './data/ClubPartnerRepository'
import { BeneficiariesProvider } from './family/BeneficiariesProvider'
import { BeneficiariesRepository } from './family/BeneficiariesRepository'
import { ClubAuthProvider } from './member/ClubAuthProvider'
import { BenefitsMapProvider, type LastFound } from './nearby/BenefitsMapProvider'
import { ClubPreferencesProvider } from './preferences/ClubPreferencesProvider'
import { ClubSavingsProvider } from './savings/ClubSavingsProvider'

interface ClubNeeds extends Pick<ClubServices, 'session'> {
  /** Where the reader's own data stand. */
  account: { session: { callRefreshSession(options: { force: boolean }): Promise<unknown> } }
  readerApi: ApiClient
  position: PositionQuestionNeeds
  audience: { tags: Pick<TagsService, 'sendTags'> }
  app: {
    analytics: AnalyticsService
    api: ApiClient
    config: RemoteConfigService
    connection: Connection
    environment: Environment
    errorReporter: ErrorReporter
    keptSession: KeptSession
    lifetimes: CacheLifetimes
    links: Pick<LinkOpener, 'handleUrl'>
    preferences: SharedPreferencesService
    sessionStorage: SecureSessionStorage
  }
}

export function openClub({ account, readerApi, audience, position, session, app }: ClubNeeds): ClubServices {
  const { analytics, api, connection, environment, errorReporter: reporter, lifetimes, preferences } = app
  const secrets = app.sessionStorage
  const client = new ClubClient({ api, readerApi, environment, reporter })
  const partners = new ClubPartnerRepository({ client, readerApi, environment })
  const members = new ClubAuthProvider({
    partners,
    session: app.keptSession,
    renewAccount: () => account.session.callRefreshSession({ force: true }),
    secrets,
    preferences,
    connection,
  })
  reaction(
    () => members.user?.segmentId,
    () => client.forgetAnswers(),
  )
  void members.followReader()
  reaction(
    () => members.document,
    () => members.isClubUserLoggedIn || void members.followReader(),
    { equals: compareStructural },
  )
  const filters = new BenefitFiltersProvider()
  const lastFound: LastFound = {}
  const repository = new BenefitsRepository({ client, lifetimes, kept: openKeptFiles('club') })
  // Looked through, so that what has ended leaves the device.
  void repository.keptBenefits()
  return {
    members,
    filters,
    beneficiaries: new BeneficiariesProvider({
      repository: new BeneficiariesRepository(client),
      members,
      secrets,
      analytics,
      connection,
    }),
    challenges: new ChallengesProvider({ client, members, session, connection }),
    benefits: new BenefitsProvider(repository, filters, connection),
    savings: new ClubSavingsProvider({ client, members, tags: audience.tags, analytics, connection }),
    preferences: new ClubPreferencesProvider(preferences),
    nearby: {
      openMap: () => new BenefitsMapProvider({ position, repository, connection, lastFound }),
      forget: () => {
        lastFound.place = undefined
      },
      tiles: environment.get('MAP_TILES') ?? '',
      credit: environment.get('MAP_CREDIT') ?? '',
      config: app.config,
    },
    session,
    isOpenToGuests: client.hasKeys,
    analytics,
    homeUrl: environment.apiUrl,
    openLink: (address) => void app.links.handleUrl(address),
  }
}
