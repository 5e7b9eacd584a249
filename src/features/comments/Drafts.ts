import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { parseJsonLeniently } from '@/core/text/json'
import type { Writing } from './page/keepWriting.page'

const storageKey = 'comment_drafts_v1'
/** More articles than somebody has something to say about at once. */
const limit = 10
/** Far more than a debate takes. The page is another company's, and the device's room is everybody's. */
const longest = 20_000

/** The last one is empty for what was begun before signing in: whoever does sign in goes on with it. */
type Draft = [article: number, writing: Writing, reader?: string]

/** What readers have begun to write below articles. It waits for them when their session ends by itself. */
export class Drafts {
  constructor(private readonly preferences: Pick<SharedPreferencesService, 'getText' | 'setText'>) {}

  of(article: number, reader = ''): Writing {
    const own = this.all.filter(isFor(article, reader))
    return Object.assign({}, ...own.map(([, writing]) => writing))
  }

  keep(article: number, writing: Writing, reader = '') {
    if (JSON.stringify(writing).length > longest) return
    const isOwn = isFor(article, reader)
    const others = this.all.filter((draft) => !isOwn(draft))
    const own: Draft[] = Object.keys(writing).length > 0 ? [[article, writing, reader]] : []
    void this.preferences.setText(storageKey, JSON.stringify([...others, ...own].slice(-limit)))
  }

  private get all(): Draft[] {
    const kept = parseJsonLeniently(this.preferences.getText(storageKey) ?? '')
    return Array.isArray(kept) ? kept : []
  }
}

const isFor =
  (article: number, reader: string) =>
  ([id, , writer = '']: Draft) =>
    id === article && (writer === reader || writer === '')
