import type { ReaderSession } from './ReaderSession'

/** For a build without accounts: everybody reads as a guest. */
export const guestSession: ReaderSession = {
  isSignedIn: false,
  reader: undefined,
  siteSession: '',
  fetch: (address, init) => fetch(address, init),
  ensureSignedIn: async () => false,
  onChange: () => () => {},
}
