import type { KeptSession } from '@/core/session/KeptSession'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { parseJsonLeniently } from '@/core/text/json'
import { type AssistantHistoryEntry, entryId, readEntry } from './AssistantHistoryEntry'

const storageKey = 'chatbot_history'
const mostEntries = 200

/** What the readers of this device have asked, the newest first. Each sees only what is theirs. */
export class ChatbotHistoryStore {
  constructor(
    private readonly preferences: Pick<SharedPreferencesService, 'getText' | 'setText'>,
    private readonly session: Pick<KeptSession, 'reader'>,
  ) {}

  loadForCurrentUser(): AssistantHistoryEntry[] {
    const reader = this.session.reader?.uid
    return this.loadAll().filter(({ userId, isDeleted }) => userId === reader && !isDeleted)
  }

  saveNewEntry(query: string, response: string, timestamp: number): Promise<void> {
    const id = entryId(timestamp, query)
    const userId = this.session.reader?.uid
    const entry = { id, query, response, timestamp, userId, isDeleted: false }
    return this.write([entry, ...this.loadAll()].slice(0, mostEntries))
  }

  /** The entry stays, without its place in the list. */
  delete({ id, userId }: AssistantHistoryEntry): Promise<void> {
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

  /** Where the device takes nothing, it holds for as long as the app runs. */
  private async write(entries: readonly AssistantHistoryEntry[]): Promise<void> {
    await this.preferences.setText(storageKey, JSON.stringify(entries))
  }
}
