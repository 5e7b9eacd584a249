import { makeAutoObservable } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { AssistantHistoryEntry } from './AssistantHistoryEntry'
import type { ChatbotHistoryStore } from './ChatbotHistoryStore'

/** The reader's earlier questions, for every page of the assistant. */
export class HistoryProvider {
  /** The newest first. */
  items: readonly AssistantHistoryEntry[] = []

  constructor(
    private readonly store: ChatbotHistoryStore,
    private readonly analytics: Pick<AnalyticsService, 'ensureUsage'>,
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  loadHistory() {
    this.items = this.store.loadForCurrentUser()
    const [newest] = this.items
    if (newest) this.analytics.ensureUsage('chatbot', this.items.length, new Date(newest.timestamp))
  }

  /** False when the device didn't keep it: then it is there for as long as the app runs. */
  async save(query: string, response: string, timestamp: number): Promise<boolean> {
    const isKept = await this.store.saveNewEntry(query, response, timestamp)
    this.loadHistory()
    return isKept
  }

  /** False when it is still there. */
  async delete(entry: AssistantHistoryEntry): Promise<boolean> {
    const isGone = await this.store.delete(entry)
    this.loadHistory()
    return isGone
  }
}
