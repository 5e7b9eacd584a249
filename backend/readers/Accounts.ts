import { randomUUID } from 'node:crypto'
import type { Store } from './Store'
import { hashPassword, hashToken, isPassword, randomToken } from './secrets'

export interface Account {
  uid: string
  email: string
  firstName: string
  lastName: string
  phone: string
  phoneCode: string
  /** 0 none, 1 identity card, 2 and 3 foreigner's card. */
  documentType: number
  document: string
}

type NewAccount = Pick<Account, 'email' | 'firstName' | 'lastName' | 'phone' | 'phoneCode'>

const columns = `accounts.uid, email, first_name AS firstName, last_name AS lastName, phone, phone_code AS phoneCode,
  document_type AS documentType, document`
const letterMs = 3_600_000

export class Accounts {
  constructor(
    private readonly store: Store,
    private readonly clock: () => Date,
  ) {}

  find(uid: string): Account | undefined {
    return this.store.one(`SELECT ${columns} FROM accounts WHERE uid = ?`, uid)
  }

  findByEmail(email: string): Account | undefined {
    return this.store.one(`SELECT ${columns} FROM accounts WHERE email = ?`, email)
  }

  /** Nothing when the e-mail address has an account already. */
  async create({ password, ...account }: NewAccount & { password: string }): Promise<Account | undefined> {
    return this.add(account, await hashPassword(password))
  }

  add(
    { email, firstName, lastName, phone, phoneCode }: NewAccount,
    passwordHash: string,
  ): Account | undefined {
    const uid = randomUUID()
    const isNew = this.store.run(
      `INSERT INTO accounts (uid, email, password, first_name, last_name, phone, phone_code)
       VALUES (?, ?, ?, ?, ?, ?, ?) ON CONFLICT DO NOTHING`,
      uid,
      email,
      passwordHash,
      firstName,
      lastName,
      phone,
      phoneCode,
    )
    return isNew ? this.find(uid) : undefined
  }

  async signIn(email: string, password: string): Promise<Account | undefined> {
    const row = this.store.one<{ password: string }>('SELECT password FROM accounts WHERE email = ?', email)
    return row && (await isPassword(password, row.password)) ? this.findByEmail(email) : undefined
  }

  rename(uid: string, firstName: string, lastName: string): void {
    this.store.run(
      'UPDATE accounts SET first_name = ?, last_name = ? WHERE uid = ?',
      firstName,
      lastName,
      uid,
    )
  }

  /** A key that opens the page for a new password once, within an hour. */
  keyForNewPassword({ uid }: Account): string {
    const key = randomToken()
    this.store.run('DELETE FROM password_letters WHERE uid = ?', uid)
    this.store.run(
      'INSERT INTO password_letters VALUES (?, ?, ?)',
      hashToken(key),
      uid,
      this.clock().getTime() + letterMs,
    )
    return key
  }

  /** Ends every session of the reader too: somebody else may have known the old password. */
  async changePassword(key: string, password: string): Promise<boolean> {
    const hash = await hashPassword(password)
    const used = this.store.one<{ uid: string }>(
      'DELETE FROM password_letters WHERE key_hash = ? AND ends_at > ? RETURNING uid',
      hashToken(key),
      this.clock().getTime(),
    )
    if (!used) return false
    this.store.run('UPDATE accounts SET password = ? WHERE uid = ?', hash, used.uid)
    this.store.run('DELETE FROM sessions WHERE uid = ?', used.uid)
    this.store.run(`DELETE FROM identity_records WHERE payload ->> 'accountId' = ?`, used.uid)
    return true
  }
}
