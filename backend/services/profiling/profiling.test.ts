import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { type RunningNewsroom, startNewsroom } from '../../server/startNewsroom'

// A password takes its time, the more so on a busy machine.
vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 })

let newsroom: RunningNewsroom
beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0 })
})
afterAll(() => newsroom.close())

test('a reader gets the news of the topics that they chose', async () => {
  const login = await fetch(
    `${newsroom.origin}/auth/v2/server/login/zizidedavivevevivorur/password/basic/jwt`,
    {
      method: 'POST',
      headers: { authorization: 'Basic sample-basic' },
      body: new URLSearchParams({ email: 'ana@example.test', password: 'cafe con pan' }),
    },
  )
  const { data } = (await login.json()) as { data: { refreshToken: string } }
  const ask = async <Data>(path: string, body?: object, authorization = `Bearer ${data.refreshToken}`) => {
    const answer = await fetch(`${newsroom.origin}/profiling/v1/${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { authorization, 'x-api-key': 'sample-my-news', 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    })
    return { ...((await answer.json()) as { data: Data }), status: answer.status }
  }

  const catalogue = await ask<{ _id: string; name: string }[]>('sections/get-all', undefined, 'Bearer ')
  const health = catalogue.data.find(({ name }) => name === 'Salud')
  expect((await ask<object[]>('general-news/get-by-user?quantity=30')).data).toEqual([])
  expect((await ask('user-themes/set', { sections: 'salud' })).status).toBe(400)
  expect((await ask('user-themes/set', { sections: [health?._id, '999'] })).status).toBe(200)
  expect((await ask('user-themes/get')).data).toEqual({ sections: [health?._id] })
  const news = (await ask<{ section: string }[]>('general-news/get-by-user?quantity=5')).data
  expect(news).toHaveLength(5)
  expect((await ask('user-themes/get', undefined, 'Bearer unknown')).status).toBe(401)

  // Two devices have read the same choice: only the first can change it.
  const headers = {
    authorization: `Bearer ${data.refreshToken}`,
    'x-api-key': 'sample-my-news',
    'content-type': 'application/json',
  }
  const themes = `${newsroom.origin}/profiling/v1/user-themes`
  const version = (await fetch(`${themes}/get`, { headers })).headers.get('etag')!
  const change = { method: 'POST', headers: { ...headers, 'if-match': version }, body: '{"sections":["1"]}' }
  expect((await fetch(`${themes}/set`, change)).status).toBe(200)
  expect((await fetch(`${themes}/set`, change)).status).toBe(412)
})
