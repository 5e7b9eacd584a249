import { cancelled } from '../network/client/SharedRequest'
import type { ReaderSession } from './ReaderSession'

/**
 * For what a reader has asked for and what has to wait: it is done in nobody else's name. Once they have left it rejects,
 * as their requests do.
 */
export function forSameReader<T>(
  session: Pick<ReaderSession, 'reader'>,
  step: () => T | Promise<T>,
): () => Promise<T> {
  const whose = session.reader?.uid
  return async () => {
    if (session.reader?.uid !== whose) throw cancelled()
    return step()
  }
}
