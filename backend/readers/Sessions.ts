import { randomUUID } from 'node:crypto'
import { type JWTPayload, jwtVerify, SignJWT } from 'jose'
import type { Account, Accounts } from './Accounts'
import type { IdentityRecords } from './IdentityRecords'
import type { Store } from './Store'
import { hashToken, randomToken } from './secrets'

const day = 86_400_000
/** The app asks for new tokens twice a day. */
const accessMs = day
/** Counted from the last visit. */
const sessionMs = 90 * day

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
    const endsAt = this.clock().getTime() + sessionMs
    this.store.run(
      'INSERT INTO sessions VALUES (?, ?, ?, ?)',
      session,
      account.uid,
      hashToken(refreshToken),
      endsAt,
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
    const uid = isSigned(token) ? (await this.sessionOf(token))?.uid : this.identity.accountOf(token)
    return uid === undefined ? undefined : this.accounts.find(uid)
  }

  async close(token: string): Promise<void> {
    if (!isSigned(token)) return this.identity.endSessionOf(token)
    const session = await this.sessionOf(token)
    if (session) this.store.run('DELETE FROM sessions WHERE id = ?', session.id)
  }

  /** Says what the reader subscribes to; opens nothing by itself. */
  subscriptionToken({ uid }: Account): Promise<string> {
    return this.sign({ uid })
  }

  private async sessionOf(token: string): Promise<{ id: string; uid: string } | undefined> {
    const currentDate = this.clock()
    const { sid } = await jwtVerify(token, this.key, { currentDate }).then(
      ({ payload }) => payload,
      () => ({ sid: undefined }),
    )
    return this.store.one(
      'SELECT id, uid FROM sessions WHERE id = ? AND ends_at > ?',
      String(sid),
      currentDate.getTime(),
    )
  }

  /** The app reads the reader's names out of it, and two more tokens for other parts of the account API. */
  private async accountToken(account: Account, session: string, refreshToken: string): Promise<string> {
    const { uid, email, firstName, lastName, phone, phoneCode, documentType, document } = account
    return this.sign({
      sid: session,
      accessJwtPiano: await this.sign({ sid: session, uid }),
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
      },
    })
  }

  private sign(claims: JWTPayload): Promise<string> {
    const endsAt = new Date(this.clock().getTime() + accessMs)
    return new SignJWT(claims).setProtectedHeader({ alg: 'HS256' }).setExpirationTime(endsAt).sign(this.key)
  }
}

/** The identity server's tokens are plain random texts. */
function isSigned(token: string): boolean {
  return token.includes('.')
}
