import { request } from 'node:http'
import { afterAll, afterEach, beforeAll, describe, expect, test } from 'vitest'
import { type RunningNewsroom, startNewsroom } from './startNewsroom'

let newsroom: RunningNewsroom
const ask = (path: string, init?: RequestInit) => fetch(`${newsroom.origin}${path}`, init)
const order = (method: string, path: string, body?: object) =>
  ask(`/_newsroom/${path}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  })

/** Sends path and host as they stand; `fetch` would tidy them up first. */
function askRaw(
  path: string,
  { origin = newsroom.origin, host = new URL(origin).host } = {},
): Promise<{ status: number; body: string }> {
  return new Promise((resolve, reject) => {
    request(origin, { path, headers: { accept: 'text/html', host } }, (response) => {
      let body = ''
      response.on('data', (part) => {
        body += part
      })
      response.on('end', () => resolve({ status: response.statusCode ?? 0, body }))
    })
      .on('error', reject)
      .end()
  })
}

beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0, app: 'no-such-folder' })
})
afterAll(() => newsroom.close())

describe('orders of a test', () => {
  const feed = '/servicios/feeds/menu-secciones/v2'
  afterEach(async () => {
    await order('DELETE', 'offline')
    await order('DELETE', 'faults')
    await order('DELETE', 'remote-config')
  })

  test.each([
    [{ status: 503 }, async (answer: Response) => expect(answer.status).toBe(503)],
    [{ body: 'empty' }, async (answer: Response) => expect(await answer.text()).toBe('')],
    [{ body: '{"data": 7}' }, async (answer: Response) => expect(await answer.json()).toEqual({ data: 7 })],
    [
      { body: 'truncated' },
      async (answer: Response) => expect(await answer.text()).toMatch(/^\{"data":\[.*[^}]$/),
    ],
    [
      { body: 'garbage' },
      async (answer: Response) => {
        const bytes = await answer.arrayBuffer()
        expect(() => new TextDecoder('utf-8', { fatal: true }).decode(bytes)).toThrow()
      },
    ],
  ])('%j spoils the answer, once', async (fault, isSpoilt) => {
    expect(
      (await order('POST', 'faults', { path: '/servicios/feeds/menu', times: 1, ...fault })).status,
    ).toBe(200)
    await isSpoilt(await ask(feed))
    expect((await ask(feed)).status).toBe(200)
  })

  test('a delayed answer comes late, a dropped one never', async () => {
    await order('POST', 'faults', { path: feed, delayMs: 120, times: 1 })
    const start = performance.now()
    expect((await ask(feed)).ok).toBe(true)
    expect(performance.now() - start).toBeGreaterThan(110)

    await order('POST', 'faults', { path: feed, drop: true })
    await expect(ask(feed)).rejects.toThrow()
  })

  test('offline cuts every line but the one for orders', async () => {
    await order('PUT', 'offline')
    await expect(ask('/')).rejects.toThrow()
    await order('DELETE', 'offline')
    expect((await ask('/')).status).toBe(200)
  })

  test('remote configuration changes in single values, always texts', async () => {
    const before = await (await ask('/remote-config.json')).json()
    await order('PUT', 'remote-config', { cache_enabled: false, home_express_video_enabled: null })
    const { home_express_video_enabled: _, ...others } = before
    expect(await (await ask('/remote-config.json')).json()).toEqual({ ...others, cache_enabled: 'false' })
    await order('DELETE', 'remote-config')
    expect(await (await ask('/remote-config.json')).json()).toEqual(before)
  })

  test('the log tells what was asked and how it ended', async () => {
    await order('DELETE', 'requests')
    await ask(`${feed}?a=1`)
    await ask('/servicios/feeds/articulo/1')
    const log = await (await order('GET', 'requests')).json()
    expect(log).toMatchObject([
      { method: 'GET', path: feed, query: 'a=1', status: 200 },
      { path: '/servicios/feeds/articulo/1', status: 404 },
    ])
  })

  test('an order that makes no sense is refused', async () => {
    expect((await order('POST', 'faults', { path: 'home' })).status).toBe(400)
    const send = (body: string, headers: Record<string, string> = {}) =>
      ask('/_newsroom/faults', {
        method: 'POST',
        headers: { 'content-type': 'application/json', ...headers },
        body,
      })
    expect((await send('{')).status).toBe(400)
    expect((await send('x'.repeat(2_000_000))).status).toBe(413)
    // A page of somebody else in the same browser: it can send texts unasked, and it tells where it is from.
    expect((await send('{"path": "/"}', { 'content-type': 'text/plain' })).status).toBe(415)
    expect((await send('{"path": "/"}', { origin: 'https://elsewhere.example' })).status).toBe(403)
  })
})

describe('every answer', () => {
  test('is known again by its tag', async () => {
    const first = await ask('/remote-config.json')
    const etag = first.headers.get('etag') ?? ''
    expect((await ask('/remote-config.json', { headers: { 'if-none-match': etag } })).status).toBe(304)
  })

  test('may be read from another origin, after asking', async () => {
    const answer = await ask('/servicios/feeds/home', { method: 'OPTIONS' })
    expect(answer.status).toBe(204)
    expect(answer.headers.get('access-control-allow-origin')).toBe('*')
    for (const header of ['Authorization', 'Content-Type', 'Accept', 'X-API-Key', 'Range', 'If-Match']) {
      expect(answer.headers.get('access-control-allow-headers')).toContain(header)
    }
  })

  test('has no body when only its head was asked for', async () => {
    const answer = await ask('/servicios/feeds/home', { method: 'HEAD' })
    expect(answer.status).toBe(200)
    expect(Number(answer.headers.get('content-length'))).toBeGreaterThan(1000)
    expect(await answer.text()).toBe('')
  })

  test.each([
    ['/%E0%A4%A', 400],
    ['/a%00b', 400],
    ['/../../package.json', 404],
    ['/..%2f..%2fpackage.json', 404],
    ['/files/../../package.json', 404],
    ['/uploads/../../../package.json', 404],
    ['/servicios/feeds/no-such-feed', 404],
  ])('%s is %i and gives nothing away', async (path, status) => {
    const answer = await askRaw(path)
    expect(answer.status).toBe(status)
    expect(answer.body).not.toContain('dependencies')
  })
})

describe('strangers', () => {
  const strangersFor = async (host: string) => {
    const { body } = await askRaw('/remote-config.json', { host })
    return new URL(JSON.parse(JSON.parse(body).logora_comments_config).script_url)
  }
  const portOf = (address: string) => new URL(address).port

  test('have another host on this machine, and lead back to ours', async () => {
    const { origin, hostname, port } = await strangersFor(`localhost:${portOf(newsroom.origin)}`)
    expect(hostname).toBe('127.0.0.1')
    const debate = '/articulo/3500012'
    expect((await askRaw(debate, { origin })).body).toContain(`url:"${newsroom.origin}/`)
    expect((await askRaw(debate, { origin, host: `localhost:${port}` })).status).toBe(421)
  })

  test.each(['10.0.2.2', '192.168.1.20', '127.0.0.1', 'kovarelo.local'])(
    'are found by whoever comes to %s',
    async (name) => {
      const { origin, host, hostname } = await strangersFor(`${name}:${portOf(newsroom.origin)}`)
      expect(hostname).toBe(name)
      expect((await askRaw('/es/terminos', { origin: origin.replace(name, '127.0.0.1'), host })).status).toBe(
        200,
      )
    },
  )

  test('a host without end is in no answer', async () => {
    const { body } = await askRaw('/remote-config.json', { host: 'a'.repeat(10_000) })
    expect(body).not.toContain('aaaa')
  })

  test('are no page of ours under any name; the app on its own port is one', async () => {
    const { port } = await strangersFor(`localhost:${portOf(newsroom.origin)}`)
    const statusFor = async (origin: string) => (await ask('/session/kept', { headers: { origin } })).status
    expect(await statusFor('http://localhost:8081')).toBe(200)
    for (const name of ['localhost', '127.0.0.1', '[::1]'])
      expect(await statusFor(`http://${name}:${port}`), name).toBe(403)
  })
})

test('behind a proxy it goes by its public name, and takes no orders from there', async () => {
  const publicOrigin = 'https://kovarelo.example'
  const published = await startNewsroom({ port: 0, app: 'no-such-folder', publicOrigin })
  const signIn = (origin: string) =>
    fetch(`${published.origin}/session/auth/v2/server/login/zizidedavivevevivorur/password/basic/jwt`, {
      method: 'POST',
      headers: { origin, authorization: 'Basic sample-basic' },
      body: new URLSearchParams({ email: 'ana@example.test', password: 'cafe con pan' }),
    })
  const answer = await signIn(publicOrigin)
  expect(answer.status).toBe(200)
  expect(answer.headers.getSetCookie().join()).toContain('; Secure')
  for (const stranger of ['https://elsewhere.example', 'http://localhost:8081'])
    expect((await signIn(stranger)).status, stranger).toBe(403)
  // Not every proxy says for whom it asks.
  for (const desk of ['requests', 'outbox', 'outsiders', 'notifications', 'car', 'elections'])
    expect((await fetch(`${published.origin}/_newsroom/${desk}`)).status, desk).toBe(403)
  await published.close()
})

test('a public name without its "https://" is no address', async () => {
  for (const publicOrigin of ['kovarelo.example', 'kovarelo.example:443'])
    await expect(startNewsroom({ port: 0, publicOrigin })).rejects.toThrow(`"${publicOrigin}"`)
})

test('answers that are under way at the end still arrive', async () => {
  const ending = await startNewsroom({ port: 0, app: 'no-such-folder' })
  const fault = { path: '/plain.html', delayMs: 300 }
  const headers = { 'content-type': 'application/json' }
  await fetch(`${ending.origin}/_newsroom/faults`, { method: 'POST', headers, body: JSON.stringify(fault) })
  const answer = fetch(`${ending.origin}/plain.html`)
  await new Promise((resolve) => setTimeout(resolve, 100))
  await ending.close()
  expect((await answer).status).toBe(200)
})

test('a busy port is told by its name', async () => {
  const port = Number(new URL(newsroom.origin).port)
  await expect(startNewsroom({ port })).rejects.toMatchObject({ code: 'EADDRINUSE', port })
})
