import { isJsonObject } from '@/core/text/json'

/** What is of use in the things that the earlier app left behind. */
export interface EarlierSession {
  accessToken?: string
  refreshToken?: string
  siteSession?: string
}

const filled = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined)
const firstFilled = (value: unknown) =>
  isJsonObject(value) ? Object.values(value).map(filled).find(Boolean) : undefined

export function earlierSessionFrom(payload: unknown): EarlierSession | undefined {
  if (!isJsonObject(payload) || Object.keys(payload).length === 0) return undefined
  const tokens = isJsonObject(payload.tokens) ? payload.tokens : {}
  return {
    accessToken: normalizeLegacyToken(filled(tokens.accessToken)),
    refreshToken: normalizeLegacyToken(filled(tokens.refreshToken)),
    siteSession:
      filled(payload.ssoSession) ??
      filled(payload.cookieSession) ??
      firstFilled(payload.ssoCookies) ??
      firstFilled(payload.httpCookies),
  }
}

/** "Bearer abc" is "abc". */
export function normalizeLegacyToken(token: string | undefined): string | undefined {
  const text = token?.trim() ?? ''
  const bare = text.length > 7 && /^bearer /i.test(text) ? text.slice(7).trim() : text
  return bare || undefined
}

export function isJwtShaped(token: string): boolean {
  const [, payload, signature] = token.split('.')
  return Boolean(payload) && signature !== undefined
}
