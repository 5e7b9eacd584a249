import { makeAutoObservable } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { KeptSession } from '@/core/session/KeptSession'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { parseJsonLeniently } from '@/core/text/json'
import { type AssistantHistoryEntry, entryId, readEntry } from './AssistantHistoryEntry'

const storageKey = 'chatbot_history'
const mostEntries = 200

/** What the readers of this device have asked. Each sees only what is theirs. */
export class HistoryProvider {
  /** The newest first. */
  items: readonly AssistantHistoryEntry[] = []

  constructor(
    private readonly preferences: Pick<SharedPreferencesService, 'getText' | 'setText'>,
    private readonly session: Pick<KeptSession, 'reader'>,
    private readonly analytics: Pick<AnalyticsService, 'ensureUsage'>,
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  loadHistory() {
    const reader = this.session.reader?.uid
    this.items = this.loadAll().filter(({ userId, isDeleted }) => userId === reader && !isDeleted)
    const [newest] = this.items
    if (newest) this.analytics.ensureUsage('chatbot', this.items.length, new Date(newest.timestamp))
  }

  /** False when the device didn't keep it: then it is there for as long as the app runs. */
  save(query: string, response: string, timestamp: number): Promise<boolean> {
    const id = entryId(timestamp, query)
    const userId = this.session.reader?.uid
    const entry = { id, query, response, timestamp, userId, isDeleted: false }
    return this.write([entry, ...this.loadAll()].slice(0, mostEntries))
  }

  /** The entry stays, without its place in the list. False when the device didn't keep that. */
  async delete({ id, userId }: AssistantHistoryEntry): Promise<boolean> {
    const all = this.loadAll()
    const stored = all.find((each) => each.id === id && each.userId === userId)
    if (stored) stored.isDeleted = true
    return this.write(all)
  }

  /** One damaged entry takes no other with it. */
  private loadAll(): AssistantHistoryEntry[] {
    const kept = parseJsonLeniently(this.preferences.getText(storageKey) ?? '[]')
    return Array.isArray(kept) ? kept.flatMap((each) => readEntry(each) ?? []) : []
  }

  private async write(entries: readonly AssistantHistoryEntry[]): Promise<boolean> {
    const isKept = await this.preferences.setText(storageKey, JSON.stringify(entries))
    this.loadHistory()
    return isKept
  }
}
