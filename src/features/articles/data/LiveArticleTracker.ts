import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { isJsonObject, parseJsonLeniently } from '@/core/text/json'

const storageKey = 'live_articles_tracking'
const markLifetime = 24 * 60 * 60_000

/**
 * Whether an article is live shows only after it was read. The ones found live are remembered for a day,
 * so that the next request already asks for fresh text.
 */
export class LiveArticleTracker {
  private marks?: Map<number, number>

  constructor(
    private readonly preferences: Pick<SharedPreferencesService, 'getText' | 'setText'>,
    private readonly now: () => number = Date.now,
  ) {}

  isLive(id: number): boolean {
    const marks = this.read()
    const markedAt = marks.get(id)
    if (markedAt === undefined) return false
    if (this.now() - markedAt <= markLifetime) return true
    marks.delete(id)
    this.save(marks)
    return false
  }

  markLive(id: number) {
    const marks = this.read()
    marks.set(id, this.now())
    this.save(marks)
  }

  private read(): Map<number, number> {
    this.marks ??= new Map(this.storedMarks())
    return this.marks
  }

  private storedMarks(): [number, number][] {
    const stored = parseJsonLeniently(this.preferences.getText(storageKey) ?? '')
    return Object.entries(isJsonObject(stored) ? stored : {}).flatMap(([id, time]) => {
      const markedAt = Date.parse(String(time))
      const isFresh = this.now() - markedAt <= markLifetime
      return /^\d+$/.test(id) && isFresh ? [[Number(id), markedAt]] : []
    })
  }

  private save(marks: Map<number, number>) {
    const entries = [...marks].map(([id, markedAt]) => [id, new Date(markedAt).toISOString()])
    void this.preferences.setText(storageKey, JSON.stringify(Object.fromEntries(entries)))
  }
}
