import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { type RunningNewsroom, startNewsroom } from '../../server/startNewsroom'

// A password takes its time, the more so on a busy machine.
vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 })

let newsroom: RunningNewsroom
beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0 })
})
afterAll(() => newsroom.close())

test('a browser uses an account without ever holding a token', async () => {
  let cookie = ''
  async function ask(path: string, authorization: string, { headers = {}, ...init }: RequestInit = {}) {
    const answer = await fetch(`${newsroom.origin}${path}`, {
      ...init,
      headers: { authorization, cookie, ...headers },
    })
    const set = answer.headers.getSetCookie().find((each) => each.startsWith('kovarelo_session='))
    if (set) {
      expect(set).toMatch(/; Path=\/session;/)
      if (!set.includes('Expires=')) expect(set).toMatch(/HttpOnly; SameSite=Strict$/)
      cookie = set.split(';')[0] ?? ''
    }
    const cleared = answer.headers.getSetCookie().flatMap((each) => each.match(/^[^=]+(?==;)/) ?? [])
    return {
      status: answer.status,
      cleared,
      body: (await answer.json()) as { data: Record<string, string> },
    }
  }
  const body = new URLSearchParams({ email: 'ana@example.test', password: 'cafe con pan' })
  const login = '/v2/server/login/zizidedavivevevivorur/password/basic/jwt'
  const { data } = (await ask(`/session/auth${login}`, 'Basic', { method: 'POST', body })).body
  const words = JSON.parse(atob((data.accessToken ?? '').split('.')[1] ?? '')) as {
    data: { accessToken: string; user: object }
  }
  expect(words.data.user).toMatchObject({ first_name: 'Ana' })

  const saved = '/v2/zizidedavivevevivorur/user-area/resource'
  const bearer = `Bearer ${words.data.accessToken}`
  expect((await ask(`/session/auth${saved}`, bearer, { method: 'POST' })).status).toBe(200)
  expect(
    (await ask('/session/auth/v2/verifyjwt', `Bearer ${data.refreshToken}`)).body.data.refreshToken,
  ).toBe(data.refreshToken)

  const siteSession = `/session/auth/loginjwt/zizidedavivevevivorur`
  await fetch(`${newsroom.origin}${siteSession}`, { headers: { authorization: bearer, cookie } }).then(
    (answer) => expect(answer.headers.getSetCookie().join()).toMatch(/sso_session=ey[^;]+;[^,]*HttpOnly/),
  )

  // What a script can read opens nothing, neither at the account API nor from a page that isn't ours.
  expect((await ask(`/auth${saved}`, bearer, { method: 'POST' })).status).toBe(401)
  const elsewhere = { method: 'POST', headers: { origin: 'https://elsewhere.example' } }
  expect((await ask(`/session/auth${saved}`, bearer, elsewhere)).status).toBe(403)
  expect((await ask('/session//elsewhere.example/auth/x', bearer)).status).toBe(404)
  expect((await ask('/session/_newsroom/requests', bearer)).status).toBe(404)

  // The same keeps the topics of the reader, and ends when they leave.
  const themes = { headers: { 'x-api-key': 'sample-my-news' } }
  expect((await ask('/session/profiling/v1/user-themes/get', bearer, themes)).status).toBe(200)
  const before = cookie
  const leave = '/session/auth/v2/zizidedavivevevivorur/sso/logout'
  // With an outdated token the app comes again: the browser keeps what renews it.
  expect((await ask(leave, `Bearer kept-${'x'.repeat(43)}`, { method: 'POST' })).status).toBe(401)
  expect(cookie).toBe(before)
  expect(await ask(leave, bearer, { method: 'POST' })).toMatchObject({
    status: 200,
    cleared: ['kovarelo_session', 'sso_session', 'kovarelo_left', '_session', '_session.sig'],
  })
  expect(cookie).not.toBe(before)
  cookie = before
  expect((await ask(`/session/auth${saved}`, bearer, { method: 'POST' })).status).toBe(401)
})

test('so does one that signs in at the identity server', async () => {
  const askToken = (fields: Record<string, string>, cookie = '') =>
    fetch(`${newsroom.origin}/session/realms/kovarelo/protocol/openid-connect/token`, {
      method: 'POST',
      headers: { cookie },
      body: new URLSearchParams({ client_id: 'kovarelo-app', ...fields }),
    })
  const credentials = { username: 'ana@example.test', password: 'cafe con pan' }
  const answer = await askToken({ grant_type: 'password', ...credentials })
  const { refresh_token = '' } = (await answer.json()) as { refresh_token?: string }
  const refresh = { grant_type: 'refresh_token', refresh_token }
  expect((await askToken(refresh, answer.headers.get('set-cookie')?.split(';')[0])).status).toBe(200)
  expect((await askToken(refresh)).status).toBe(400)
})

test('a damaged answer ends no session, and an error stays what it is', async () => {
  const spoiled = async (fault: object) => {
    const order = (method: string, body?: object) =>
      fetch(`${newsroom.origin}/_newsroom/faults`, {
        method,
        headers: { 'content-type': 'application/json' },
        body: body && JSON.stringify(body),
      })
    await order('POST', { path: '/auth', ...fault })
    const { status } = await fetch(`${newsroom.origin}/session/auth/v2/getCountries`, {
      headers: { authorization: 'Basic' },
    })
    await order('DELETE')
    return status
  }
  expect(await spoiled({ body: 'truncated' })).toBe(502)
  expect(await spoiled({ body: 'empty' })).toBe(200)
  expect(await spoiled({ body: 'garbage', status: 401 })).toBe(401)
})
