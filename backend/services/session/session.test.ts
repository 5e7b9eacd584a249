import { get } from 'node:http'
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
  const renewal = `Bearer ${data.refreshToken}`
  await fetch(`${newsroom.origin}${siteSession}`, { headers: { authorization: renewal, cookie } }).then(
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
  expect((await ask('/session/profiling/v1/user-themes/get', renewal, themes)).status).toBe(200)
  const before = cookie
  const leave = '/session/auth/v2/zizidedavivevevivorur/sso/logout'
  // With an outdated token the app comes again: the browser keeps what renews it.
  expect((await ask(leave, `Bearer kept-${'x'.repeat(43)}`, { method: 'POST' })).status).toBe(401)
  expect(cookie).toBe(before)
  expect(await ask(leave, `Bearer ${data.accessToken}`, { method: 'POST' })).toMatchObject({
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

/** Signed in, with the page of an article that the browser has kept. */
async function browser() {
  const client = 'zizidedavivevevivorur'
  const jar = new Map<string, string>()
  const ask = async (path: string, authorization = '', method = 'GET', body?: URLSearchParams) => {
    const cookie = [...jar].map((pair) => pair.join('=')).join('; ')
    const headers = { cookie, ...(authorization && { authorization }) }
    const answer = await fetch(`${newsroom.origin}${path}`, { method, headers, body })
    for (const set of answer.headers.getSetCookie()) {
      const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(set) ?? []
      if (value) jar.set(name, value)
      else jar.delete(name)
    }
    return answer
  }
  const signIn = async (email: string, password: string) => {
    const login = `/session/auth/v2/server/login/${client}/password/basic/jwt`
    const answer = await ask(login, 'Basic', 'POST', new URLSearchParams({ email, password }))
    const { data } = (await answer.json()) as { data: { accessToken: string; refreshToken: string } }
    const bearer = `Bearer ${data.accessToken}`
    await ask(`/session/auth/loginjwt/${client}`, `Bearer ${data.refreshToken}`)
    const page = await ask('/articulo/3500012')
    expect(page.headers.get('cache-control')).toBe('no-store')
    const [, debates = '', pass = ''] =
      /"(http:[^"]+)\/articulo\/3500012#token=([\w.-]+)/.exec(await page.text()) ?? []
    const isKnown = async () => (await ask(`/session/auth/v2/${client}/sso/user-info`, bearer)).ok
    const headers = { authorization: `Bearer ${pass}` }
    const mayWrite = async () =>
      'reader' in ((await (await fetch(`${debates}/hilos/3500012`, { headers })).json()) as object)
    return { bearer, isKnown, mayWrite }
  }
  return { ask, signIn, leave: `/session/auth/v2/${client}/sso/logout` }
}

test('no address that somebody opens ends a session', async () => {
  const { ask, signIn, leave } = await browser()
  const { bearer, isKnown } = await signIn('ana@example.test', 'cafe con pan')
  for (const path of [leave, '/session/auth/x/sso/logout', '/session/realms/kovarelo/sso/logout'])
    for (const authorization of ['', bearer]) await ask(path, authorization)
  await ask('/session/auth/x/sso/logout?', '', 'POST')
  expect(await isKnown()).toBe(true)
})

test('a sign-out ends all that the browser was given, also when it is told late or by somebody else’s sign-in', async () => {
  const { ask, signIn, leave } = await browser()
  const ana = await signIn('ana@example.test', 'cafe con pan')
  expect(await ana.mayWrite()).toBe(true)
  // Without a network, the app has forgotten the tokens before it can tell.
  expect((await ask(leave, 'Bearer ', 'POST')).status).toBe(401)
  expect(await ana.mayWrite()).toBe(false)

  const bruno = await signIn('bruno@example.test', 'arepa de huevo')
  const carmen = await signIn('carmen@example.test', 'sancocho trifasico')
  expect([await bruno.mayWrite(), await carmen.mayWrite()]).toEqual([false, true])
})

test('a renewal that is answered after the sign-out brings nobody back', async () => {
  const { ask, signIn, leave } = await browser()
  const { bearer } = await signIn('ana@example.test', 'cafe con pan')
  const { refreshToken } = (await (await ask('/session/kept')).json()) as { refreshToken: string }
  const { fetch } = globalThis
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const answer = await fetch(address, init)
    if (/\d\/auth\/v2\/verifyjwt$/.test(`${address}`))
      expect((await ask(leave, bearer, 'POST')).status).toBe(200)
    return answer
  })
  expect((await ask('/session/auth/v2/verifyjwt', `Bearer ${refreshToken}`)).status).toBe(401)
  expect(await (await ask('/session/kept')).json()).toEqual({})
  vi.restoreAllMocks()
})

test.each([
  ['http://a@elsewhere.example/session/auth/v2/getCountries', 400],
  ['//session/auth/v2/getCountries', 404],
  ['/%73ession/auth/v2/getCountries', 404],
])('%s leads to no other host', async (path, status) => {
  const { port } = new URL(newsroom.origin)
  const answered = await new Promise((resolve, reject) =>
    get({ port, path }, ({ statusCode }) => resolve(statusCode)).on('error', reject),
  )
  expect(answered).toBe(status)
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
