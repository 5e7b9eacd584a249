import { makeAutoObservable } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { type AssistantHistoryEntry, entryId } from './AssistantHistoryEntry'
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

  /** True when it is among the items then. A device that keeps nothing has it for as long as the app runs. */
  async save(query: string, response: string, timestamp: number): Promise<boolean> {
    await this.store.saveNewEntry(query, response, timestamp)
    this.loadHistory()
    return this.has(entryId(timestamp, query))
  }

  /** False when it is still there. */
  async delete(entry: AssistantHistoryEntry): Promise<boolean> {
    await this.store.delete(entry)
    this.loadHistory()
    return !this.has(entry.id)
  }

  private has(wanted: string): boolean {
    return this.items.some(({ id }) => id === wanted)
  }
}
