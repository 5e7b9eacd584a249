import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { benefits } from '../../content/club/benefits'
import { type RunningNewsroom, startNewsroom } from '../../server/startNewsroom'

vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 })

const app = mkdtempSync(join(tmpdir(), 'club-'))
let now = new Date('2026-03-06T15:30:00Z')
let newsroom: RunningNewsroom
beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0, app, clock: () => now })
})
afterAll(async () => {
  await newsroom.close()
  rmSync(app, { recursive: true })
})

const client = 'zizidedavivevevivorur'
const basic = { Authorization: 'Basic sample-basic' }
const json = async (answer: Promise<Response>) => {
  const given = await answer
  // biome-ignore lint/suspicious/noExplicitAny: whatever the newsroom says
  return { status: given.status, body: (await given.json()) as any }
}
const get = (path: string, headers: Record<string, string> = basic) =>
  json(fetch(`${newsroom.origin}${path}`, { headers }))
const post = (path: string, body: object, headers: Record<string, string>) =>
  json(
    fetch(`${newsroom.origin}${path}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...headers },
      body: JSON.stringify(body),
    }),
  )

const clubKey = { 'X-API-Key': 'sample-savings' }
const familyKey = { 'X-API-Key': 'sample-beneficiaries' }
const mailKey = { 'X-API-Key': 'sample-club-mail' }
/** Apps come with the club's keys; in browsers `browser` stands in for these. */
const identify = (documentType: number, documentNumber: string, shown: Record<string, string> = clubKey) =>
  post(
    `${pathFor(shown)}/club/v1/Partner/segment`,
    { documentType: String(documentType), documentNumber },
    shown,
  )
const savingsOf = (Documento: string, CantidadMeses: number, shown: Record<string, string> = clubKey) =>
  post(
    `${pathFor(shown)}/club-ahorros/api/Extractos/MiAhorro`,
    { TipoDoc: 1, Documento, CantidadMeses },
    shown,
  )
const pathFor = (shown: Record<string, string>) => ('Cookie' in shown ? '/session' : '')

/** What a signed-in reader asks the newspaper itself. */
async function reader(email: string, password: string) {
  const { body } = await post(
    `/auth/v2/server/login/${client}/password/basic/jwt`,
    { email, password },
    basic,
  )
  const bearer = { Authorization: `Bearer ${body.data.accessToken}` }
  return {
    bearer,
    claim: (document: string, document_type_id = '1') =>
      post(
        `/auth/v2/${client}/user/edit`,
        { first_name: 'Ana', last_name: 'Prueba', document, document_type_id },
        bearer,
      ),
    join: (document: string) =>
      post(
        '/access/v1/club-brisala-intermediate',
        { first_name: 'Ana', last_name: 'Prueba', document, document_type: 'CC', id_portal: 'App' },
        bearer,
      ),
  }
}

test('every benefit that is listed has its details and its pictures', async () => {
  const { body } = await get('/club/v1/Benefits/list?from=0&size=6&categoryId=3')
  expect(body.dataCount).toBeGreaterThan(36)
  expect(body.data).toHaveLength(6)
  expect(new Set(benefits.map(({ ally }) => ally.name)).size).toBe(benefits.length)
  for (const { benefitId, title, imageLogo } of body.data) {
    const detail = await get(`/club/v1/Benefits/detail/${benefitId}`)
    expect(detail.body.data).toMatchObject({ dataCount: benefitId, title, imageLogo })
  }
  const picture = await fetch(`${newsroom.origin}/club/${body.data[0].imageLogo.original}`)
  expect(picture.headers.get('Content-Type')).toMatch(/^image/)
  expect((await get('/club/v1/Benefits/list?keyword=CAFE%20LIBRA')).body.data).toHaveLength(1)
  // Anybody may look into the window.
  expect((await get('/club/v1/Benefits/list', {})).status).toBe(200)
  expect((await get('/club/v1/Benefits/detail/101', {})).status).toBe(401)
  expect((await get('/club/v1/Benefits/detail/9')).status).toBe(404)
})

test('half a year of savings is part of the whole one, and nobody sees those of others', async () => {
  expect((await identify(1, '1020304050')).body.data).toMatchObject({ segmentId: 2 })
  const [half, whole] = [await savingsOf('1020304050', 6), await savingsOf('1020304050', 12)]
  expect(half.body.cliente.ahorroTotal).toBeGreaterThan(0)
  expect(half.body.cliente.ahorroTotal).toBeLessThan(whole.body.cliente.ahorroTotal)
  const bruno = await browser('bruno@example.test', 'arepa de huevo')
  expect((await savingsOf('1020304050', 6, bruno)).status).toBe(200)
  for (const carmens of [await identify(1, '52000111', bruno), await savingsOf('52000111', 12, bruno)])
    expect(carmens.status).toBe(403)
  // Readers' tokens are none of the club's business.
  const { bearer } = await reader('bruno@example.test', 'arepa de huevo')
  expect((await identify(1, '1020304050', { ...clubKey, ...bearer })).status).toBe(403)
})

test('a document belongs to one account, and opens the club when it is that of a member', async () => {
  const signIn = () => reader('ana@example.test', 'cafe con pan')
  let ana = await signIn()
  expect((await ana.claim('52000111')).status).toBe(409)
  expect((await ana.claim('1000000404')).status).toBe(200)
  expect((await identify(1, '1000000404')).status).toBe(404)

  // Who joins waits for seven working days, however often they ask.
  expect((await ana.join('1000000404')).status).toBe(201)
  expect((await identify(1, '1000000404')).body.error).toMatch(/7 días hábiles/)
  now = new Date('2026-03-16T15:30:00Z')
  ana = await signIn()
  await ana.join('1000000404')
  expect((await identify(1, '1000000404')).status).toBe(404)
  now = new Date('2026-03-17T16:00:00Z')
  ana = await signIn()
  expect((await identify(1, '1000000404')).body.data).toMatchObject({ segmentId: 1 })

  expect((await ana.claim('1000000001')).status).toBe(200)
  expect((await identify(1, '1000000001')).body.data).toMatchObject({ segmentId: 3 })
})

/** What a reader's browser sends. */
async function browser(email: string, password: string, origin = newsroom.origin) {
  const entry = await fetch(`${origin}/session/auth/v2/server/login/${client}/password/basic/jwt`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...basic },
    body: JSON.stringify({ email, password }),
  })
  const cookie = entry.headers.getSetCookie()[0]!.split(';')[0]!
  const { data } = (await entry.json()) as { data: { accessToken: string } }
  return { Authorization: `Bearer ${data.accessToken}`, Cookie: cookie }
}

test('browsers get the club without its keys, and only for whoever is signed in', async () => {
  expect((await get('/session/club/v1/Benefits/list', {})).status).toBe(401)
  const mine = await browser('carmen@example.test', 'sancocho trifasico')
  expect((await get('/session/club/v1/Benefits/list', mine)).body.data).toHaveLength(6)
  const asked = { documentType: '1', documentNumber: '52000111' }
  expect((await post('/session/club/v1/Partner/segment', asked, mine)).body.data).toMatchObject({
    segmentId: 3,
  })
})

test('a key is asked for however the address is written', async () => {
  for (const written of ['/club-mail', '/%63lub-mail', '//club-mail'])
    expect((await post(`${written}/api/send-email`, { email: 'x@example.test' }, {})).status, written).toBe(
      403,
    )
})

test('nobody finds members by inviting one card after the other, nor writes in their name', async () => {
  const invite = (documentoBeneficiario: string) =>
    post(
      '/club-beneficiarios/api/Beneficiario/InvitacionBeneficiario',
      {
        tipoDocTitular: 3,
        documentoTitular: '700800',
        tipoDocBeneficiario: 1,
        documentoBeneficiario,
        email: 'x@example.test',
      },
      familyKey,
    )
  const answers = []
  for (let card = 0; card < 11; card++) answers.push((await invite(`${1000000001 + card}`)).status)
  expect(answers).toEqual([...Array(10).fill(200), 429])

  // Carmen's number on a card of another kind is another person's.
  const ana = await reader('ana@example.test', 'cafe con pan')
  expect((await ana.claim('52000111', '3')).status).toBe(200)
  const mail = { email: 'tomas@example.test' }
  const hers = await browser('ana@example.test', 'cafe con pan')
  expect((await post('/session/club-mail/api/send-email', mail, hers)).status).toBe(404)
  expect((await post('/club-mail/api/send-email', mail, mailKey)).status).toBe(200)
})

test('a code goes to the members whom it is for, and to no other browser', async () => {
  const benefit = benefits.find(({ tier, code }) => tier === 3 && code !== '')!
  const codes = [
    await browser('carmen@example.test', 'sancocho trifasico'),
    await browser('bruno@example.test', 'arepa de huevo'),
    await browser('damian.de.las.mercedes.lectorconcienzudo@example.test', 'chocolate con queso'),
  ].map(async (headers) => {
    const { body } = await get(`/session/club/v1/Benefits/detail/${benefit.id}`, headers)
    return JSON.stringify(body).includes(benefit.code)
  })
  expect(await Promise.all(codes)).toEqual([true, false, false])
})

test('a member invites people, who are in when they say so; nobody sees the families of others', async () => {
  const invited = {
    tipoDocTitular: 1,
    documentoTitular: '1020304050',
    tipoDocBeneficiario: 1,
    documentoBeneficiario: '1000000111',
    nombre: 'Julia',
    apellido: 'Muestra',
    email: 'julia@example.test',
  }
  const office = '/club-beneficiarios/api/Beneficiario'
  const invite = (changes = {}) =>
    post(`${office}/InvitacionBeneficiario`, { ...invited, ...changes }, familyKey)
  const list = '/club-suscripciones/api/Subscriptions/beneficiaries'
  const family = async () => {
    const card = { documentType: '1', documentNumber: invited.documentoTitular }
    return (await post(list, card, { Authorization: 'Bearer sample-club' })).body.data
  }
  expect((await invite()).body).toMatchObject({ resultado: true })
  expect((await invite({ documentoBeneficiario: '52000111' })).body).toMatchObject({ resultado: false })
  const mail = { nombreUser: 'Bruno', nombres: 'Julia', apellidos: 'Muestra', email: invited.email }
  expect((await post('/club-mail/api/send-email', mail, mailKey)).status).toBe(200)
  const stranger = { ...mail, email: 'somebody@example.test' }
  expect((await post('/club-mail/api/send-email', stranger, mailKey)).status).toBe(404)
  expect(await family()).toMatchObject([{ nombres: 'Julia', estado: 'Invitado sin confirmar' }])
  const bruno = await browser('bruno@example.test', 'arepa de huevo')
  const carmens = { documentType: '1', documentNumber: '52000111' }
  expect((await post(`/session${list}`, carmens, bruno)).status).toBe(403)
  // Whoever is in already is corrected.
  expect((await invite({ apellido: 'Muestra Ríos' })).body).toMatchObject({ resultado: true })
  expect(await family()).toMatchObject([{ nombres: 'Julia', apellidos: 'Muestra Ríos' }])

  const letters = await (await fetch(`${newsroom.origin}/_newsroom/outbox`)).text()
  const link = /href="(\/club-invitacion[^"]+)"/.exec(letters)![1]!.replace(/&amp;/g, '&')
  // As browsers send a form.
  const welcome = await fetch(newsroom.origin + link, { method: 'POST', body: new URLSearchParams() })
  expect(await welcome.text()).toContain('Ya eres beneficiario')
  expect(await family()).toMatchObject([{ estado: 'Activo' }])
  const ana = await reader('ana@example.test', 'cafe con pan')
  await ana.claim(invited.documentoBeneficiario)
  const shared = { partnerType: 'Beneficiario', segmentId: 2 }
  expect((await identify(1, invited.documentoBeneficiario)).body.data).toMatchObject(shared)
  // An invitation that was accepted can no longer be called back.
  expect((await post(`${office}/Cancelarinvitacion`, invited, familyKey)).status).toBe(404)
  expect((await post(`${office}/InactivarBeneficiario`, invited, familyKey)).status).toBe(200)
  expect(await family()).toEqual([])
})

test('on the public net the app’s key opens nobody’s card, and a reader’s session their own', async () => {
  const published = await startNewsroom({ port: 0, app, publicOrigin: 'https://kovarelo.example' })
  const ask = async (path: string, body: object, shown: Record<string, string>) => {
    const headers = { 'Content-Type': 'application/json', ...shown }
    const init = { method: 'POST', headers, body: JSON.stringify(body) }
    return (await fetch(`${published.origin}${path}`, init)).status
  }
  const card = { documentType: '1', documentNumber: '52000111' }
  const pair = { tipoDocTitular: 1, documentoTitular: '52000111', tipoDocBeneficiario: 1 }
  const tomas = { ...pair, documentoBeneficiario: '1000000102', email: 'tomas@example.test' }
  const family = '/club-suscripciones/api/Subscriptions/beneficiaries'
  const subscriptionsKey = { Authorization: 'Bearer sample-club' }
  for (const [path, body, key] of [
    ['/club/v1/Partner/segment', card, clubKey],
    [
      '/club-ahorros/api/Extractos/MiAhorro',
      { TipoDoc: 1, Documento: '52000111', CantidadMeses: 6 },
      clubKey,
    ],
    [family, card, subscriptionsKey],
    ['/club-mail/api/send-email', tomas, mailKey],
    ['/club-beneficiarios/api/Beneficiario/Cancelarinvitacion', tomas, familyKey],
  ] as const)
    expect(await ask(path, body, key), path).toBe(403)
  const carmen = await browser('carmen@example.test', 'sancocho trifasico', published.origin)
  expect(await ask(`/session${family}`, card, carmen)).toBe(200)
  await published.close()
})
