import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { MemoryPreferences } from '@/platform/preferences/MemoryPreferences'
import { MemorySecureStore } from '@/platform/secureStore/MemorySecureStore'
import { type RunningNewsroom, startNewsroom } from '../../../../backend/server/startNewsroom'
import { decodeToken } from '../data/sessions'
import { testAccount } from '../testAccount'

let now = new Date()
let newsroom: RunningNewsroom
beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0, clock: () => now })
})
afterAll(() => newsroom.close())
beforeEach(() => {
  now = new Date()
})

const password = 'cafe con pan'
const ana = 'ana@example.test'
const minutes = 60_000
const day = 1440 * minutes
const verify = '/auth/v2/verifyjwt'
const ofArea = { server: 'API_AUTH', token: 'areaList', tellsWebApp: true } as const

const faults = (method: string, fault?: object) =>
  fetch(`${newsroom.origin}/_newsroom/faults`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: fault && JSON.stringify(fault),
  })

async function signedIn(phone: Parameters<typeof testAccount>[1] = {}, email = ana) {
  const device = await testAccount(newsroom.origin, phone)
  expect(await device.account.auth.loginWithPassword(email, password)).toBe(true)
  device.asked.length = 0
  const saved = `${newsroom.origin}/auth/v2/zizidedavivevevivorur/user-area/resource`
  return {
    ...device,
    session: device.account.session,
    askSaved: () => device.account.session.fetch(saved, { method: 'POST' }, ofArea),
  }
}

const beto = (email: string) => {
  const name = { firstName: 'Beto', lastName: 'Segundo', username: email }
  return { email, password, acceptsTerms: true, phone: '3000000000', phoneCode: '57', ...name }
}

async function register(email: string) {
  const device = await testAccount(newsroom.origin)
  await device.account.auth.register(beto(email))
  return device
}

describe.each([
  ['the account API', {}],
  ['the identity server', { published: { auth_keycloak_enabled: 'true' } }],
])('a session of %s', (_, phone) => {
  test('outlasts a restart and its tokens, however many ask at once', async () => {
    const { keychain, settings } = await signedIn(phone)
    now = new Date(now.getTime() + 3 * day)
    const device = await testAccount(newsroom.origin, { ...phone, keychain, settings })
    const { session } = device.account
    expect(session.reader).toMatchObject({ firstName: 'Ana', email: ana })

    const saved = `${newsroom.origin}/auth/v2/zizidedavivevevivorur/user-area/resource`
    const answers = await Promise.all([1, 2, 3].map(() => session.fetch(saved, { method: 'POST' }, ofArea)))
    expect(answers.map(({ status }) => status)).toEqual([200, 200, 200])
    const renewals = device.asked.filter((path) => path === verify || path.endsWith('/token'))
    expect(renewals).toHaveLength(1)
  })

  test('that has ended on the server ends here, and leaves nothing', async () => {
    const { session, askSaved, keychain } = await signedIn(phone)
    const changes: boolean[] = []
    session.onChange((isSignedIn) => changes.push(isSignedIn))
    now = new Date(now.getTime() + 100 * day)
    expect((await askSaved()).status).toBe(401)
    expect(session.isSignedIn).toBe(false)
    expect(changes).toEqual([false])
    await session.callRefreshSession()
    expect([...keychain.texts.values()].join('')).toBe('')
  })

  test('ends on the server when the reader leaves, though its token is of yesterday', async () => {
    const { session, keychain } = await signedIn(phone)
    const refreshToken = keychain.texts.get('refreshToken') ?? ''
    now = new Date(now.getTime() + 3 * day)
    await session.logout()
    const convert = `${newsroom.origin}/auth/v2/tokentojwt`
    const headers = { authorization: `Bearer ${refreshToken}` }
    expect((await fetch(convert, { method: 'POST', headers })).status).toBe(401)
  })

  test('stays while the servers are out of order', async () => {
    const { session, askSaved } = await signedIn(phone)
    now = new Date(now.getTime() + 3 * day)
    for (const path of [verify, '/realms']) await faults('POST', { path, status: 503 })
    // A refusal of the old token would sound like a mistake of the reader's.
    await expect(askSaved()).rejects.toMatchObject({ statusCode: 503 })
    await faults('DELETE')
    expect(session.isSignedIn).toBe(true)
    expect((await askSaved()).status).toBe(200)
  })
})

test.each([
  [403, '<html>'],
  [401, '{"error":"invalid_client"}'],
])('a session outlasts an identity server that refuses the app with %i and %s', async (status, body) => {
  const { session } = await signedIn({ published: { auth_keycloak_enabled: 'true' } })
  await faults('POST', { path: '/realms', status, body })
  expect(await session.callRefreshSession({ force: true })).toBe(false)
  await faults('DELETE')
  expect(session.isSignedIn).toBe(true)
})

test('a session on the site that can’t be renewed stays, and doesn’t count as new', async () => {
  const { session } = await signedIn()
  expect(await session.openSiteSession()).toBe(true)
  const before = session.siteSession
  await faults('POST', { path: '/auth/loginjwt', status: 503 })
  expect([await session.openSiteSession(), session.siteSession]).toEqual([false, before])
  await faults('DELETE')
})

test('a subscriber keeps their number, though the account API doesn’t say it each time', async () => {
  const path = '/auth/v2/zizidedavivevevivorur/sso/user-info'
  const phone = { published: { auth_keycloak_enabled: 'true' } }
  const { keychain, session } = await signedIn(phone)
  const known = () => ['piano_user_id', 'accessTokenPiano'].map((key) => keychain.texts.get(key))
  const before = known()
  const authorization = `Bearer ${keychain.texts.get('accessTokenUser')}`
  const info = await (await fetch(newsroom.origin + path, { headers: { authorization } })).json()
  const { accessJwtPiano, ...data } = (info as { data: Record<string, unknown> }).data
  expect(accessJwtPiano).toBeTruthy()
  // The second token names nobody whom it could be trusted to name.
  for (const said of [data, { ...data, accessJwtPiano: 'x.e30.x' }]) {
    await faults('POST', { path, body: JSON.stringify({ data: said }) })
    expect(await session.callRefreshSession({ force: true })).toBe(true)
    await faults('DELETE')
    expect(known()).toEqual([before[0], 'accessJwtPiano' in said ? 'x.e30.x' : before[1]])
  }
})

test('each way in works with the other one switched off', async () => {
  const login = '/auth/v2/server/login'
  await faults('POST', { path: login, status: 503 })
  await signedIn({ published: { auth_keycloak_enabled: 'true' } })
  await faults('DELETE')
  await faults('POST', { path: '/realms', status: 503 })
  await signedIn({ published: { auth_keycloak_enabled: 'true' } })
  await signedIn()
  await faults('DELETE')
})

test('another reader on the same phone gets nothing that the first one asked for', async () => {
  const { keychain: other } = await register('beto@example.test')
  const [accessToken = '', refreshToken = ''] = ['accessTokenUser', 'refreshToken'].map((key) =>
    other.texts.get(key),
  )
  const { account, session, askSaved, preferences } = await signedIn()
  await preferences.setText('my_news_preferences_ids', '7')
  await preferences.setText('theme_mode', 'dark')
  await preferences.setText('translation_target_language', 'en')
  await preferences.setText('election_map_legend_notice_seen_v1', 'true')
  await faults('POST', { path: '/auth/v2/zizidedavivevevivorur/user-area', delayMs: 400 })
  const late = askSaved()
  expect(await account.auth.loginWithSocial(decodeToken({ accessToken, refreshToken }), 'Google')).toBe(true)
  await expect(late).rejects.toMatchObject({ kind: 'cancelled' })
  await faults('DELETE')
  expect(session.reader?.firstName).toBe('Beto')
  expect(preferences.getText('my_news_preferences_ids')).toBeUndefined()
  expect(preferences.getText('theme_mode')).toBe('dark')
  // Guests can't choose another one.
  expect(preferences.getText('translation_target_language')).toBeUndefined()
  expect(preferences.getText('election_map_legend_notice_seen_v1')).toBe('true')
})

test('what somebody was writing waits for them when their session ends by itself, and for nobody else', async () => {
  await register('eva@example.test')
  for (const [end, next, isThere] of [
    ['expires', ana, true],
    ['expires', 'eva@example.test', false],
    ['signs out', ana, false],
  ] as const) {
    const { account, session, askSaved, preferences } = await signedIn()
    const own = () => ['comment_drafts_v1', 'translation_enabled'].map((key) => preferences.getText(key))
    await preferences.setText('comment_drafts_v1', 'Falta decir')
    await preferences.setText('translation_enabled', 'true')
    if (end === 'expires') {
      now = new Date(now.getTime() + 100 * day)
      await askSaved()
      expect([session.isSignedIn, ...own()]).toEqual([false, 'Falta decir', 'true'])
    } else await session.logout()
    expect(await account.auth.loginWithPassword(next, password)).toBe(true)
    expect(own()).toEqual(isThere ? ['Falta decir', 'true'] : [undefined, undefined])
    // The next end of a session is about the next reader.
    await session.logout()
    expect(own()).toEqual([undefined, undefined])
  }
})

test('who leaves without a connection is forgotten by the server as soon as there is one', async () => {
  const connection = new Connection()
  const { session, asked, keychain } = await signedIn({ connection })
  const refreshToken = keychain.texts.get('refreshToken') ?? ''
  const offline = (method: string) => fetch(`${newsroom.origin}/_newsroom/offline`, { method })
  await offline('PUT')
  connection.noteCheck(false)
  await session.logout()
  expect(session.isSignedIn).toBe(false)
  await offline('DELETE')
  asked.length = 0
  connection.noteCheck(true)
  const isKnown = () =>
    fetch(`${newsroom.origin}${verify}`, { headers: { authorization: `Bearer ${refreshToken}` } })
  await vi.waitFor(async () => expect((await isKnown()).status).toBe(401))
  expect(asked).toEqual(['/auth/v2/zizidedavivevevivorur/sso/logout'])
})

test('the next person is not let in as a reader whose sign-out nobody has heard', async () => {
  const { session, settings, keychain, preferences, account } = await signedIn()
  const offline = (method: string) => fetch(`${newsroom.origin}/_newsroom/offline`, { method })
  await offline('PUT')
  await session.logout()
  await offline('DELETE')
  const isUnheard = () => preferences.getBool('signed_out_unheard')
  expect(isUnheard()).toBe(true)

  // Neither the next start nor somebody else's password changes that.
  const next = await testAccount(newsroom.origin, { settings, keychain })
  await next.account.session.finishLogout()
  await register('otra@example.test')
  expect(await account.auth.loginWithPassword('otra@example.test', password)).toBe(true)
  await session.logout()
  expect(isUnheard()).toBe(true)
})

test('a browser whose sign-out the server was too busy for tells it again at the next start', async () => {
  const marks = new Set<string>()
  const signOutMark = {
    isSet: () => marks.size > 0,
    set: () => void marks.add('left'),
    clear: () => marks.clear(),
  }
  const { session, settings, keychain } = await signedIn({ signOutMark })
  await faults('POST', { path: '/auth/v2/zizidedavivevevivorur/sso/logout', status: 429 })
  await session.logout()
  const start = async () => {
    const { account } = await testAccount(newsroom.origin, { settings, keychain, signOutMark })
    await account.session.finishLogout()
  }
  await start()
  expect(signOutMark.isSet()).toBe(true)
  await faults('DELETE')
  await start()
  expect(signOutMark.isSet()).toBe(false)
})

test('a browser that has found its reader again while the server was too busy lets them in at the next start', async () => {
  const { keychain } = await signedIn()
  const refreshToken = keychain.texts.get('refreshToken')
  const browser = {
    keychain: new MemorySecureStore(),
    settings: new MemoryPreferences(),
    askForSession: async () => ({ refreshToken }),
  }
  const start = async () => {
    const { account } = await testAccount(newsroom.origin, browser)
    await account.recall()
    return account.session.isSignedIn
  }
  await faults('POST', { path: verify, status: 503 })
  expect(await start()).toBe(false)
  await faults('DELETE')
  expect(await start()).toBe(true)
})

test('a damaged answer ends no session', async () => {
  for (const auth_keycloak_enabled of ['false', 'true']) {
    const { session } = await signedIn({ published: { auth_keycloak_enabled } })
    for (const body of ['null', '{}', '{"data":{}}', 'garbage'])
      for (const path of [verify, '/auth/v2/zizidedavivevevivorur/sso/user-info']) {
        await faults('POST', { path, body, times: 1 })
        await session.callRefreshSession({ force: true })
        await faults('DELETE')
        expect(session.reader?.email).toBe(ana)
      }
  }
})

test('who closes the app while a slow sign-out is under way is signed out', async () => {
  const { session, keychain, settings } = await signedIn()
  await faults('POST', { path: '/auth/v2/zizidedavivevevivorur/sso/logout', delayMs: 2_000 })
  void session.logout()
  // What the device has by now, in an app that begins anew.
  const device = {
    keychain: Object.assign(new MemorySecureStore(), { texts: new Map(keychain.texts) }),
    settings: new MemoryPreferences(
      Object.fromEntries(settings.keys().map((key) => [key, settings.read(key)!])),
    ),
  }
  const forgotten: string[] = []
  const { account, preferences } = await testAccount(newsroom.origin, {
    ...device,
    logoutSteps: [['saved copies', () => forgotten.push('saved copies')]],
  })
  await account.session.finishLogout()
  expect(account.session.isSignedIn).toBe(false)
  expect([...device.keychain.texts.values()].filter(Boolean)).toEqual([])
  expect(forgotten).toEqual(['saved copies'])
  expect(preferences.getBool('is_signing_out')).toBeUndefined()
  await faults('DELETE')
})

test('a sign-out ends, though one of those who must forget the reader never answers', async () => {
  const forgotten = vi.fn()
  const { session } = await signedIn({
    logoutSteps: [
      ['notifications', () => new Promise(() => {})],
      ['rooms', forgotten],
    ],
  })
  await session.logout()
  expect(forgotten).toHaveBeenCalled()
})

test('an account that was made just before the connection broke is there at the second attempt', async () => {
  const { account } = await testAccount(newsroom.origin)
  await faults('POST', { path: '/auth/v2/server/login', status: 503 })
  expect(await account.auth.register(beto('tunel@example.test'))).toBe(false)
  await faults('DELETE')
  expect(await account.auth.register(beto('tunel@example.test'))).toBe(true)
  expect(account.session.reader?.phone).toBe('3000000000')

  // The answer got lost; and somebody else's account stays shut.
  for (const [email, isOpened] of [
    ['bruno@example.test', false],
    ['puente@example.test', true],
  ] as const) {
    const { auth } = (await testAccount(newsroom.origin)).account
    await faults('POST', { path: '/auth/v2/zizidedavivevevivorur/user/create', status: 500 })
    expect(await auth.register(beto(email))).toBe(false)
    await faults('DELETE')
    expect(await auth.register(beto(email))).toBe(isOpened)
    if (!isOpened) expect(auth.errorMessage).toMatch(/^Ya existe una cuenta/)
  }
})

test('who goes back a step while their account is made still says who they are; who goes on reading stays there', async () => {
  for (const [steps, left] of [
    [0, 'complete-register'],
    [1, 'complete-register'],
    [2, 'home'],
  ] as const) {
    const { account, router } = await testAccount(newsroom.origin)
    router.pushNamed('login')
    router.pushNamed('register')
    const isMade = account.auth.register(beto(`paso${steps}@example.test`))
    for (let step = 0; step < steps; step++) router.back()
    expect(await isMade).toBe(true)
    await account.pages.completeRegistration()
    expect(router.current.route.name).toBe(left)
  }
})

test('a sign-in in another tab ends the one that was begun here', async () => {
  let tell = (_: (key: string) => string | undefined) => {}
  const keychain = Object.assign(new MemorySecureStore(), {
    follow: (listener: typeof tell) => {
      tell = listener
    },
  })
  const { account, router } = await testAccount(newsroom.origin, { keychain })
  const wish = account.session.ensureSignedIn()
  router.pushNamed('register')
  const other = await testAccount(newsroom.origin)
  await other.account.auth.loginWithPassword(ana, password)
  tell((key) => other.keychain.texts.get(key))
  expect(await wish).toBe(true)
  expect(router.location).toBe('/home')
})

test('a wrong password leaves the phone as it was, and says why', async () => {
  const { account, keychain } = await testAccount(newsroom.origin)
  expect(await account.auth.loginWithPassword(ana, 'te con pan')).toBe(false)
  expect(account.auth.errorMessage).toBe('Error en autenticación: El correo o la contraseña no coinciden.')
  expect(keychain.texts.size).toBe(0)

  // Also where the server has no words for it; one that is ill has not even looked.
  for (const [status, words] of [
    [401, /^Credenciales invalidas/],
    [503, /^Error en autenticación: No se pudo completar/],
  ] as const) {
    await faults('POST', { path: '/auth/v2/server/login', status, body: 'empty' })
    expect(await account.auth.loginWithPassword(ana, 'te con pan')).toBe(false)
    expect(account.auth.errorMessage).toMatch(words)
    await faults('DELETE')
  }
})

test('campaigns know one reader, however they type their address, and one birthday, wherever they travel', async () => {
  const { account, preferences } = await testAccount(newsroom.origin)
  const told = vi.spyOn(account.analytics, 'login')
  expect(await account.auth.loginWithPassword('Ana@Example.test', password)).toBe(true)
  expect(told).toHaveBeenCalledWith(ana, 'App')
  const names = { firstName: 'Ana', lastName: 'Prueba' }
  expect(await account.auth.updateProfile(names, { birthDate: new Date(1990, 3, 7) })).toBe(true)
  expect(preferences.getText('user_birth_date')).toBe('1990-04-07T00:00:00.000')
})

test('who was called away from the form about themselves can save it the next day', async () => {
  const { account } = await register('manana@example.test')
  now = new Date(now.getTime() + day)
  expect(await account.auth.updateProfile({ firstName: 'Mañe', lastName: 'Ana' }, {})).toBe(true)
  expect(account.session.reader?.firstName).toBe('Mañe')
})

test('a new name stays, though the session could not be renewed right after it was saved', async () => {
  const { account } = await register('estrena@example.test')
  const { auth, session } = account
  expect(await session.callRefreshSession()).toBe(true)
  await faults('POST', { path: verify, status: 503 })
  expect(await auth.updateProfile({ firstName: 'Nombre', lastName: 'Nuevo' }, {})).toBe(true)
  expect(await session.callRefreshSession()).toBe(false)
  await faults('DELETE')
  expect(await session.callRefreshSession()).toBe(true)
  expect(session.reader?.firstName).toBe('Nombre')
})

test('who signs out while their data is being saved leaves none of it behind', async () => {
  const { account, preferences, asked } = await register('rapida@example.test')
  await faults('POST', { path: '/auth/v2/zizidedavivevevivorur/user/edit', status: 200, delayMs: 300 })
  const late = account.auth.updateProfile({ firstName: 'Ra', lastName: 'Pida' }, { gender: 'Femenino' })
  await vi.waitFor(() => expect(asked.at(-1)).toMatch(/edit$/))
  await account.session.logout()
  await late
  await faults('DELETE')
  expect(preferences.getText('user_gender')).toBeUndefined()
})

test('a browser without cookies lets nobody in, and says what is missing', async () => {
  const { account } = await testAccount(newsroom.origin, { keepsCookies: () => false })
  expect(await account.auth.loginWithPassword(ana, password)).toBe(false)
  expect(account.session.isSignedIn).toBe(false)
  expect(account.auth.errorMessage).toContain('cookies')
})

test('after the sign-in the reader is back where they were', async () => {
  const { account, router } = await testAccount(newsroom.origin, {
    openedAt: '/home/article-detail/3500001',
  })
  const wishes = [account.session.ensureSignedIn(), account.session.ensureSignedIn()]
  expect(router.stack.map(({ route }) => route.name)).toEqual(['home', 'article-detail', 'login'])
  await account.auth.loginWithPassword(ana, password)
  await account.pages.completeLogin('LEGACY_LOGIN')
  expect(await Promise.all(wishes)).toEqual([true, true])
  expect(router.location).toBe('/home/article-detail/3500001')

  // Whoever went on reading before the answer came is not called away.
  await account.pages.completeLogin('LEGACY_LOGIN')
  expect(router.location).toBe('/home/article-detail/3500001')

  await account.session.logout()
  const other = account.session.ensureSignedIn()
  router.back()
  expect(await other).toBe(false)
})

test.each([
  ['whom the newspaper doesn’t know any more is signed out', undefined, false],
  ['a gate before the account API signs nobody out', { status: 403, body: '<html>' }, true],
])('%s, while the identity server renews the session', async (_, gate, isSignedIn) => {
  const { session } = await signedIn({ published: { auth_keycloak_enabled: 'true' } })
  const tokens = JSON.stringify({ access_token: 'newer', refresh_token: 'newer still' })
  await faults('POST', { path: '/realms/kovarelo/protocol/openid-connect/token', body: tokens })
  if (gate) await faults('POST', { path: '/auth/v2/zizidedavivevevivorur/sso/user-info', ...gate })
  expect(await session.callRefreshSession({ force: true })).toBe(false)
  await faults('DELETE')
  expect(session.isSignedIn).toBe(isSignedIn)
})
