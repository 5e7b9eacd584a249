import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { ReaderSession } from '@/core/session/ReaderSession'
import { serviceScope } from '@/ui/serviceScope'
import type { HistoryProvider } from './history/HistoryProvider'
import type { ChatbotAccessProvider } from './questions/ChatbotAccessProvider'
import type { ChatbotQueryProvider } from './questions/ChatbotQueryProvider'
import type { Conversation } from './talk/Conversation'
import type { ChatSpeechToText } from './voice/ChatSpeechToText'

/** What the pages of the assistant share, and what they get from the app. */
export interface AssistantServices {
  access: ChatbotAccessProvider
  history: HistoryProvider
  queries: ChatbotQueryProvider
  conversation: Conversation
  /** Nothing where the device understands no speech. */
  speech: ChatSpeechToText | undefined
  session: Pick<ReaderSession, 'isSignedIn' | 'ensureSignedIn'>
  config: Pick<RemoteConfigService, 'getString' | 'getStringList'>
  analytics: Pick<AnalyticsService, 'logEvent' | 'logScreenView' | 'recordUsage' | 'tellCampaigns'>
  /** An article opens over the conversation, any other page in the app's browser. */
  openCitedLink(address: string): void
  openTerms(): void
  /** However many pages of the assistant lie there: the reader is where they were before. */
  leave(): void
}

export const [AssistantScope, useAssistant] = serviceScope<AssistantServices>('Assistant')
