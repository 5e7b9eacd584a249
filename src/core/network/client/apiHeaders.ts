/** Sent with every content request. Their order is part of the cache key. */
export const defaultJsonHeaders: Record<string, string> = {
  'Content-Type': 'application/json',
  Accept: 'application/json',
}

/** For calls on behalf of the signed-in reader. */
export function authHeaders(accessToken: string): Record<string, string> {
  return { Authorization: `Bearer ${accessToken}`, 'Content-Type': 'application/json' }
}
