import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import type { ApiClient } from '@/core/network/client/ApiClient'
import type { Connection } from '@/core/network/connection/Connection'
import type { KeptSession } from '@/core/session/KeptSession'
import type { ReaderSession } from '@/core/session/ReaderSession'
import type { SoundFloor } from '@/core/sound/SoundFloor'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import type { OwnSite } from '@/navigation/links/ownSite'
import type { Router } from '@/navigation/Router'
import type { AppLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import { openSpeech } from '@/platform/speech/openSpeech'
import type { AssistantServices } from './AssistantScope'
import { locationOfCitedLink } from './answers/locationOfCitedLink'
import { ChatbotHistoryStore } from './history/ChatbotHistoryStore'
import { HistoryProvider } from './history/HistoryProvider'
import { ChatbotAccessProvider } from './questions/ChatbotAccessProvider'
import { ChatbotQueryProvider } from './questions/ChatbotQueryProvider'
import { ChatbotRemoteDataSource } from './questions/ChatbotRemoteDataSource'
import { Conversation } from './talk/Conversation'
import { ChatSpeechToText } from './voice/ChatSpeechToText'

interface AssistantNeeds {
  readerApi: ApiClient
  session: ReaderSession
  audio: { floor: SoundFloor }
  app: {
    analytics: AnalyticsService
    config: RemoteConfigService
    connection: Connection
    environment: Environment
    errorReporter: ErrorReporter
    keptSession: KeptSession
    lifecycle: AppLifecycle
    preferences: SharedPreferencesService
    router: Router
    site: OwnSite
  }
}

export function openAssistant({ readerApi, session, audio, app }: AssistantNeeds): AssistantServices {
  const { analytics, config, connection, environment, errorReporter, keptSession, lifecycle } = app
  const { preferences, router, site } = app
  const { floor: soundFloor } = audio
  const speech = openSpeech()
  const history = new HistoryProvider(new ChatbotHistoryStore(preferences, keptSession), analytics)
  const source = new ChatbotRemoteDataSource({ readerApi, session, environment })
  const queries = new ChatbotQueryProvider(source, session)
  history.loadHistory()
  const openCitedLink = (address: string) => {
    const location = locationOfCitedLink(address, site)
    if (location) router.push(location)
  }
  return {
    access: new ChatbotAccessProvider(session, preferences),
    history,
    queries,
    conversation: new Conversation(history, queries, keptSession),
    speech:
      speech && new ChatSpeechToText({ speech, lifecycle, soundFloor, connection, reporter: errorReporter }),
    session,
    config,
    analytics,
    openCitedLink,
    openTerms: () => openCitedLink(environment.get('TERMS_CONDITIONS') ?? ''),
    leave() {
      do router.back()
      while (router.current.route.isAssistant)
    },
  }
}
