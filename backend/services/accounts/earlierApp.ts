import type { Readers } from '../../readers/Readers'
import { Refusal } from '../../server/Refusal'
import type { Server } from '../../server/Server'
import { bearerToken } from '../../server/whoAsks'

const cookieName = process.env.EXPO_PUBLIC_SSO_SESSION ?? 'sso_session'

/** Readers who were signed in to the app before this one stay so: what it left on their phone is worth new tokens. */
export function earlierApp(server: Server, { sessions }: Readers): void {
  server.post('/v2/tokentojwt', async (request) => {
    const reader = await sessions.readerByAnyToken(bearerToken(request))
    if (!reader) throw new Refusal(401, 'Tu sesión terminó. Vuelve a entrar.')
    return { data: await sessions.open(reader) }
  })

  server.get('/api/user-bar/kovarelodigital', async ({ headers }) => {
    const pairs = (headers.cookie ?? '').split(';').map((pair) => pair.trim().split('='))
    const [, cookie = ''] = pairs.find(([name]) => name === cookieName) ?? []
    const reader = await sessions.readerOnSite(cookie)
    if (!reader) throw new Refusal(401, 'Tu sesión terminó. Vuelve a entrar.')
    const { accessToken, refreshToken } = await sessions.open(reader)
    return { identity: { jwtToken: accessToken, access_token: accessToken, refresh_token: refreshToken } }
  })
}
