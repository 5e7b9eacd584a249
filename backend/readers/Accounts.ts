import { randomUUID } from 'node:crypto'
import { isSameDocument } from './clubMembers'
import type { Plan } from './plans'
import type { Store } from './Store'
import { hashPassword, hashToken, isPassword, randomToken } from './secrets'

/** Readers whom one of these vouches for have no password with us. */
export const companies = { google: 'Google', apple: 'Apple' }
export type Company = keyof typeof companies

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
  plan: Plan
  entersBy: 'password' | Company
}

export type AccountChanges = Partial<Omit<Account, 'uid' | 'email' | 'entersBy'>>
type NewAccount = Pick<Account, 'email' | 'firstName' | 'lastName'> & Partial<Account>

/** Whom another company's sign-in has told us about. */
export interface OutsideReader {
  entersBy: Company
  /** The reader's own number there; e-mail addresses change. */
  outsideId: string
  email: string
  name: string
}

const columns = `accounts.uid, email, first_name AS firstName, last_name AS lastName, phone, phone_code AS phoneCode,
  document_type AS documentType, document, plan, enters_by AS entersBy`
const letterMs = 3_600_000
/** Whoever asks again and again sends no flood, and takes no link away that the reader is about to open. */
const mostLetters = 5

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

  /** Whoever has a document has what belongs to it: the club's savings, for one. */
  isOthersDocument(uid: string, card: Pick<Account, 'documentType' | 'document'>): boolean {
    const owner = this.findByDocument(card)
    return owner !== undefined && owner.uid !== uid
  }

  /** A foreigner's card has two numbers for its kind. */
  findByDocument({
    documentType,
    document,
  }: Pick<Account, 'documentType' | 'document'>): Account | undefined {
    const [type, sameType] = documentType === 2 || documentType === 3 ? [2, 3] : [documentType, documentType]
    return this.store.one(
      `SELECT ${columns} FROM accounts WHERE document = ? AND document <> '' AND document_type IN (?, ?)`,
      document,
      type,
      sameType,
    )
  }

  /** Nothing when the e-mail address has an account already. */
  async create(
    { password, ...account }: NewAccount & { password: string },
    weight = 0,
  ): Promise<Account | undefined> {
    if (this.findByEmail(account.email)) return undefined
    return this.add(account, await hashPassword(password, weight))
  }

  add(account: NewAccount, passwordHash: string, outsideId = ''): Account | undefined {
    const { email, firstName, lastName, phone = '', phoneCode = '' } = account
    const { documentType = 0, document = '', plan = 'free', entersBy = 'password' } = account
    const uid = randomUUID()
    const isNew = this.store.run(
      `INSERT INTO accounts (uid, email, password, first_name, last_name, phone, phone_code, document_type, document,
         plan, enters_by, outside_id)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?) ON CONFLICT DO NOTHING`,
      uid,
      email,
      passwordHash,
      firstName,
      lastName,
      phone,
      phoneCode,
      documentType,
      document,
      plan,
      entersBy,
      outsideId,
    )
    return isNew ? this.find(uid) : undefined
  }

  async signIn(email: string, password: string, weight = 0): Promise<Account | undefined> {
    const kept = () =>
      this.store.one<{ password: string }>(
        `SELECT password FROM accounts WHERE email = ? AND enters_by = 'password'`,
        email,
      )?.password
    const hash = kept()
    const isRight = await isPassword(password, hash, weight)
    // Meanwhile the reader may have chosen another one.
    return hash && isRight && hash === kept() ? this.findByEmail(email) : undefined
  }

  /** Makes the account at the first visit. Nothing when the e-mail address belongs to somebody who enters another way. */
  enterFromOutside({ entersBy, outsideId, email, name }: OutsideReader): Account | undefined {
    const known = this.store.one<Account>(
      `SELECT ${columns} FROM accounts WHERE enters_by = ? AND outside_id = ?`,
      entersBy,
      outsideId,
    )
    if (known) return known
    const [firstName = '', ...others] = (name.trim() || email.replace(/@.*/, '')).split(/\s+/)
    return this.add({ email, firstName, lastName: others.join(' '), entersBy }, '', outsideId)
  }

  /** Changes what is given, leaves the rest. */
  edit(uid: string, changes: AccountChanges): void {
    const account = this.find(uid)
    if (!account) return
    const changed = { ...account, ...changes }
    if (!isSameDocument(account, changed) && this.isOthersDocument(uid, changed))
      throw new Error('This document belongs to somebody else')
    const { firstName, lastName, phone, phoneCode, documentType, document, plan } = changed
    this.store.run(
      `UPDATE accounts SET first_name = ?, last_name = ?, phone = ?, phone_code = ?, document_type = ?, document = ?,
         plan = ? WHERE uid = ?`,
      firstName,
      lastName,
      phone,
      phoneCode,
      documentType,
      document,
      plan,
      uid,
    )
  }

  /** A key that opens the page for a new password once, within an hour. Nothing while the reader has enough of them. */
  keyForNewPassword({ uid }: Account): string | undefined {
    const now = this.clock().getTime()
    this.store.run('DELETE FROM password_letters WHERE ends_at <= ?', now)
    if (this.store.all('SELECT uid FROM password_letters WHERE uid = ?', uid).length >= mostLetters)
      return undefined
    const key = randomToken()
    this.store.run(
      'INSERT INTO password_letters (key_hash, uid, ends_at) VALUES (?, ?, ?)',
      hashToken(key),
      uid,
      now + letterMs,
    )
    return key
  }

  opensPasswordPage(key: string): boolean {
    return this.readerOfLetter(key) !== undefined
  }

  private readerOfLetter(key: string): string | undefined {
    return this.store.one<{ uid: string }>(
      'SELECT uid FROM password_letters WHERE key_hash = ? AND ends_at > ?',
      hashToken(key),
      this.clock().getTime(),
    )?.uid
  }

  /** Another one with each new password. What carries it ends then. */
  passwordMark(uid: string): string {
    const row = this.store.one<{ password: string }>('SELECT password FROM accounts WHERE uid = ?', uid)
    return hashToken(row?.password ?? '').slice(0, 16)
  }

  /** Ends every session of the reader too: somebody else may have known the old password. */
  async changePassword(key: string, password: string): Promise<Account | undefined> {
    if (!this.opensPasswordPage(key)) return undefined
    const hash = await hashPassword(password)
    return this.store.atOnce(() => {
      const uid = this.readerOfLetter(key)
      if (!uid) return undefined
      this.store.run('DELETE FROM password_letters WHERE uid = ?', uid)
      this.store.run('UPDATE accounts SET password = ? WHERE uid = ?', hash, uid)
      this.store.run('DELETE FROM sessions WHERE uid = ?', uid)
      this.store.run(`DELETE FROM identity_records WHERE payload ->> 'accountId' = ?`, uid)
      return this.find(uid)
    })
  }
}
