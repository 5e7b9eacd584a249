import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { parseJsonLeniently } from '@/core/text/json'
import type { Writing } from './page/keepWriting.page'

const storageKey = 'comment_drafts_v1'
/** More articles than somebody has something to say about at once. */
const limit = 10
/** Far more than a debate takes. The page is another company's, and the device's room is everybody's. */
const longest = 20_000

/** What a reader has begun to write below articles. It is theirs, and goes when they sign out. */
export class Drafts {
  constructor(private readonly preferences: Pick<SharedPreferencesService, 'getText' | 'setText'>) {}

  of(article: number): Writing {
    return new Map(this.all).get(article) ?? {}
  }

  keep(article: number, writing: Writing) {
    if (JSON.stringify(writing).length > longest) return
    const others = this.all.filter(([id]) => id !== article)
    const own: [number, Writing][] = Object.keys(writing).length > 0 ? [[article, writing]] : []
    void this.preferences.setText(storageKey, JSON.stringify([...others, ...own].slice(-limit)))
  }

  private get all(): [number, Writing][] {
    const kept = parseJsonLeniently(this.preferences.getText(storageKey) ?? '')
    return Array.isArray(kept) ? kept : []
  }
}
