import { decodeJwt } from 'jose'
import type { Store } from '../Store'
import { hashToken } from '../secrets'

const longestMs = 90 * 86_400_000
/** Of one session. A sign-in brings half a dozen, each renewal as many. Beyond that, those that end first make room. */
const mostTokens = 100

/** Tokens that stay here because a browser can't keep them safe. It has a key to all of them and a name for each. */
export class BrowserSessions {
  constructor(
    private readonly store: Store,
    private readonly clock: () => Date,
  ) {}

  find(key: string, name: string): string | undefined {
    return this.store.one<{ token: string }>(
      'SELECT token FROM browser_tokens WHERE browser = ? AND name = ? AND ends_at > ?',
      hashToken(key),
      name,
      this.clock().getTime(),
    )?.token
  }

  /** By name, for as long as their session lasts. */
  keep(key: string, tokens: Map<string, string>, session: string | null): void {
    const now = this.clock().getTime()
    this.store.run('DELETE FROM browser_tokens WHERE ends_at <= ?', now)
    for (const [name, token] of tokens) {
      this.store.run(
        'INSERT OR REPLACE INTO browser_tokens (browser, name, token, ends_at, session) VALUES (?, ?, ?, ?, ?)',
        hashToken(key),
        name,
        token,
        Math.min(endOf(token), now + longestMs),
        session,
      )
    }
    this.store.run(
      `DELETE FROM browser_tokens WHERE rowid IN
         (SELECT rowid FROM browser_tokens WHERE session = ? ORDER BY ends_at DESC, rowid DESC LIMIT -1 OFFSET ${mostTokens})`,
      session,
    )
  }

  /** Gives back what it forgets, so that the sessions behind it can be closed. */
  forget(key: string): string[] {
    return this.store
      .all<{ token: string }>('DELETE FROM browser_tokens WHERE browser = ? RETURNING token', hashToken(key))
      .map(({ token }) => token)
  }
}

function endOf(token: string): number {
  if (!token.includes('.')) return Number.POSITIVE_INFINITY
  return (decodeJwt(token).exp ?? Number.POSITIVE_INFINITY) * 1000
}
