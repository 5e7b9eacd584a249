/**
 * For requests that bring or carry a reader's tokens. What a page keeps, each of its scripts can read; so the same
 * addresses with "/session" before them keep the tokens, and the browser has a cookie that no script sees.
 */
export function readerFetch(address: string, init?: RequestInit): Promise<Response> {
  const { origin, pathname, search } = new URL(address, location.href)
  return fetch(`${origin}/session${pathname}${search}`, { ...init, credentials: 'include' })
}
