import type { Store } from './Store'

/** Articles to read and articles to hear are kept apart. */
export type SavedShelf = 'article' | 'audio'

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
    return (
      this.store.run(
        'INSERT INTO saved VALUES (?, ?, ?, ?, ?) ON CONFLICT DO NOTHING',
        uid,
        shelf,
        article.id,
        JSON.stringify(article),
        savedAt,
      ) > 0
    )
  }

  remove(uid: string, shelf: SavedShelf, id: number): void {
    this.store.run('DELETE FROM saved WHERE uid = ? AND shelf = ? AND id = ?', uid, shelf, id)
  }
}
