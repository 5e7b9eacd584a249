import type { Readers } from '../../readers/Readers'
import { siteSessionOf } from '../../server/askers/siteReader'
import { demandSession, whoAsks } from '../../server/askers/whoAsks'
import { Refusal } from '../../server/Refusal'
import type { Server } from '../../server/Server'

/** Readers who were signed in to the app before this one stay so: what it left on their phone is worth new tokens. */
export function earlierApp(server: Server, readers: Readers): void {
  const { sessions } = readers

  server.post('/v2/tokentojwt', async (request) => {
    return { data: await sessions.open(await whoAsks(request, readers, 'account', 'renewal')) }
  })

  server.get('/api/user-bar/kovarelodigital', async (request) => {
    // Browsers say so when a page asks: a picture of this address must not open one session after the other.
    if (request.headers['sec-fetch-site']) throw new Refusal(403, 'Esta página no puede usar tu cuenta.')
    const reader = demandSession(await sessions.readerOfEarlierApp(siteSessionOf(request)))
    const { accessToken, refreshToken } = await sessions.open(reader)
    return { identity: { jwtToken: accessToken, access_token: accessToken, refresh_token: refreshToken } }
  })
}
