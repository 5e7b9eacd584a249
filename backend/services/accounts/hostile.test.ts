import { request } from 'node:http'
import { connect } from 'node:net'
import { decodeJwt } from 'jose'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { type RunningNewsroom, startNewsroom } from '../../server/startNewsroom'

// A password takes its time, the more so on a busy machine.
vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 })

let newsroom: RunningNewsroom
beforeAll(async () => {
  // On a busy machine half a minute is over before the last guess.
  const now = new Date()
  newsroom = await startNewsroom({ port: 0, clock: () => now })
})
afterAll(() => newsroom.close())

const login = '/auth/v2/server/login/zizidedavivevevivorur/password/basic/jwt'
const saved = '/auth/v2/zizidedavivevevivorur/user-area/resource'

/** The token for what readers keep. */
async function signIn(): Promise<string> {
  const answer = await fetch(`${newsroom.origin}${login}`, {
    method: 'POST',
    headers: { authorization: 'Basic sample-basic' },
    body: new URLSearchParams({ email: 'ana@example.test', password: 'cafe con pan' }),
  })
  const { data } = (await answer.json()) as { data: { accessToken: string } }
  return decodeJwt<{ data: { accessToken: string } }>(data.accessToken).data.accessToken
}

test.each([
  ['no JSON', '{"id": 1', 'application/json', 400, /mal escrita/],
  ['a list in place of an object', '[]', 'application/json', 400, /./],
  ['bytes that are no text', Buffer.from([0xff, 0xfe, 0x7b]), 'application/json', 400, /mal escrita/],
  ['another kind', '<a/>', 'text/xml', 415, /tipo de contenido/],
  ['far too much', 'x'.repeat(3_000_000), 'application/json', 413, /demasiado grande/],
])('a body with %s is refused in Spanish', async (_, body, type, status, words) => {
  const answer = await fetch(`${newsroom.origin}${saved}/add`, {
    method: 'POST',
    headers: { 'content-type': type, authorization: 'Bearer x' },
    body,
  })
  expect(answer.status).toBe(status)
  expect(((await answer.json()) as { error: string }).error).toMatch(words)
})

/** Sends for as long as anybody listens. */
function flood(path: string) {
  const sending = request(`${newsroom.origin}${path}`, {
    method: 'POST',
    headers: { authorization: 'Basic sample-basic', 'content-type': 'application/x-www-form-urlencoded' },
  })
  const more = () => {
    if (!sending.destroyed) sending.write('a'.repeat(60_000), () => setImmediate(more))
  }
  more()
  return sending
}

test('a body without end is cut off', async () => {
  const status = await new Promise((resolve, reject) => {
    const sending = flood(login)
    sending.on('error', reject)
    sending.on('response', ({ statusCode }) => {
      resolve(statusCode)
      sending.destroy()
    })
  })
  expect(status).toBe(413)
})

test('nor does the identity server listen to one', async () => {
  const sending = flood('/realms/kovarelo/protocol/openid-connect/token')
  await new Promise((resolve) => sending.on('error', resolve).on('close', resolve))
})

test('a body that never arrives is not waited for', async () => {
  const impatient = await startNewsroom({ port: 0, patienceMs: 400 })
  const { port } = new URL(impatient.origin)
  const said = await new Promise<string>((resolve) => {
    let text = ''
    const line = connect(Number(port), '127.0.0.1', () =>
      line.write(
        `POST ${login} HTTP/1.1\r\nHost: localhost\r\nAuthorization: Basic sample-basic\r\nContent-Type: application/x-www-form-urlencoded\r\nContent-Length: 50\r\n\r\nemail=`,
      ),
    )
    line.on('data', (part) => {
      text += part
    })
    line.on('close', () => resolve(text))
  })
  expect(said).toMatch(/^HTTP\/1\.1 408 /)
  expect(said).toContain('tardó demasiado')
  await impatient.close()
})

test('two hundred articles saved at the same moment are all there', async () => {
  const headers = { authorization: `Bearer ${await signIn()}`, 'content-type': 'application/json' }
  const save = (id: number) =>
    fetch(`${newsroom.origin}${saved}/add`, {
      method: 'POST',
      headers,
      body: JSON.stringify({ id, title: `Nota ${id}` }),
    })
  const answers = await Promise.all(Array.from({ length: 200 }, (_, index) => save(index + 1)))
  expect(answers.every(({ status }) => status === 200)).toBe(true)
  const list = await fetch(`${newsroom.origin}${saved}`, { method: 'POST', headers })
  expect(((await list.json()) as { data: object[] }).data).toHaveLength(200)
})

test('whoever guesses passwords is asked to wait, at both doors, and nobody else', async () => {
  const app = { authorization: 'Basic sample-basic' }
  const guess = async (path: string, fields: object, headers: Record<string, string> = app) => {
    const answer = await fetch(`${newsroom.origin}${path}`, {
      method: 'POST',
      headers,
      body: new URLSearchParams({ ...fields, password: 'adivina' }),
    })
    return { status: answer.status, wait: answer.headers.get('retry-after'), text: await answer.text() }
  }
  const email = 'nadie@example.test'
  const guesses = await Promise.all(Array.from({ length: 12 }, () => guess(login, { email })))
  expect(guesses.map(({ status }) => status).sort()).toEqual([...Array(10).fill(401), 429, 429])
  expect(Math.max(...guesses.map(({ wait }) => Number(wait)))).toBeGreaterThan(20)
  expect(await guess(`/session${login}`, { email })).toMatchObject({
    status: 429,
    text: expect.stringMatching(/Demasiados intentos\. Espera \d+ segundos/),
  })
  const token = '/realms/kovarelo/protocol/openid-connect/token'
  const grant = { grant_type: 'password', client_id: 'kovarelo-app', username: email }
  expect(await guess(token, grant, {})).toMatchObject({
    text: expect.stringContaining('Demasiados intentos'),
  })
  expect((await guess(login, { email }, { ...app, 'x-forwarded-for': '203.0.113.7' })).status).toBe(401)
})
