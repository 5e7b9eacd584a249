import type { UserProfile } from '@/core/storage/UserProfile'
import type { ReaderCredential } from './ReaderCredential'
import type { ReaderPlan } from './ReaderPlan'

/**
 * Who reads, for every feature that acts in a reader's name. The account keeps it; all others only ask. Its values are
 * observable: a component that reads them is drawn again when somebody signs in or out.
 */
export interface ReaderSession {
  readonly isSignedIn: boolean
  readonly reader: UserProfile | undefined
  readonly plan?: ReaderPlan
  /**
   * A request in the reader's name: with the token that the caller names, which is renewed when it has ended. Browsers
   * send the same requests with a cookie that no script can read. Without a reader, or a credential, it goes out as it is.
   * Rejects when the reader has left before the answer was there: it would be the next one's.
   */
  fetch(address: string, init?: RequestInit, credential?: ReaderCredential): Promise<Response>
  /**
   * For what only a signed-in reader can do. Resolves at once for them; everybody else is asked to sign in first and
   * comes back to where they were. False when they would rather not.
   */
  ensureSignedIn(): Promise<boolean>
  /** What makes the reader known to the newspaper's own pages; empty without one. */
  readonly siteSession: string
  /** Runs when a reader has signed in, and when they have left: features load or forget what is the reader's. */
  onChange(listener: (isSignedIn: boolean) => void): () => void
}
