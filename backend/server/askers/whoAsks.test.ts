import { decodeJwt } from 'jose'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { type RunningNewsroom, startNewsroom } from '../startNewsroom'

vi.setConfig({ testTimeout: 30_000, hookTimeout: 30_000 })

let newsroom: RunningNewsroom
/** All that readers have, of the account API and of the identity server ("id"). */
let tokens: Record<string, string>
const area = '/auth/v2/zizidedavivevevivorur'
const credentials = { username: 'ana@example.test', password: 'cafe con pan' }

const ask = async <Answer>(path: string, fields?: Record<string, string>, authorization = '') => {
  const answer = await fetch(newsroom.origin + path, {
    method: fields ? 'POST' : 'GET',
    headers: authorization ? { authorization } : {},
    body: fields && new URLSearchParams(fields),
  })
  return { status: answer.status, body: (await answer.json()) as Answer }
}

beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0 })
  const login = '/auth/v2/server/login/zizidedavivevevivorur/password/basic/jwt'
  const own = await ask<{ data: { accessToken: string; refreshToken: string } }>(
    login,
    { email: credentials.username, ...credentials },
    'Basic sample-basic',
  )
  const { accessToken: account, refreshToken: renewal } = own.body.data
  const inside = decodeJwt<{ accessJwtPiano: string; data: { accessToken: string } }>(account)
  const { body: identity } = await ask<{ access_token: string; refresh_token: string }>(
    '/realms/kovarelo/protocol/openid-connect/token',
    { client_id: 'kovarelo-app', grant_type: 'password', ...credentials },
  )
  const about = await ask<{ data: { accessJwtPiano: string } }>(
    `${area}/sso/user-info`,
    undefined,
    `Bearer ${identity.access_token}`,
  )
  tokens = {
    account,
    renewal,
    area: inside.data.accessToken,
    subscription: inside.accessJwtPiano,
    'id account': identity.access_token,
    'id renewal': identity.refresh_token,
    'id subscription': about.body.data.accessJwtPiano,
  }
})
afterAll(() => newsroom.close())

/** Sessions of the identity server say so in some addresses. */
const told = 'id account + webapp'
const names = { first_name: 'Ana', last_name: 'Prueba' }

test.each<[path: string, body: object | undefined, taken: string[]]>([
  ['/auth/loginjwt/zizidedavivevevivorur', undefined, ['renewal', told]],
  ['/auth/v2/preferences', undefined, ['renewal', 'id renewal']],
  [`${area}/user/edit`, names, ['account', told]],
  [`${area}/user-area/resource`, {}, ['area', 'subscription', told]],
  [`${area}/user-area/resource/add`, { id: 7, title: 'Agua' }, ['area', told]],
  [`${area}/user-area/resource/delete`, { resource: 7 }, ['area', told]],
  ['/profiling/v1/sections/get-all', undefined, ['account', 'id account']],
  ['/profiling/v1/general-news/get-by-user', undefined, ['renewal', told]],
  ['/profiling/v1/user-themes/get', undefined, ['renewal', told]],
  ['/profiling/v1/user-themes/set', { sections: [] }, ['renewal', told]],
  ['/api/chat', { question: '¿Llueve?' }, ['account', 'subscription', 'id account', 'id subscription']],
  [
    '/access/v1/club-brisala-intermediate',
    { ...names, document_type: 'CC', document: '1000000700' },
    ['account', told],
  ],
  ['/logora/token', {}, ['area', 'id account']],
])('%s knows readers by these tokens and by no other', async (path, body, taken) => {
  const isTaken = async (token: string | undefined, flag = '') => {
    const answer = await fetch(newsroom.origin + path + flag, {
      method: body ? 'POST' : 'GET',
      headers: {
        authorization: `Bearer ${token}`,
        'x-api-key': 'sample-my-news',
        'content-type': 'application/json',
      },
      body: body && JSON.stringify(body),
    })
    // What is there already isn't saved twice.
    expect([200, 201, 401, 409]).toContain(answer.status)
    return answer.status !== 401
  }
  const found = []
  for (const [name, token] of Object.entries(tokens)) {
    if (await isTaken(token)) found.push(name)
    if (await isTaken(token, '?webapp=true')) found.push(`${name} + webapp`)
  }
  expect(found.sort()).toEqual(taken.sort())
})
