import { decodeJwt } from 'jose'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { type RunningNewsroom, startNewsroom } from '../../server/startNewsroom'

// A password takes its time, the more so on a busy machine.
vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 })

let newsroom: RunningNewsroom
let debates: string
beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0 })
  const config = (await (await fetch(`${newsroom.origin}/remote-config.json`)).json()) as {
    logora_comments_config: string
  }
  debates = new URL(JSON.parse(config.logora_comments_config).script_url).origin
})
afterAll(() => newsroom.close())

const post = async (address: string, body: object, token = '') => {
  const answer = await fetch(address, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) },
    body: JSON.stringify(body),
  })
  return { status: answer.status, body: await answer.json() }
}

async function signIn(email: string, password: string): Promise<string> {
  const answer = await fetch(
    `${newsroom.origin}/auth/v2/server/login/zizidedavivevevivorur/password/basic/jwt`,
    {
      method: 'POST',
      headers: { authorization: 'Basic sample-basic' },
      body: new URLSearchParams({ email, password }),
    },
  )
  const { data } = (await answer.json()) as { data: { accessToken: string } }
  return decodeJwt<{ data: { accessToken: string } }>(data.accessToken).data.accessToken
}

test('a signed-in reader writes, answers, likes and takes back; everybody reads it', async () => {
  const article = `${debates}/hilos/kv-3500101`
  const read = async () => (await (await fetch(article)).json()) as { comments: Record<string, unknown>[] }
  const before = (await read()).comments.length
  expect(before).toBeGreaterThan(0)

  // Whoever claims to be somebody gets no pass for it.
  expect(
    (await post(`${newsroom.origin}/logora/token`, { uid: 'u-1', email: 'ana@example.test' })).status,
  ).toBe(401)
  const accessToken = await signIn('ana@example.test', 'cafe con pan')
  expect((await post(`${newsroom.origin}/logora/token`, { uid: 'somebody-else' }, accessToken)).status).toBe(
    403,
  )
  const pass = await fetch(`${newsroom.origin}/logora/token`, {
    method: 'POST',
    headers: { authorization: `Bearer ${accessToken}`, 'content-type': 'application/json' },
  })
  const { token } = (await pass.json()) as { token: string }

  const words = { text: '<img src=x onerror=alert(1)> ¿Y los niños?' }
  expect((await post(article, words)).status).toBe(401)
  expect((await post(article, { text: ' ' }, token)).status).toBe(400)
  expect((await post(article, words, token)).status).toBe(200)
  expect((await post(article, words, token)).status).toBe(409)
  const { comments } = await read()
  const mine = comments.at(-1)
  expect(mine).toMatchObject({ ...words, author: 'Ana P.', isMine: false, likes: 0 })
  expect(comments).toHaveLength(before + 1)

  await post(article, { text: 'Me respondo sola.', answerTo: mine?.id }, token)
  await post(`${debates}/comentarios/${mine?.id}/me-gusta`, {}, token)
  const [, answer] = (await read()).comments.slice(-2)
  expect(answer).toMatchObject({ answerTo: mine?.id })
  expect((await read()).comments.at(-2)).toMatchObject({ likes: 1 })
  expect((await post(`${debates}/comentarios/${mine?.id}/borrar`, {}, token)).status).toBe(200)
  expect((await read()).comments).toHaveLength(before + 1)

  // What opens the debate opens no account, and its pages are strangers to the browser's session.
  expect(
    (await post(`${newsroom.origin}/auth/v2/zizidedavivevevivorur/user-area/resource`, {}, token)).status,
  ).toBe(401)
  const fromDebate = await fetch(`${newsroom.origin}/session/auth/v2/preferences`, {
    headers: { origin: debates },
  })
  expect(fromDebate.status).toBe(403)
  expect((await fetch(`${debates}/_newsroom/requests`)).status).toBe(404)
})

test('debates exist below articles only', async () => {
  expect((await fetch(`${debates}/hilos/kv-1`)).status).toBe(404)
  expect((await fetch(`${debates}/hilos/comments`)).status).toBe(404)
  expect(await (await fetch(`${newsroom.origin}/comments.js`)).text()).toContain(debates)
})
