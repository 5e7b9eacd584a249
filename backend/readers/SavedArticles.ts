import type { Store } from './Store'

/** Articles to read and articles to hear are kept apart. */
export type SavedShelf = 'article' | 'audio'

/** More than anybody reads or hears; beyond it the oldest make room. */
const most = 2_000
/** In letters. As much as so many have with texts as the newspaper writes them. */
const mostText = 1_500_000

export interface SavedArticle {
  id: number
  title: string
  url: string
  thumbnail: string
  lead: string
}

export class SavedArticles {
  constructor(
    private readonly store: Store,
    private readonly clock: () => Date,
  ) {}

  /** What to read begins with the newest, what to hear is heard in the order in which it was added. */
  list(uid: string, shelf: SavedShelf): { article: SavedArticle; savedAt: string }[] {
    const order = shelf === 'audio' ? 'ASC' : 'DESC'
    const rows = this.store.all<{ article: string; savedAt: string }>(
      `SELECT article, saved_at AS savedAt FROM saved WHERE uid = ? AND shelf = ?
       ORDER BY saved_at ${order}, rowid ${order}`,
      uid,
      shelf,
    )
    return rows.map(({ article, savedAt }) => ({ article: JSON.parse(article), savedAt }))
  }

  /** False when it was there already. */
  add(uid: string, shelf: SavedShelf, article: SavedArticle): boolean {
    const savedAt = this.clock().toISOString()
    const isNew = this.store.run(
      `INSERT INTO saved (uid, shelf, id, article, saved_at) VALUES (?, ?, ?, ?, ?) ON CONFLICT DO NOTHING`,
      uid,
      shelf,
      article.id,
      JSON.stringify(article),
      savedAt,
    )
    if (!isNew) return false
    this.store.run(
      `DELETE FROM saved WHERE rowid IN
         (SELECT rowid FROM
           (SELECT rowid, row_number() OVER newest AS place, sum(length(article)) OVER newest AS text
            FROM saved WHERE uid = ? AND shelf = ? WINDOW newest AS (ORDER BY rowid DESC))
          WHERE place > ${most} OR text > ${mostText})`,
      uid,
      shelf,
    )
    return true
  }

  remove(uid: string, shelf: SavedShelf, id: number): void {
    this.store.run('DELETE FROM saved WHERE uid = ? AND shelf = ? AND id = ?', uid, shelf, id)
  }
}
