/** A phone keeps the reader's tokens itself and sends them as they are. */
export function readerFetch(address: string, init?: RequestInit): Promise<Response> {
  return fetch(address, init)
}
