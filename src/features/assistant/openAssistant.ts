import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { ApiClient } from '@/core/network/client/ApiClient'
import type { KeptSession } from '@/core/session/KeptSession'
import type { ReaderSession } from '@/core/session/ReaderSession'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import type { OwnSite } from '@/navigation/links/ownSite'
import type { Router } from '@/navigation/Router'
import type { AssistantServices } from './AssistantScope'
import { locationOfCitedLink } from './answers/locationOfCitedLink'
import { ChatbotHistoryStore } from './history/ChatbotHistoryStore'
import { HistoryProvider } from './history/HistoryProvider'
import { ChatbotAccessProvider } from './questions/ChatbotAccessProvider'
import { ChatbotQueryProvider } from './questions/ChatbotQueryProvider'
import { ChatbotRemoteDataSource } from './questions/ChatbotRemoteDataSource'
import { Conversation } from './talk/Conversation'

interface AssistantNeeds {
  readerApi: ApiClient
  session: ReaderSession
  app: {
    analytics: AnalyticsService
    config: RemoteConfigService
    environment: Environment
    keptSession: KeptSession
    preferences: SharedPreferencesService
    router: Router
    site: OwnSite
  }
}

export function openAssistant({ readerApi, session, app }: AssistantNeeds): AssistantServices {
  const { analytics, config, environment, keptSession, preferences, router, site } = app
  const history = new HistoryProvider(new ChatbotHistoryStore(preferences, keptSession), analytics)
  const source = new ChatbotRemoteDataSource({ readerApi, session, environment })
  const queries = new ChatbotQueryProvider(source, session)
  history.loadHistory()
  return {
    access: new ChatbotAccessProvider(session, preferences),
    history,
    queries,
    conversation: new Conversation(history, queries),
    session,
    config,
    analytics,
    openCitedLink: (address) => {
      const location = locationOfCitedLink(address, site)
      if (location) router.push(location)
    },
  }
}
