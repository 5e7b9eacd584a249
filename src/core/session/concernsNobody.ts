import { failureKindOf } from '../network/failures/ApiException'
import type { ReaderSession } from './ReaderSession'

/** A wish that has failed after its reader signed out. Whose session has ended by itself still wants to know. */
export function concernsNobody(failure: unknown, { isSignedIn }: Pick<ReaderSession, 'isSignedIn'>): boolean {
  const kind = failureKindOf(failure)
  return kind === 'cancelled' || (!isSignedIn && kind !== 'status')
}
