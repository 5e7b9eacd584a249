import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest'
import { breadcrumb } from '@/core/diagnostics/reports/testReporter'
import { type RunningNewsroom, startNewsroom } from '../../../backend/server/startNewsroom'
import { testAccount } from './testAccount'

let newsroom: RunningNewsroom
beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0 })
})
afterAll(() => newsroom.close())
afterEach(() => control('DELETE'))

const control = (method: string, fault?: object) =>
  fetch(`${newsroom.origin}/_newsroom/faults`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: fault && JSON.stringify(fault),
  })

type Phone = Awaited<ReturnType<typeof testAccount>>

const ana = 'ana@example.test'
const signIn = ({ account }: Phone) => account.auth.loginWithPassword(ana, 'cafe con pan')
const renew = ({ account }: Phone) => account.session.callRefreshSession({ force: true })
const checkEmail = ({ account }: Phone) => account.auth.checkEmailStatus(ana)

const eva = {
  email: 'eva@example.test',
  password: 'cafe con pan',
  phone: '3000000000',
  phoneCode: '57',
  acceptsTerms: true,
  firstName: 'Eva',
  lastName: 'Luna',
  username: 'eva@example.test',
}

const login = '/auth/v2/server/login'
const renewal = '/auth/v2/verifyjwt'
const userInfo = '/auth/v2/zizidedavivevevivorur/sso/user-info'
const signOut = '/auth/v2/zizidedavivevevivorur/sso/logout'
const identityServer = { published: { auth_keycloak_enabled: 'true' } }
const lost = { user_impact: 'session_lost', severity: 'P2' }
const damaged = { action: 'fetch_and_save_user_info', ...lost }

test.each([
  [
    'a sign-in without a session',
    {},
    signIn,
    { path: login, body: '{}' },
    { ...damaged, missing_fields: 'data' },
  ],
  ['a sign-in that can’t be read', {}, signIn, { path: login, body: 'garbage' }, damaged],
  [
    'no data of a reader whom another way in is left',
    identityServer,
    signIn,
    { path: userInfo, body: '{}' },
    { ...damaged, missing_fields: 'uid' },
  ],
  ['no token of the identity server', identityServer, signIn, { path: '/realms', body: '{}' }, damaged],
  [
    'a gate in the place of the identity server',
    identityServer,
    signIn,
    { path: '/realms', body: '<html>' },
    { ...damaged, fetch_error_message: expect.stringContaining('Formato de respuesta') },
  ],
  [
    'a renewal without tokens',
    {},
    renew,
    { path: renewal, body: '{"data":{}}' },
    { ...damaged, missing_fields: 'accessToken, refreshToken' },
  ],
  [
    'a session that was ended',
    {},
    renew,
    { path: renewal, status: 401 },
    { action: 'refresh_session', ...lost },
  ],
] as const)('%s is reported', async (_, settings, ask, fault, keys) => {
  const phone = await testAccount(newsroom.origin, settings)
  if (ask === renew) await signIn(phone)
  await control('POST', fault)
  await ask(phone)
  await expect.poll(() => phone.notebook.reports).toHaveLength(1)
  expect(phone.notebook.reports[0]!.keys).toMatchObject(keys)
})

test.each([
  [
    'an e-mail check without an answer',
    {},
    checkEmail,
    { path: '/auth', drop: true },
    'api_failure_suppressed',
    { failure_reason: 'recoverable_network_or_timeout' },
  ],
  [
    'a silent identity server',
    identityServer,
    signIn,
    { path: '/realms', drop: true },
    'api_failure_suppressed',
    { endpoint_template: expect.stringContaining('/token') },
  ],
  [
    'a session that the identity server has ended',
    identityServer,
    renew,
    { path: '/realms', status: 401 },
    'error_report_policy_breadcrumb_only',
    {
      action: 'keycloak_refresh_session',
      auto_logout_triggered: 'true',
      keycloak_failure_type: 'invalidSession',
      keycloak_failure_reason: 'http_401',
    },
  ],
  [
    'a site that won’t know the reader',
    {},
    // The first is still that of the sign-in.
    ({ account: { session } }: Phone) => session.openSiteSession().then(() => session.openSiteSession()),
    { path: '/auth/loginjwt', status: 500 },
    'API Response',
    { endpoint_template: expect.stringContaining('/loginjwt') },
  ],
  [
    'a sign-out that nobody has heard',
    {},
    ({ account }: Phone) => account.session.logout(),
    { path: signOut, status: 500 },
    'error_report_policy_breadcrumb_only',
    {
      action: 'remote_logout',
      endpoint_template: expect.stringContaining('/sso/logout'),
      http_method: 'POST',
      logout_failure_type: 'ApiException',
      logout_timeout_ms: '8000',
    },
  ],
] as const)('%s leaves a note, and no more', async (_, settings, ask, fault, event, fields) => {
  const phone = await testAccount(newsroom.origin, settings)
  if (ask !== checkEmail && ask !== signIn) await signIn(phone)
  await control('POST', fault)
  await ask(phone)
  await vi.waitFor(() =>
    expect(phone.notebook.breadcrumbs.map(breadcrumb)).toContainEqual({
      event,
      fields: expect.objectContaining(fields),
    }),
  )
  expect(phone.notebook.breadcrumbs.map((each) => breadcrumb(each).event)).not.toContain('api_failure')
  expect(phone.notebook.reports).toEqual([])
})

test('what a server in between says is for nobody’s eyes', async () => {
  const { account } = await testAccount(newsroom.origin)
  for (const [path, ask, message] of [
    ['/auth/v2', () => account.auth.checkEmailStatus(ana), /^Error verificando el correo/],
    [login, () => account.auth.loginWithPassword(ana, 'x'), /^Error en autenticación: Error procesando/],
    ['/auth/v2', () => account.auth.recoverPassword(ana), /^Error en la recuperación/],
    ['/auth/v2', () => account.auth.register(eva), /^Error procesando/],
  ] as const)
    for (const status of [403, 503]) {
      await control('POST', { path, status, body: 'upstream connect error' })
      await ask()
      expect(account.auth.errorMessage).toMatch(message)
      await control('DELETE')
    }
})
