import { setTimeout as wait } from 'node:timers/promises'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { type RunningNewsroom, startNewsroom } from './startNewsroom'

vi.setConfig({ testTimeout: 30_000, hookTimeout: 30_000 })

let newsroom: RunningNewsroom
let authorization = ''
let refreshToken = ''
beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0 })
  const answer = await send('/auth/v2/server/login/zizidedavivevevivorur/password/basic/jwt', {
    headers: { authorization: 'Basic sample-basic' },
    body: new URLSearchParams({ email: 'ana@example.test', password: 'cafe con pan' }),
  })
  const { data } = (await answer.json()) as { data: { accessToken: string; refreshToken: string } }
  authorization = `Bearer ${data.accessToken}`
  refreshToken = `Bearer ${data.refreshToken}`
})
afterAll(() => newsroom.close())

const send = (path: string, { headers, ...init }: RequestInit = {}) =>
  fetch(`${newsroom.origin}${path}`, {
    method: init.body ? 'POST' : 'GET',
    headers: { ...(authorization && { authorization }), ...headers },
    ...init,
  })
const json = (body: object) => ({
  headers: { 'content-type': 'application/json' },
  body: JSON.stringify(body),
})

/** Milliseconds for which somebody else has to wait meanwhile. */
async function heldUp(heavy: Promise<Response>): Promise<number> {
  let isOver = false
  const ended = heavy.finally(() => (isOver = true))
  let longest = 0
  while (!isOver) {
    const start = performance.now()
    await send('/generate_204')
    longest = Math.max(longest, performance.now() - start)
    await wait(5)
  }
  await ended
  return longest
}

const manyWords = Array.from({ length: 4000 }, (_, index) => `palabra${index.toString(36)}`).join(' ')
const longTalk = json({
  question: '¿y por qué?',
  PreviousConversations: Array(48).fill({ Question: manyWords.slice(0, 20_000), Answer: 'No sé.' }),
})
const device = '/notificaciones/0b0e7a0c-5a53-4ff5-8a0c-2f7d3a0c9f11'

test.each([
  ['a word without end', 413, '/session/auth/x', { body: 'a'.repeat(500_000) }],
  ['the whole world in one square', 400, '/mapas/light/0/0/0.png', {}],
  ['a square beyond the end of the world', 400, '/mapas/light/11/5000000/1.png', {}],
  ['a question after long talks', 200, '/api/chat', longTalk],
  ['the same from a browser', 200, '/session/api/chat', longTalk],
  [
    'thousands of wrong tags',
    400,
    `${device}/tags`,
    json({ added: Object.fromEntries(Array.from({ length: 9000 }, (_, index) => [index, index])) }),
  ],
  ['a device without a name', 400, '/notificaciones/x/tags', {}],
  ['more than any form holds', 413, `${device}/tags`, { body: 'a'.repeat(200_000) }],
])('%s keeps nobody waiting, and fills no log', async (_, status, path, init) => {
  const log = vi.spyOn(console, 'error')
  const heavy = send(path, init)
  expect(await heldUp(heavy)).toBeLessThan(3000)
  expect((await heavy).status).toBe(status)
  expect(log).not.toHaveBeenCalled()
})

test('a reader has fifty devices, and the one seen longest ago goes', async () => {
  const devices = Array.from({ length: 51 }, () => `/notificaciones/${crypto.randomUUID()}`)
  for (const each of devices) await send(`${each}/reader`, { method: 'POST' })
  await send(`${devices[1]}/tags`, json({ added: { 'ultima-hora': 'true' } }))
  const [first, second] = await Promise.all(
    devices.slice(0, 2).map(async (each) => (await send(`${each}/tags`)).json()),
  )
  expect(first).toEqual({})
  expect(second).toEqual({ 'ultima-hora': 'true' })
})

test('no reader fills the disk with keys of browsers', async () => {
  const renew = () => send('/session/auth/v2/verifyjwt', { headers: { authorization: refreshToken } })
  const keys = await Promise.all(
    Array.from({ length: 60 }, async () => (await renew()).headers.get('set-cookie')?.split(';')[0] ?? ''),
  )
  const kept = await Promise.all(
    keys.map(async (cookie) => (await send('/session/kept', { headers: { cookie } })).json()),
  )
  const alive = kept.filter((each) => 'refreshToken' in (each as object)).length
  expect(alive).toBeGreaterThan(0)
  expect(alive).toBeLessThan(60)
})

test('a tag may be called a token: only the account API hands out true ones', async () => {
  await send(`/session${device}/tags`, json({ added: { token: 'true' } }))
  expect(await (await send(`/session${device}/tags`)).json()).toEqual({ token: 'true' })
})
