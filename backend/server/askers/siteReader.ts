import type { FastifyRequest } from 'fastify'
import type { Account } from '../../readers/Accounts'
import type { Readers } from '../../readers/Readers'

export const siteCookie = process.env.EXPO_PUBLIC_SSO_SESSION ?? 'sso_session'

/** Whom the site's own pages greet: the app sets a cookie for them. */
export async function siteReader(
  { headers }: FastifyRequest,
  { sessions }: Readers,
): Promise<Account | undefined> {
  for (const pair of (headers.cookie ?? '').split(';')) {
    const [name, value = ''] = pair.trim().split('=')
    if (name === siteCookie) return sessions.readerOnSite(value)
  }
  return undefined
}
