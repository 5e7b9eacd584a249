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

/** The tokens of a session. Those of the identity server have one for account and area. */
export type TokenKind =
  'account' | 'area' | 'renewal' | 'subscription' | 'identity' | 'identityRenewal' | 'identitySubscription'

/** What a token belongs to, and ends with. For what the app before this one left, that is the reader's password. */
interface Behind {
  sid?: string
  /** Of the identity server. */
  grant?: string
  earlier?: string
  mark?: string
}

interface Claims extends JWTPayload, Behind {
  kind?: TokenKind
  /** What the reader is known by on the site's pages, and in the debates. */
  site?: Behind
  debate?: Behind
}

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
      'INSERT INTO sessions (id, uid, refresh_hash, ends_at) VALUES (?, ?, ?, ?)',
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

  /** The reader behind a token of one of these kinds, while their session is open. */
  async reader(token: string, kinds: readonly TokenKind[]): Promise<Account | undefined> {
    const { kind, behind } = await this.read(token)
    return kind && kinds.includes(kind) ? this.readerBehind(behind) : undefined
  }

  /** By any token of the session. Another one may say that it goes on: the identity server lets a reader in again with the same. */
  async close(token: string, goesOn = ''): Promise<void> {
    const { sid, grant } = await this.behind(token)
    const next = await this.behind(goesOn)
    if (sid && sid !== next.sid) this.store.run('DELETE FROM sessions WHERE id = ?', sid)
    if (grant && grant !== next.grant) this.identity.endSession(grant)
  }

  /**
   * For the cookie by which the newspaper's own pages know the reader. It opens those pages and nothing else, for as
   * long as the session that asks for it.
   */
  async siteToken(token: string): Promise<string> {
    return this.sign({ site: await this.behind(token) }, sessionMs)
  }

  async readerOnSite(siteToken: string): Promise<Account | undefined> {
    const { site, earlier, mark } = (await this.claims(siteToken)) ?? {}
    return this.readerBehind(site ?? { earlier, mark })
  }

  /** What the app before this one kept in place of tokens. Today's cookie is another kind, and opens no session. */
  earlierSiteToken({ uid }: Account): Promise<string> {
    return this.sign({ earlier: uid, mark: this.accounts.passwordMark(uid) }, sessionMs)
  }

  async readerOfEarlierApp(token: string): Promise<Account | undefined> {
    const { earlier, mark } = (await this.claims(token)) ?? {}
    return this.readerBehind({ earlier, mark })
  }

  /**
   * To write comments in a reader's name, and for nothing else: it is handed to a page of another service. It lives as
   * long as the session that asks for it, by its own token or the site's.
   */
  async debateToken(token: string): Promise<string> {
    return this.sign({ debate: await this.behind(token) }, sessionMs)
  }

  async readerInDebate(token: string): Promise<Account | undefined> {
    return this.readerBehind((await this.claims(token))?.debate)
  }

  /** For what else ends with the session of this token. */
  async nameOf(token: string): Promise<string | null> {
    const { sid, grant } = await this.behind(token)
    return sid ?? grant ?? null
  }

  private async behind(token: string): Promise<Behind> {
    return (await this.read(token)).behind
  }

  private async read(token: string): Promise<{ kind?: TokenKind; behind: Behind }> {
    if (isSigned(token)) {
      const { kind, sid, grant, site, earlier, mark } = (await this.claims(token)) ?? {}
      return { kind, behind: site ?? { sid, grant, earlier, mark } }
    }
    const grant = this.identity.grantOf(token, 'AccessToken')
    if (grant) return { kind: 'identity', behind: { grant } }
    const own = this.store.one<Behind>(
      'SELECT id AS sid FROM sessions WHERE refresh_hash = ?',
      hashToken(token),
    )
    if (own) return { kind: 'renewal', behind: own }
    return { kind: 'identityRenewal', behind: { grant: this.identity.grantOf(token, 'RefreshToken') } }
  }

  private readerBehind({ sid, grant, earlier, mark }: Behind = {}): Account | undefined {
    const uid =
      this.openSession(sid)?.uid ??
      this.identity.accountOfGrant(grant) ??
      (earlier && mark === this.accounts.passwordMark(earlier) ? earlier : undefined)
    return uid === undefined ? undefined : this.accounts.find(uid)
  }

  /** Says what the reader subscribes to. The app also asks with it, for as long as the session that it was given to. */
  async subscriptionToken(token: string, { uid, plan }: Account): Promise<string> {
    const { sid, grant } = await this.behind(token)
    return this.sign({ kind: grant ? 'identitySubscription' : 'subscription', sid, grant, uid, plan })
  }

  private openSession(id: string | undefined): { uid: string } | undefined {
    if (id === undefined) return undefined
    return this.store.one('SELECT uid FROM sessions WHERE id = ? AND ends_at > ?', id, this.clock().getTime())
  }

  /** Nothing when the token was signed by somebody else or has ended. */
  private claims(token: string): Promise<Claims | undefined> {
    return jwtVerify<Claims>(token, this.key, { currentDate: this.clock() }).then(
      ({ payload }) => payload,
      () => undefined,
    )
  }

  /** The app reads the reader's names out of it, and two more tokens for other parts of the account API. */
  private async accountToken(account: Account, session: string, refreshToken: string): Promise<string> {
    const { uid, email, firstName, lastName, phone, phoneCode, documentType, document, plan } = account
    return this.sign({
      kind: 'account',
      sid: session,
      accessJwtPiano: await this.sign({ kind: 'subscription', sid: session, uid, plan }),
      data: {
        accessToken: await this.sign({ kind: 'area', sid: session }),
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

  private sign(claims: Claims, lifetimeMs = accessMs): Promise<string> {
    const endsAt = new Date(this.clock().getTime() + lifetimeMs)
    return new SignJWT(claims).setProtectedHeader({ alg: 'HS256' }).setExpirationTime(endsAt).sign(this.key)
  }
}

/** The identity server's tokens are plain random texts. */
function isSigned(token: string): boolean {
  return token.includes('.')
}
