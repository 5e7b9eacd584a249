import type { Adapter, AdapterPayload } from 'oidc-provider'
import type { Store } from '../Store'

/** Who has only begun to sign in is nobody yet, and anybody can begin without end. */
const mostBeginnings = 2_000
/** More than one sign-in needs at once, or one reader has devices. */
const mostOfOneKind = 50

interface Row {
  payload: string
}

/** What the identity server must know again after a restart: grants, tokens, sessions in browsers. */
export class IdentityRecords {
  constructor(
    private readonly store: Store,
    private readonly clock: () => Date,
  ) {}

  /** What the reader allowed the app with one sign-in: it lives as long as that session. */
  grantOf(token: string, kind: 'AccessToken' | 'RefreshToken'): string | undefined {
    return this.find(kind, token)?.grantId
  }

  accountOfGrant(grant: string | undefined): string | undefined {
    return grant === undefined ? undefined : this.find('Grant', grant)?.accountId
  }

  endSession(grant: string): void {
    this.endGrant(grant)
    // The system's browser would let the next person in without a question.
    this.store.run(
      `DELETE FROM identity_records WHERE model = 'Session' AND EXISTS (
         SELECT 1 FROM json_each(payload, '$.authorizations') WHERE json_each.value ->> 'grantId' = ?)`,
      grant,
    )
  }

  /** The view of one kind of record that the identity server asks for. */
  adapter(model: string): Adapter {
    return {
      upsert: async (id, payload, expiresIn) => this.put(model, id, payload, expiresIn),
      find: async (id) => this.find(model, id),
      findByUid: async (uid) => this.read('model = ? AND session_uid = ?', model, uid),
      // For televisions and the like, which show a code: not offered.
      findByUserCode: async () => undefined,
      consume: async (id) => {
        this.store.run(
          `UPDATE identity_records SET payload = json_set(payload, '$.consumed', ?) WHERE model = ? AND id = ?`,
          this.seconds(),
          model,
          id,
        )
      },
      destroy: async (id) => {
        this.store.run('DELETE FROM identity_records WHERE model = ? AND id = ?', model, id)
      },
      revokeByGrantId: async (grant) => this.endGrant(grant),
    }
  }

  private put(model: string, id: string, payload: AdapterPayload, expiresIn?: number): void {
    const now = this.seconds()
    this.store.run('DELETE FROM identity_records WHERE ends_at <= ?', now)
    this.store.run(
      `INSERT OR REPLACE INTO identity_records (model, id, payload, grant_id, session_uid, ends_at)
       VALUES (?, ?, ?, ?, ?, ?)`,
      model,
      id,
      JSON.stringify(payload),
      payload.grantId ?? null,
      payload.uid ?? null,
      expiresIn ? now + expiresIn : null,
    )
    if (model === 'Interaction') this.keepNewest(mostBeginnings, 'model = ?', model)
    if (payload.grantId) this.keepNewest(mostOfOneKind, 'model = ? AND grant_id = ?', model, payload.grantId)
    else if (payload.accountId)
      this.keepNewest(mostOfOneKind, `model = ? AND payload ->> 'accountId' = ?`, model, payload.accountId)
  }

  private keepNewest(most: number, condition: string, ...values: string[]): void {
    const old = this.store.all<{ model: string; id: string }>(
      `SELECT model, id FROM identity_records WHERE ${condition} ORDER BY rowid DESC LIMIT -1 OFFSET ${most}`,
      ...values,
    )
    for (const { model, id } of old) {
      if (model === 'Grant') this.endGrant(id)
      else this.store.run('DELETE FROM identity_records WHERE model = ? AND id = ?', model, id)
    }
  }

  private find(model: string, id: string): AdapterPayload | undefined {
    return this.read('model = ? AND id = ?', model, id)
  }

  private read(condition: string, ...values: string[]): AdapterPayload | undefined {
    const row = this.store.one<Row>(
      `SELECT payload FROM identity_records WHERE ${condition} AND (ends_at IS NULL OR ends_at > ?)`,
      ...values,
      this.seconds(),
    )
    return row && JSON.parse(row.payload)
  }

  private endGrant(grant: string): void {
    this.store.run(`DELETE FROM identity_records WHERE grant_id = ?1 OR (model = 'Grant' AND id = ?1)`, grant)
  }

  private seconds(): number {
    return Math.floor(this.clock().getTime() / 1000)
  }
}
