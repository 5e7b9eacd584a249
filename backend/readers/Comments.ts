import type { Comment } from './Comment'
import type { Store } from './Store'

/** Nobody reads as many. */
const mostListed = 1_000

/** What readers say below an article. */
export class Comments {
  constructor(
    private readonly store: Store,
    private readonly clock: () => Date,
  ) {}

  /** The newest, oldest first, as this reader sees them. */
  list(article: number, uid = ''): Comment[] {
    const rows = this.store.all<Omit<Comment, 'isMine'> & { uid: string }>(
      `SELECT comments.id, answer_to AS answerTo, first_name || ' ' || substr(last_name, 1, 1) || '.' AS author, text,
         written_at AS at, comments.uid
       FROM comments JOIN accounts USING (uid) WHERE article = ?
       ORDER BY comments.id DESC LIMIT ${mostListed}`,
      article,
    )
    return rows.toReversed().map(({ uid: writer, ...row }) => ({
      ...row,
      ...this.likes(row.id, uid),
      isMine: writer === uid,
    }))
  }

  likes(comment: number, uid: string): Pick<Comment, 'likes' | 'isLiked'> {
    const row = this.store.one<{ likes: number; isLiked: number }>(
      'SELECT count(*) AS likes, count(CASE WHEN uid = ? THEN 1 END) AS isLiked FROM comment_likes WHERE comment = ?',
      uid,
      comment,
    )
    return { likes: row?.likes ?? 0, isLiked: row?.isLiked === 1 }
  }

  exists(id: number): boolean {
    return this.store.one('SELECT id FROM comments WHERE id = ?', id) !== undefined
  }

  /** False when the reader has just said the same: a second tap on "send" is no second thought. */
  add(uid: string, article: number, text: string, answerTo: number | null): boolean {
    const last = this.store.one<{ article: number; text: string }>(
      'SELECT article, text FROM comments WHERE uid = ? ORDER BY id DESC LIMIT 1',
      uid,
    )
    if (last?.article === article && last.text === text) return false
    this.store.run(
      'INSERT INTO comments (article, answer_to, uid, text, written_at) VALUES (?, ?, ?, ?, ?)',
      article,
      answerTo,
      uid,
      text,
      this.clock().getTime(),
    )
    return true
  }

  /** Only one's own; false when there is no such comment. The answers to it stay. */
  remove(uid: string, id: number): boolean {
    return this.store.run('DELETE FROM comments WHERE id = ? AND uid = ?', id, uid) > 0
  }

  /** Likes what wasn't liked, and takes a like back. */
  toggleLike(uid: string, id: number): void {
    const isTakenBack = this.store.run('DELETE FROM comment_likes WHERE comment = ? AND uid = ?', id, uid) > 0
    if (!isTakenBack) this.store.run('INSERT INTO comment_likes (comment, uid) VALUES (?, ?)', id, uid)
  }
}
