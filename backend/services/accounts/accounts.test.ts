import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { decodeJwt } from 'jose'
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest'
import { type RunningNewsroom, startNewsroom } from '../../server/startNewsroom'

// A password takes its time, the more so on a busy machine.
vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 })

const folder = mkdtempSync(join(tmpdir(), 'readers-'))
const start = () =>
  startNewsroom({ port: 0, app: folder, store: join(folder, 'readers.db'), clock: () => now })
let now = new Date('2026-03-08T15:30:00Z')
let newsroom: RunningNewsroom

beforeAll(async () => {
  newsroom = await start()
})
afterAll(async () => {
  await newsroom.close()
  rmSync(folder, { recursive: true })
})

const area = 'v2/zizidedavivevevivorur'
const ask = (path: string, init: RequestInit) => fetch(`${newsroom.origin}/auth/${path}`, init)
const sendForm = (path: string, fields: Record<string, string>, authorization = 'Basic sample-basic') =>
  ask(path, { method: 'POST', headers: { authorization }, body: new URLSearchParams(fields) })
/** By the token that is in the account's. The user area wants JSON announced even where nothing is sent. */
const askArea = (path: string, accessToken: string, body?: object) =>
  ask(`${area}/user-area/resource${path}`, {
    method: 'POST',
    headers: {
      authorization: `Bearer ${decodeJwt<{ data: Tokens }>(accessToken).data.accessToken}`,
      'content-type': 'application/json',
    },
    body: body && JSON.stringify(body),
  })

const credentials = { email: 'luz@example.test', password: 'una arepa con queso' }
async function signIn(fields = credentials) {
  const answer = await sendForm('v2/server/login/zizidedavivevevivorur/password/basic/jwt', fields)
  return { status: answer.status, ...((await answer.json()) as { data: Tokens; error?: string }) }
}
interface Tokens {
  accessToken: string
  refreshToken: string
}

const register = (fields: object = {}) =>
  sendForm(`${area}/user/create/source/default/jwt`, {
    ...credentials,
    firstname: 'Luz',
    lastname: 'Prueba',
    terms: 'true',
    ...fields,
  })

describe('an account', () => {
  test('is made once, and opens with its password only', async () => {
    expect((await sendForm(`${area}/validateEmailAuth`, { email: credentials.email })).status).toBe(404)
    expect((await register({ terms: 'false' })).status).toBe(400)
    expect((await register({ password: 'corta' })).status).toBe(400)
    expect((await register()).status).toBe(200)
    expect((await register({ email: 'LUZ@example.test' })).status).toBe(409)
    expect((await sendForm(`${area}/validateEmailAuth`, { email: credentials.email })).status).toBe(200)

    expect(await signIn({ ...credentials, password: 'otra cosa' })).toMatchObject({
      status: 401,
      error: 'El correo o la contraseña no coinciden.',
    })
    const { accessToken, refreshToken } = (await signIn()).data
    const inside = decodeJwt<{ data: object }>(accessToken)
    expect(inside.data).toMatchObject({ refreshToken, user: { first_name: 'Luz', document_type_id: 0 } })
    expect(inside.exp).toBeGreaterThan(now.getTime() / 1000)
  })

  test('stays open by its refresh token, until it is left or forgotten', async () => {
    const { accessToken, refreshToken } = (await signIn()).data
    const refresh = () => ask('v2/verifyjwt', { headers: { authorization: `Bearer ${refreshToken}` } })
    const begin = now
    now = new Date(begin.getTime() + 25 * 3_600_000)
    expect((await askArea('', accessToken)).status).toBe(401)
    const fresh = ((await (await refresh()).json()) as { data: Tokens }).data
    expect((await askArea('', fresh.accessToken)).status).toBe(200)

    await ask(`${area}/sso/logout`, {
      method: 'POST',
      headers: { authorization: `Bearer ${fresh.accessToken}` },
    })
    expect((await askArea('', fresh.accessToken)).status).toBe(401)
    expect((await refresh()).status).toBe(401)
    now = begin
  })
})

describe('a signed-in reader', () => {
  const bearer = (token: string) => ({ headers: { authorization: `Bearer ${token}` } })
  const sso = (token: string, path: string, init = {}) =>
    ask(`${area}/sso/${path}`, { ...bearer(token), ...init })
  const read = async <Content>(answer: Response | Promise<Response>) =>
    (await (await answer).json()) as Content

  test('has a plan, and may correct names and document', async () => {
    const { accessToken } = (await signIn({ email: 'carmen@example.test', password: 'sancocho trifasico' }))
      .data
    const plan = { label: 'Suscriptor Digital', tier: 'premium' }
    expect(decodeJwt(accessToken)).toMatchObject({ data: { plan, user: { document: '52000111' } } })

    const edit = (fields: Record<string, string>) =>
      sendForm(`${area}/user/edit`, fields, `Bearer ${accessToken}`)
    const names = { first_name: 'María del Carmen', last_name: 'Ejemplo' }
    expect((await edit({ ...names, last_name: ' ' })).status).toBe(400)
    // Somebody else has this one.
    expect((await edit({ ...names, document: '700800', document_type_id: '2' })).status).toBe(409)
    expect((await edit({ ...names, document: '700900', document_type_id: '3' })).status).toBe(200)
    expect(await read(sso(accessToken, 'user-info'))).toMatchObject({
      data: {
        plan,
        data: { user: { ...names, document: '700900', document_type_id: '3', phone: '3011112233' } },
      },
    })
    expect((await edit({ ...names, document: '', document_type_id: '0' })).status).toBe(200)
    expect(await read(sso(accessToken, 'user-info'))).toMatchObject({
      data: { data: { user: { document: '' } } },
    })
  })

  test('is known to the site’s pages by a token that opens nothing else and ends with the session', async () => {
    const { refreshToken } = (await signIn()).data
    const { sso_session } = await read<{ sso_session: string }>(
      ask('loginjwt/zizidedavivevevivorur', bearer(refreshToken)),
    )
    expect((await sso(sso_session, 'user-info')).status).toBe(401)
    const identity = (cookie: string) =>
      ask('api/user-bar/kovarelodigital', { headers: { cookie: `a=b; sso_session=${cookie};` } })
    // Scripts on our pages send it too, without ever seeing it: it must not buy them a session of their own.
    expect((await identity(sso_session)).status).toBe(401)

    const earlier = await read<{ sso_session: string }>(
      fetch(`${newsroom.origin}/_newsroom/outsiders/earlier-app`),
    )
    const fromEarlier = await read<{ identity: { jwtToken: string } }>(identity(earlier.sso_session))
    expect((await sso(fromEarlier.identity.jwtToken, 'user-info')).status).toBe(200)
  })

  test('keeps the session of the app before this one, and the order of the news', async () => {
    const { refreshToken } = (await signIn()).data
    const { data } = await read<{ data: Tokens }>(
      ask('v2/tokentojwt', { method: 'POST', ...bearer(refreshToken) }),
    )
    expect((await sso(data.accessToken, 'user-info')).status).toBe(200)
    expect((await ask('v2/tokentojwt', { method: 'POST', ...bearer('of-somebody-else') })).status).toBe(401)

    const { data: kept } = await read<{ data: { preferences: { categories_position: object[] } } }>(
      ask('v2/preferences', bearer(refreshToken)),
    )
    expect(kept.preferences.categories_position[0]).toEqual({ id_category: 1, position: 1 })
  })
})

test('a stranger who tries address after address refuses nobody beside them: all is answered as ever, later', async () => {
  const from = async (place: string, path: string, fields: object, authorization = 'Basic sample-basic') => {
    const start = performance.now()
    const headers = { authorization, 'x-forwarded-for': place }
    const body = new URLSearchParams({ ...fields })
    const answer = await ask(path, { method: 'POST', headers, body })
    return { status: answer.status, isLate: performance.now() - start > 1_990, answer }
  }
  const carrier = '2001:db8::'
  const check = (email: string, place = carrier) => from(place, `${area}/validateEmailAuth`, { email })
  for (let tries = 0; tries < 1_000; tries++)
    expect((await check('nadie@example.test', `${carrier}${tries.toString(16)}`)).status).toBe(404)

  const sol = { email: 'sol@example.test', password: 'una clave', firstname: 'Sol', lastname: 'Prueba' }
  expect(await check(sol.email)).toMatchObject({ status: 404, isLate: true })
  const created = await from(carrier, `${area}/user/create/source/default/jwt`, { ...sol, terms: 'true' })
  expect(created).toMatchObject({ status: 200, isLate: true })
  expect(await check(sol.email)).toMatchObject({ status: 200 })
  const login = 'v2/server/login/zizidedavivevevivorur/password/basic/jwt'
  const entered = await from(carrier, login, sol)
  expect(entered).toMatchObject({ status: 200, isLate: true })
  // Identity cards are as easy to guess, with one new account after the other.
  const { data } = (await entered.answer.json()) as { data: Tokens }
  const card = { first_name: 'Sol', last_name: 'Prueba', document: '1000000009', document_type_id: '1' }
  const edited = await from(carrier, `${area}/user/edit`, card, `Bearer ${data.accessToken}`)
  expect(edited).toMatchObject({ status: 200, isLate: true })

  expect((await check('nadie@example.test', '2001:db8:0:1::')).status).toBe(404)
})

test('Google’s word opens an account, an e-mail address alone does not', async () => {
  const people = (await (await fetch(`${newsroom.origin}/_newsroom/outsiders`)).json()) as {
    email: string
    identityToken: string
  }[]
  const enter = (identityToken = '', company = 'google') =>
    sendForm(`v2/social/${company}-login/zizidedavivevevivorur/jwt`, {
      identityToken,
      email: 'ana@example.test',
      username: 'Ana',
      socialnetwork: company,
    })
  const [lucia, ana] = people
  const answer = await enter(lucia?.identityToken)
  expect(await answer.json()).toMatchObject({ data: { user: { email: lucia?.email, name: 'Lucía Prueba' } } })
  expect((await enter(ana?.identityToken)).status).toBe(409)
  expect((await enter(lucia?.identityToken, 'apple')).status).toBe(401)
  expect((await enter('a.b.c')).status).toBe(401)
  expect(await signIn({ email: lucia?.email ?? '', password: 'cualquiera' })).toMatchObject({
    status: 409,
    error: expect.stringContaining('otro método'),
  })
})

test('only the newspaper’s own apps may register readers', async () => {
  const validate = (authorization?: string) =>
    ask(`${area}/validateEmailAuth`, {
      method: 'POST',
      headers: authorization ? { authorization } : {},
      body: new URLSearchParams({ email: credentials.email }),
    })
  expect((await validate()).status).toBe(401)
  expect((await validate('Basic of-somebody-else')).status).toBe(403)
})

test('what a reader saves is there after a restart, and nobody else sees it', async () => {
  const article = {
    id: 3500101,
    title: 'El titular de ayer',
    url: '/economia/a-3500101',
    thumbnail: '',
    lead: '',
  }
  const { accessToken } = (await signIn()).data
  expect((await askArea('/add', accessToken, article)).status).toBe(200)
  expect((await askArea('/add', accessToken, article)).status).toBe(409)
  expect((await askArea('/add', accessToken, { ...article, type: 'audio' })).status).toBe(200)
  expect((await askArea('/add', accessToken, { title: 'Sin número' })).status).toBe(400)

  await newsroom.close()
  newsroom = await start()

  const list = async (path: string, token: string) => {
    const { data } = (await (await askArea(path, token)).json()) as { data: object[] }
    return data
  }
  expect(await list('', accessToken)).toEqual([
    {
      Resource: {
        metadata: {
          id: 'CMS-3500101',
          url: article.url,
          imagen_baja: '0',
          titulo: article.title,
          lead: '',
        },
      },
      created_at: now.toISOString(),
    },
  ])
  const ana = (await signIn({ email: 'ana@example.test', password: 'cafe con pan' })).data
  expect(await list('', ana.accessToken)).toEqual([])

  await askArea('/delete', accessToken, { resource: article.id })
  expect(await list('', accessToken)).toEqual([])
  expect(await list('?type=audio', accessToken)).toHaveLength(1)

  // Readings begin with the newest, a playlist plays in the order in which it was made.
  for (const id of [1, 2]) {
    await askArea('/add', accessToken, { ...article, id })
    await askArea('/add', accessToken, { ...article, id, type: 'audio' })
  }
  const ids = async (path: string) =>
    ((await list(path, accessToken)) as { Resource: { metadata: { id: string } } }[]).map(
      ({ Resource }) => Resource.metadata.id,
    )
  expect(await ids('')).toEqual(['CMS-2', 'CMS-1'])
  expect(await ids('?type=audio')).toEqual(['CMS-3500101', 'CMS-1', 'CMS-2'])
})
