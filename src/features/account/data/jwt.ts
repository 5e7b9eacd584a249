import { isJsonObject } from '@/core/text/json'

/** What a signed token says. Its signature is the server's concern. */
export function decodeJwtPayload(token: string): Record<string, unknown> {
  const parts = token.split('.')
  if (parts.length !== 3) throw new SyntaxError('Invalid token')
  try {
    const payload: unknown = JSON.parse(utf8(atob(parts[1]!.replace(/-/g, '+').replace(/_/g, '/'))))
    if (isJsonObject(payload)) return payload
  } catch {}
  throw new SyntaxError('Invalid payload')
}

/** Throws for bytes that are no text. */
function utf8(bytes: string): string {
  return decodeURIComponent(
    Array.from(bytes, (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`).join(''),
  )
}

/** Throws when the token doesn't say until when it is valid. */
export function isTokenExpired(token: string, now = Date.now()): boolean {
  const { exp } = decodeJwtPayload(token)
  if (typeof exp !== 'number') throw new TypeError('The token has no expiry')
  return now > exp * 1000
}

const subscriberKeys = ['uid', 'user_id', 'userId', 'piano_uid', 'sub', 'id']

/** The reader's id with the subscriptions; empty when the token is outdated or names nobody. */
export function subscriberIdOf(token: string): string {
  try {
    const bare = token.replace(/^bearer /i, '')
    if (isTokenExpired(bare)) return ''
    const payload = decodeJwtPayload(bare)
    const id = subscriberKeys.map((key) => payload[key]).find((value) => value != null)
    return id === undefined ? '' : String(id)
  } catch {
    return ''
  }
}
