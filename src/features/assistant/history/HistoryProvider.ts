import { makeAutoObservable } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { AssistantHistoryEntry } from './AssistantHistoryEntry'
import type { ChatbotHistoryStore } from './ChatbotHistoryStore'

/** The reader's earlier questions, for every page of the assistant. */
export class HistoryProvider {
  /** The newest first. */
  items: readonly AssistantHistoryEntry[] = []
  errorMessage = ''

  constructor(
    private readonly store: ChatbotHistoryStore,
    private readonly analytics: Pick<AnalyticsService, 'ensureUsage'>,
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  loadHistory() {
    this.errorMessage = ''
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

  async delete(entry: AssistantHistoryEntry) {
    const isDone = await this.store.delete(entry)
    this.loadHistory()
    if (!isDone) this.setError('No pudimos eliminar la consulta. Inténtalo de nuevo.')
  }

  private setError(message: string) {
    this.errorMessage = message
  }
}
