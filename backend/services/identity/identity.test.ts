import { createHash, randomBytes } from 'node:crypto'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { type RunningNewsroom, startNewsroom } from '../../server/startNewsroom'

// A password takes its time, the more so on a busy machine.
vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 })

let newsroom: RunningNewsroom
beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0 })
})
afterAll(() => newsroom.close())

const credentials = { username: 'ana@example.test', password: 'cafe con pan' }
const realm = '/realms/kovarelo'

async function askToken(fields: Record<string, string>) {
  const body = new URLSearchParams({ client_id: 'kovarelo-app', ...fields })
  const answer = await fetch(`${newsroom.origin}${realm}/protocol/openid-connect/token`, {
    method: 'POST',
    body,
  })
  const content = (await answer.json()) as { access_token?: string; refresh_token?: string }
  return { status: answer.status, ...content }
}

async function emailBehind(accessToken: string | undefined) {
  const path = '/auth/v2/zizidedavivevevivorur/sso/user-info'
  const answer = await fetch(`${newsroom.origin}${path}`, {
    headers: { authorization: `Bearer ${accessToken}` },
  })
  const { data } = (await answer.json()) as { data?: { data: { user: { email: string } } } }
  return data?.data.user.email
}

test('an e-mail address and its password are worth tokens that the account API knows', async () => {
  const wrong = await askToken({ grant_type: 'password', ...credentials, password: 'x' })
  expect(wrong).toMatchObject({ status: 400, error_description: 'El correo o la contraseña no coinciden.' })

  const first = await askToken({ grant_type: 'password', ...credentials, scope: 'openid profile email' })
  expect(first).toMatchObject({ status: 200, id_token: expect.stringMatching(/^ey/) })
  const refresh_token = first.refresh_token ?? ''
  const second = await askToken({ grant_type: 'refresh_token', refresh_token, scope: 'openid profile email' })
  expect(await emailBehind(second.access_token)).toBe(credentials.username)

  const lost = await askToken({ grant_type: 'refresh_token', refresh_token: 'unknown' })
  expect(lost).toMatchObject({
    status: 400,
    error: 'invalid_grant',
    error_description: 'Tu sesión terminó. Ingresa de nuevo.',
  })
})

test('the subscription’s token asks the assistant for as long as the session lasts', async () => {
  const { access_token } = await askToken({ grant_type: 'password', ...credentials })
  const ask = (path: string, token = '', body?: string) =>
    fetch(`${newsroom.origin}${path}`, {
      method: body === undefined ? 'GET' : 'POST',
      headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
      body,
    })
  const client = 'zizidedavivevevivorur'
  const about = await ask(`/auth/v2/${client}/sso/user-info`, access_token)
  const { data } = (await about.json()) as { data: { accessJwtPiano: string } }
  const question = async () =>
    (await ask('/api/chat', data.accessJwtPiano, '{"question": "¿Cómo va el precio del dólar?"}')).status
  expect(await question()).toBe(200)
  expect((await ask(`/auth/v2/${client}/sso/logout`, access_token, '')).status).toBe(200)
  expect(await question()).toBe(401)
})

const redirect_uri = 'com.kovarelo.app:/oauth2redirect'
const code_verifier = randomBytes(32).toString('base64url')
const wish = {
  client_id: 'kovarelo-app',
  redirect_uri,
  response_type: 'code',
  scope: 'openid profile email',
  state: 'st',
  code_challenge: createHash('sha256').update(code_verifier).digest('base64url'),
  code_challenge_method: 'S256',
}

const door = `${realm}/protocol/openid-connect/auth?${new URLSearchParams(wish)}`

/** Keeps cookies as a browser does, and shows where an answer leads. */
function newBrowser(jar = new Map<string, string>(), { origin } = newsroom) {
  return async function visit(address: string, fields?: Record<string, string>) {
    const answer = await fetch(new URL(address, origin), {
      method: fields ? 'POST' : 'GET',
      body: fields && new URLSearchParams(fields),
      headers: { cookie: [...jar].map((pair) => pair.join('=')).join('; ') },
      redirect: 'manual',
    })
    for (const cookie of answer.headers.getSetCookie()) {
      const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(cookie) ?? []
      jar.set(name, value)
    }
    return { status: answer.status, next: answer.headers.get('location') ?? '', text: await answer.text() }
  }
}

test('a letter opens the page for a new password, once', async () => {
  const send = (path: string, fields: Record<string, string>) =>
    fetch(`${newsroom.origin}${realm}/login-actions/${path}`, {
      method: 'POST',
      body: new URLSearchParams(fields),
    })
  const before = await askToken({ grant_type: 'password', ...credentials })
  // Somebody who knows the old password has it accepted, and only then goes on.
  const stranger = newBrowser()
  const { next: form } = await stranger(door)
  const { next: goOn } = await stranger(form, { email: credentials.username, password: credentials.password })
  for (let wish = 0; wish < 7; wish++) await send('reset-credentials', { email: credentials.username })
  const letters = await (await fetch(`${newsroom.origin}/_newsroom/outbox`)).text()
  // Whoever keeps asking in the reader's name sends no flood, and doesn't spoil the letter that is being read.
  const keys = [...letters.matchAll(/new-password\?key=([\w-]+)/g)].map(([, each = '']) => each)
  expect(keys).toHaveLength(5)
  const [latest = '', , , , key = ''] = keys

  expect((await send('new-password', { key, password: 'corta' })).status).toBe(400)
  expect((await send('new-password', { key, password: 'cafe sin pan' })).status).toBe(200)
  for (const used of [key, latest])
    expect((await send('new-password', { key: used, password: 'cafe de nadie' })).status).toBe(400)
  expect(await emailBehind(before.access_token)).toBeUndefined()
  expect((await stranger(goOn)).next).toContain('/login-actions/authenticate/')
  expect((await askToken({ grant_type: 'password', ...credentials })).status).toBe(400)
  credentials.password = 'cafe sin pan'
})

test('the page in the browser leads back to the app with a code that only the app can use', async () => {
  const jar = new Map<string, string>()
  const visit = newBrowser(jar)
  const { next: form } = await visit(door)
  expect((await visit(form)).text).toContain('Ingresa a tu cuenta')
  expect(await visit(form, { email: credentials.username, password: 'x' })).toMatchObject({ status: 401 })
  const { next: back } = await visit(form, { email: credentials.username, password: credentials.password })
  const { next: app } = await visit(back)
  expect(app).toMatch(/^com\.kovarelo\.app:\/oauth2redirect\?code=.+&state=st/)

  const code = new URL(app).searchParams.get('code') ?? ''
  const exchange = { grant_type: 'authorization_code', code, redirect_uri }
  expect((await askToken({ ...exchange, code_verifier: 'a'.repeat(43) })).status).toBe(400)
  const tokens = await askToken({ ...exchange, code_verifier })
  expect(await emailBehind(tokens.access_token)).toBe(credentials.username)

  // The browser lets the same reader in without a question, until the app signs out.
  const again = await visit(door)
  expect(again.next).toContain('?code=')
  // They may have signed out while there was no network: the next person is somebody else.
  const next = newBrowser(new Map([...jar, ['kovarelo_left', '1']]))
  const { next: nextForm } = await next(door)
  expect(nextForm).toContain('/login-actions/authenticate/')
  const { next: nextBack } = await next(nextForm, {
    email: credentials.username,
    password: credentials.password,
  })
  expect((await next(nextBack)).next).toContain('?code=')
  await fetch(`${newsroom.origin}/auth/v2/zizidedavivevevivorur/sso/logout`, {
    method: 'POST',
    headers: { authorization: `Bearer ${tokens.access_token}` },
  })
  expect(await emailBehind(tokens.access_token)).toBeUndefined()
  expect((await visit(door)).next).toContain('/login-actions/authenticate/')
})

test('a code goes to the app alone', async () => {
  const config = await (await fetch(`${newsroom.origin}/remote-config.json`)).json()
  const { port } = new URL(JSON.parse(config.logora_comments_config).script_url)
  const statusFor = async (address: string) => {
    const query = new URLSearchParams({ ...wish, redirect_uri: address })
    return (await newBrowser()(`${realm}/protocol/openid-connect/auth?${query}`)).status
  }
  const page = '/oauth2redirect'
  for (const address of [redirect_uri, `${newsroom.origin}${page}`, `http://localhost:8081${page}`])
    expect(await statusFor(address), address).toBe(303)
  for (const address of [
    `http://localhost:${port}${page}`,
    `http://localhost:0${port}${page}`,
    `http://127.0.0.1:${port}${page}`,
    `${newsroom.origin}/s/fuera?${page}`,
    `https://elsewhere.example${page}`,
  ])
    expect(await statusFor(address), address).toBe(400)
})

test('behind a proxy the code goes to the app’s public address', async () => {
  const publicOrigin = 'https://kovarelo.example'
  const published = await startNewsroom({ port: 0, publicOrigin })
  const visit = newBrowser(undefined, published)
  const query = new URLSearchParams({ ...wish, redirect_uri: `${publicOrigin}/oauth2redirect` })
  const { next: form } = await visit(`${realm}/protocol/openid-connect/auth?${query}`)
  const { next: back } = await visit(form, { email: 'bruno@example.test', password: 'arepa de huevo' })
  // The place behind the proxy is nowhere named.
  expect(back).toMatch(/^\/realms\//)
  expect((await visit(back)).next).toMatch(/^https:\/\/kovarelo\.example\/oauth2redirect\?code=/)
  await published.close()
})

test('another company’s account opens the same door, and a reader may turn back', async () => {
  const visit = newBrowser()
  const toApple = `${door}&kc_idp_hint=apple`
  const { next: form } = await visit(toApple)
  expect((await visit(form)).text).toContain('mateo@example.test')
  expect(await visit(form, { person: 'a-2002' })).toMatchObject({
    status: 409,
    text: expect.stringContaining('otro método'),
  })
  const { next: refused } = await visit((await visit(form, { person: '' })).next)
  expect(refused).toContain('error=access_denied')

  const { next: secondForm } = await visit(toApple)
  const { next: back } = await visit(secondForm, { person: 'a-2001' })
  const code = new URL((await visit(back)).next).searchParams.get('code') ?? ''
  const tokens = await askToken({ grant_type: 'authorization_code', code, redirect_uri, code_verifier })
  expect(await emailBehind(tokens.access_token)).toBe('mateo@example.test')
})
