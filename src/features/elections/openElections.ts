import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { ApiClient } from '@/core/network/client/ApiClient'
import type { Connection } from '@/core/network/connection/Connection'
import type { PositionQuestionNeeds } from '@/core/position/PositionQuestion'
import type { MenuHomeProvider } from '@/features/menu/MenuHomeProvider'
import { allItems, electionsPage, isElections } from '@/features/menu/model/MenuItem'
import { tabs } from '@/features/menu/model/tabs'
import { openSubsection } from '@/features/menu/SectionLinks'
import type { LinkOpener } from '@/navigation/links/LinkOpener'
import type { Router } from '@/navigation/Router'
import type { RouteName } from '@/navigation/routes'
import type { AppLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import { ElectionResultsRepository } from './data/ElectionResultsRepository'
import type { ElectionsServices } from './ElectionsScope'
import { ElectionsSettings } from './ElectionsSettings'
import { FollowedResults } from './store/FollowedResults'

interface ElectionsNeeds {
  app: {
    analytics: Pick<AnalyticsService, 'logEvent' | 'logScreenView'>
    api: Pick<ApiClient, 'get'>
    config: RemoteConfigService
    connection: Connection
    environment: Environment
    hasScreen: (name: RouteName) => boolean
    lifecycle: AppLifecycle
    links: Pick<LinkOpener, 'handleUrl'>
    menu: MenuHomeProvider
    router: Router
  }
  position: PositionQuestionNeeds
}

export function openElections({ app, position }: ElectionsNeeds): ElectionsServices {
  const { analytics, api, config, connection, environment, lifecycle, links, menu, router } = app
  const repository = new ElectionResultsRepository({ api, config, environment })
  const follow = () => new FollowedResults({ fetch: () => repository.fetchResults(), lifecycle, connection })
  const followed = follow()
  const hasMap = () => app.hasScreen('home-interactive-map') && menu.isInteractiveMapTabEnabled
  return {
    // One look serves all. The newsroom can have each place ask for itself.
    followResults: () => (config.getFlag('core_election_results_shared_cache_enabled') ? followed : follow()),
    settings: new ElectionsSettings({ config, environment }),
    openLink: (address) => void links.handleUrl(address),
    // Without a menu the page opens under its usual name: nobody who has tapped waits for that.
    openSection: () => {
      const entries = [...allItems(menu.excludeFixedHomeSections)]
      openSubsection(entries.find(isElections) ?? electionsPage, router)
    },
    get openMap() {
      return hasMap() ? () => menu.onNavigate(tabs.games) : undefined
    },
    logEvent: (name, parameters) => analytics.logEvent(name, parameters),
    logScreenView: (name, screenClass) =>
      analytics.logScreenView(name, screenClass, { isNameKept: true, about: { event_origin: 'app' } }),
    position,
  }
}
