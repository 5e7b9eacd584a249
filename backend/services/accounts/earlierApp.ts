import type { Readers } from '../../readers/Readers'
import { siteSessionOf } from '../../server/askers/siteReader'
import { bearerToken } from '../../server/askers/whoAsks'
import { Refusal } from '../../server/Refusal'
import type { Server } from '../../server/Server'

/** Readers who were signed in to the app before this one stay so: what it left on their phone is worth new tokens. */
export function earlierApp(server: Server, readers: Readers): void {
  const { sessions } = readers

  server.post('/v2/tokentojwt', async (request) => {
    const reader = await sessions.readerByAnyToken(bearerToken(request))
    if (!reader) throw new Refusal(401, 'Tu sesión terminó. Ingresa de nuevo.')
    return { data: await sessions.open(reader) }
  })

  server.get('/api/user-bar/kovarelodigital', async (request) => {
    const reader = await sessions.readerOfEarlierApp(siteSessionOf(request))
    if (!reader) throw new Refusal(401, 'Tu sesión terminó. Ingresa de nuevo.')
    const { accessToken, refreshToken } = await sessions.open(reader)
    return { identity: { jwtToken: accessToken, access_token: accessToken, refresh_token: refreshToken } }
  })
}
