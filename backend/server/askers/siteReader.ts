import type { FastifyRequest } from 'fastify'
import type { Account } from '../../readers/Accounts'
import type { Readers } from '../../readers/Readers'

/** Written by the app itself at a sign-out, and gone when the newsroom knows of it. */
export const leftCookie = 'kovarelo_left'
export const siteCookie = process.env.EXPO_PUBLIC_SSO_SESSION ?? 'sso_session'

/** Whom the site's own pages greet: the app sets a cookie for them. */
export async function siteReader(
  request: FastifyRequest,
  { sessions }: Readers,
): Promise<Account | undefined> {
  return hasLeft(request) ? undefined : sessions.readerOnSite(siteSessionOf(request))
}

export const siteSessionOf = (request: FastifyRequest) => cookieOf(request, siteCookie)

/** The reader has signed out in this browser, perhaps without a network: what is left of the session opens nothing. */
export const hasLeft = (request: FastifyRequest) => cookieOf(request, leftCookie) !== ''

/** Says of a browser that the app was opened in it, and of nobody who. */
const knownCookie = 'kovarelo_known'
export const knownNow = `${knownCookie}=1; Path=/; Max-Age=31536000; HttpOnly; SameSite=Lax`

/** Somebody opens the app in this browser for the first time. */
export const isNewReader = (request: FastifyRequest) =>
  cookieOf(request, knownCookie) === '' && (request.headers['sec-fetch-dest'] ?? 'document') === 'document'

function cookieOf({ headers }: FastifyRequest, wanted: string): string {
  for (const pair of (headers.cookie ?? '').split(';')) {
    const [name, value = ''] = pair.trim().split('=')
    if (name === wanted) return value
  }
  return ''
}
