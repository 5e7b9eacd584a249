import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { type RunningNewsroom, startNewsroom } from '../../../../backend/server/startNewsroom'
import { testAccount } from '../testAccount'

let newsroom: RunningNewsroom
let left: { accessToken: string; refreshToken: string; siteSession: string }
beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0 })
})
beforeEach(async () => {
  const { account, keychain } = await testAccount(newsroom.origin)
  await account.auth.loginWithPassword('ana@example.test', 'cafe con pan')
  await vi.waitFor(() => expect(keychain.texts.get('ssoSession')).toBeTruthy())
  const earlier = await fetch(`${newsroom.origin}/_newsroom/outsiders/earlier-app`)
  const text = (key: string) => keychain.texts.get(key) ?? ''
  left = {
    accessToken: text('accessTokenUser'),
    refreshToken: text('refreshToken'),
    siteSession: ((await earlier.json()) as { sso_session: string }).sso_session,
  }
})
afterAll(() => newsroom.close())

const start = (payload: () => unknown, phone: Parameters<typeof testAccount>[1] = {}) =>
  testAccount(newsroom.origin, { ...phone, readEarlierSession: async () => payload() })

test.each([
  ['a token of today', () => ({ tokens: { accessToken: ` Bearer ${left.accessToken} ` } }), []],
  [
    'a token of another kind',
    () => ({ tokens: { accessToken: left.refreshToken } }),
    ['/auth/v2/tokentojwt'],
  ],
  [
    'only a cookie for the site',
    () => ({ ssoCookies: { sso_session: left.siteSession } }),
    ['/auth/api/user-bar/kovarelodigital'],
  ],
])('the earlier app left %s: the reader is signed in', async (_, payload, asked) => {
  const phone = await start(payload)
  await phone.account.earlierApp.migrate()
  expect(phone.account.session.reader?.firstName).toBe('Ana')
  expect(phone.asked).toEqual(asked)
  expect(await phone.account.session.callRefreshSession({ force: true })).toBe(true)

  // Whoever signs out is not signed in again by the next start.
  await phone.account.session.logout()
  const next = await start(payload, phone)
  await next.account.earlierApp.migrate()
  expect(next.account.session.isSignedIn).toBe(false)
})

test('what opens nothing is tried three times; a start without a network does not count', async () => {
  const worthless = () => ({ tokens: { accessToken: 'of-nobody' } })
  const phone = await start(worthless)
  const attempts = () => phone.preferences.getNumber('legacyMigrationAttempts')
  await newsroomOffline('PUT')
  await phone.account.earlierApp.migrate()
  await newsroomOffline('DELETE')
  expect(attempts()).toBeUndefined()
  for (const expected of [1, 2, 3, 3]) {
    await phone.account.earlierApp.migrate()
    expect(attempts()).toBe(expected)
  }
  expect(phone.asked).toHaveLength(4)
  expect(phone.preferences.getBool('legacyMigrationCompleted')).toBe(true)

  // The newspaper has to know: it may be so for everybody who gets the new app.
  const { reports, breadcrumbs } = phone.notebook
  await vi.waitFor(() =>
    expect(reports.map(({ reason, message }) => [reason, message])).toEqual([
      ['Legacy migration tokenToJwt failure', 'Error: tokenToJwt status 401'],
    ]),
  )
  expect(breadcrumbs.join()).toContain('"has_access_token":"true","conversion_attempts":"1"')
  expect(breadcrumbs.join()).toContain('"action":"legacy_migration_final_failure"')
})

test('whoever has signed in and out by hand meanwhile does not come back as the earlier reader', async () => {
  const payload = () => ({ tokens: { accessToken: left.accessToken } })
  const phone = await start(payload)
  await newsroomOffline('PUT')
  await phone.account.earlierApp.migrate()
  await newsroomOffline('DELETE')
  await phone.account.auth.loginWithPassword('ana@example.test', 'cafe con pan')
  await phone.account.session.logout()
  const next = await start(payload, phone)
  await next.account.earlierApp.migrate()
  expect(next.account.session.isSignedIn).toBe(false)
})

test('without an earlier app nothing is asked', async () => {
  const { account, asked } = await start(() => undefined)
  await account.earlierApp.migrate()
  expect(asked).toEqual([])
})

const newsroomOffline = (method: string) =>
  fetch(`${newsroom.origin}/_newsroom/offline`, {
    method,
    headers: { 'content-type': 'application/json' },
  })
