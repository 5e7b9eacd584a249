import { randomUUID } from 'node:crypto'
import { type JWTPayload, jwtVerify, SignJWT } from 'jose'
import type { Account, Accounts } from '../Accounts'
import { plans } from '../plans'
import type { Store } from '../Store'
import { hashToken, randomToken } from '../secrets'
import type { IdentityRecords } from './IdentityRecords'

const day = 86_400_000
/** The app asks for new tokens twice a day. */
const accessMs = day
/** Counted from the last visit. */
const sessionMs = 90 * day
/** More than anybody has devices; the ones used longest ago end first. */
const mostSessions = 50

export interface Tokens {
  accessToken: string
  refreshToken: string
}

/** Who is signed in, and the tokens by which they are known again. */
export class Sessions {
  constructor(
    private readonly store: Store,
    private readonly clock: () => Date,
    private readonly accounts: Accounts,
    private readonly identity: IdentityRecords,
    private readonly key: Uint8Array,
  ) {}

  async open(account: Account): Promise<Tokens> {
    const session = randomUUID()
    const refreshToken = randomToken()
    const now = this.clock().getTime()
    this.store.run('DELETE FROM sessions WHERE ends_at <= ?', now)
    this.store.run(
      'INSERT INTO sessions VALUES (?, ?, ?, ?)',
      session,
      account.uid,
      hashToken(refreshToken),
      now + sessionMs,
    )
    this.store.run(
      `DELETE FROM sessions WHERE uid = ?1 AND id NOT IN
         (SELECT id FROM sessions WHERE uid = ?1 ORDER BY ends_at DESC, rowid DESC LIMIT ${mostSessions})`,
      account.uid,
    )
    return { accessToken: await this.accountToken(account, session, refreshToken), refreshToken }
  }

  /** The refresh token stays as it is: an answer lost on the way must not sign a reader out. */
  async refresh(refreshToken: string): Promise<Tokens | undefined> {
    const now = this.clock().getTime()
    const session = this.store.one<{ id: string; uid: string }>(
      'UPDATE sessions SET ends_at = ? WHERE refresh_hash = ? AND ends_at > ? RETURNING id, uid',
      now + sessionMs,
      hashToken(refreshToken),
      now,
    )
    const account = session && this.accounts.find(session.uid)
    return (
      account && { accessToken: await this.accountToken(account, session.id, refreshToken), refreshToken }
    )
  }

  /** The reader behind a token of the account API or of the identity server, while their session is open. */
  async reader(token: string): Promise<Account | undefined> {
    const uid = isSigned(token)
      ? this.openSession((await this.claims(token))?.sid)?.uid
      : this.identity.accountOf(token)
    return uid === undefined ? undefined : this.accounts.find(uid)
  }

  /** As `reader`, also by the token that the app keeps for longest. */
  async readerByAnyToken(token: string): Promise<Account | undefined> {
    const session = this.store.one<{ uid: string }>(
      'SELECT uid FROM sessions WHERE refresh_hash = ? AND ends_at > ?',
      hashToken(token),
      this.clock().getTime(),
    )
    const uid = session?.uid ?? this.identity.accountOfRefreshToken(token)
    return uid === undefined ? this.reader(token) : this.accounts.find(uid)
  }

  async close(token: string): Promise<void> {
    if (!isSigned(token)) return this.identity.endSessionOf(token)
    const session = this.openSession((await this.claims(token))?.sid)
    if (session) this.store.run('DELETE FROM sessions WHERE id = ?', session.id)
  }

  /**
   * For the cookie by which the newspaper's own pages know the reader. It opens those pages and nothing else, for as
   * long as the session that asks for it.
   */
  async siteToken(token: string): Promise<string> {
    const site = isSigned(token)
      ? { sid: (await this.claims(token))?.sid }
      : { grant: this.identity.grantOf(token) }
    return this.sign({ site }, sessionMs)
  }

  async readerOnSite(siteToken: string): Promise<Account | undefined> {
    if (!isSigned(siteToken)) return undefined
    const { site, earlier } = ((await this.claims(siteToken)) ?? {}) as {
      site?: { sid?: string; grant?: string }
      earlier?: string
    }
    if (earlier) return this.readerOfEarlierApp(siteToken)
    const uid = site?.grant ? this.identity.accountOfGrant(site.grant) : this.openSession(site?.sid)?.uid
    return uid === undefined ? undefined : this.accounts.find(uid)
  }

  /** What the app before this one kept in place of tokens. Today's cookie is another kind, and opens no session. */
  earlierSiteToken({ uid }: Account): Promise<string> {
    return this.sign({ earlier: uid, mark: this.accounts.passwordMark(uid) }, sessionMs)
  }

  async readerOfEarlierApp(token: string): Promise<Account | undefined> {
    return this.readerNamedIn(token, 'earlier')
  }

  /** To write comments in a reader's name, and for nothing else: it is handed to a page of another service. */
  debateToken({ uid }: Account): Promise<string> {
    return this.sign({ debate: uid, mark: this.accounts.passwordMark(uid) })
  }

  async readerInDebate(token: string): Promise<Account | undefined> {
    return this.readerNamedIn(token, 'debate')
  }

  /** For what no session stands behind: it holds until the reader has another password. */
  private async readerNamedIn(token: string, claim: 'earlier' | 'debate'): Promise<Account | undefined> {
    const { [claim]: uid, mark } = (isSigned(token) && (await this.claims(token))) || {}
    return typeof uid === 'string' && mark === this.accounts.passwordMark(uid)
      ? this.accounts.find(uid)
      : undefined
  }

  /** Says what the reader subscribes to; opens nothing by itself. */
  subscriptionToken({ uid, plan }: Account): Promise<string> {
    return this.sign({ uid, plan })
  }

  private openSession(id: unknown): { id: string; uid: string } | undefined {
    if (typeof id !== 'string') return undefined
    return this.store.one(
      'SELECT id, uid FROM sessions WHERE id = ? AND ends_at > ?',
      id,
      this.clock().getTime(),
    )
  }

  /** Nothing when the token was signed by somebody else or has ended. */
  private claims(token: string): Promise<JWTPayload | undefined> {
    return jwtVerify(token, this.key, { currentDate: this.clock() }).then(
      ({ payload }) => payload,
      () => undefined,
    )
  }

  /** The app reads the reader's names out of it, and two more tokens for other parts of the account API. */
  private async accountToken(account: Account, session: string, refreshToken: string): Promise<string> {
    const { uid, email, firstName, lastName, phone, phoneCode, documentType, document, plan } = account
    return this.sign({
      sid: session,
      accessJwtPiano: await this.sign({ sid: session, uid, plan }),
      data: {
        accessToken: await this.sign({ sid: session }),
        refreshToken,
        user: {
          uid,
          first_name: firstName,
          last_name: lastName,
          username: email,
          email,
          telefono: phone,
          phone_code: phoneCode,
          document_type_id: documentType,
          document,
        },
        plan: { label: plans[plan], tier: plan },
      },
    })
  }

  private sign(claims: JWTPayload, lifetimeMs = accessMs): Promise<string> {
    const endsAt = new Date(this.clock().getTime() + lifetimeMs)
    return new SignJWT(claims).setProtectedHeader({ alg: 'HS256' }).setExpirationTime(endsAt).sign(this.key)
  }
}

/** The identity server's tokens are plain random texts. */
function isSigned(token: string): boolean {
  return token.includes('.')
}
