import { randomBytes } from 'node:crypto'
import { Accounts } from './Accounts'
import { Attempts } from './Attempts'
import { Comments } from './Comments'
import { Outbox } from './Outbox'
import { Preferences } from './Preferences'
import { PushDevices } from './PushDevices'
import { SavedArticles } from './SavedArticles'
import { Slips } from './Slips'
import { Store } from './Store'
import { addSampleReaders } from './sampleReaders'
import { BrowserSessions } from './sessions/BrowserSessions'
import { IdentityRecords } from './sessions/IdentityRecords'
import { OutsideSignIn } from './sessions/OutsideSignIn'
import { Sessions } from './sessions/Sessions'

/** Everything that readers leave with the newspaper. */
export class Readers {
  readonly accounts: Accounts
  readonly attempts: Attempts
  /** Wrong passwords, addresses without an account, identity cards: whatever a stranger would try on everybody. */
  readonly slips: Slips
  /** Identity cards that a reader says are theirs, or that somebody else has. */
  readonly documentClaims: Attempts
  readonly invitations: Attempts
  /** What one reader says in the debates. */
  readonly contributions: Attempts
  readonly sessions: Sessions
  readonly browsers: BrowserSessions
  readonly identity: IdentityRecords
  readonly saved: SavedArticles
  readonly comments: Comments
  readonly preferences: Preferences
  readonly pushDevices: PushDevices
  readonly outside: OutsideSignIn
  readonly outbox: Outbox

  private readonly store: Store

  /** Without a file, all is forgotten at the end. */
  constructor(file: string | undefined, clock: () => Date) {
    this.store = new Store(file)
    const tokenKey = Buffer.from(this.secret('account-tokens'), 'base64url')
    this.accounts = new Accounts(this.store, clock)
    this.attempts = new Attempts(clock)
    this.slips = new Slips(clock)
    this.documentClaims = new Attempts(clock)
    this.invitations = new Attempts(clock)
    this.contributions = new Attempts(clock, 30)
    this.identity = new IdentityRecords(this.store, clock)
    this.sessions = new Sessions(this.store, clock, this.accounts, this.identity, tokenKey)
    this.browsers = new BrowserSessions(this.store, clock)
    this.saved = new SavedArticles(this.store, clock)
    this.preferences = new Preferences(this.store)
    this.pushDevices = new PushDevices(this.store, this.preferences, clock)
    this.outside = new OutsideSignIn(Buffer.from(this.secret('sample-outsiders'), 'base64url'), clock)
    this.comments = new Comments(this.store, clock)
    this.outbox = new Outbox(clock)
    addSampleReaders(this.accounts)
    this.store.hurry()
  }

  /** Made at the first start and the same ever after, so that what was signed stays valid. */
  secret(name: string, make = newKey): string {
    this.store.run('INSERT INTO secrets (name, value) VALUES (?, ?) ON CONFLICT DO NOTHING', name, make())
    return this.store.one<{ value: string }>('SELECT value FROM secrets WHERE name = ?', name)
      ?.value as string
  }

  close(): void {
    this.store.close()
  }
}

function newKey(): string {
  return randomBytes(32).toString('base64url')
}
