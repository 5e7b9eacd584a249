import { observable, runInAction } from 'mobx'
import { expect, test } from 'vitest'
import { cleanMetricUrl } from '@/core/network/client/endpointInfo'
import { notebookPerformance } from '@/platform/performance/notebookPerformance'
import { log, setLogWriter } from '../log'
import { PerformanceService } from '../performance/PerformanceService'
import { ErrorDescriptor } from '../reports/ErrorDescriptor'
import { RouteContextObserver } from '../reports/RouteContextObserver'
import { testReporter } from '../reports/testReporter'
import { StartupSession } from '../startup/StartupSession'
import { redactBody, redactForReport, redactSecrets } from './redact'
import { isSensitiveKey } from './sensitiveNames'

const signedToken = 'eyJhbGciOiJIUzI1NiJ9.eyJ1aWQiOiJTRUNSRVQifQ.S3CRETsignature'

/** Each holds the word S3CRET where a careless server, library or developer has put it. */
const carelessTexts = [
  'Authorization: Bearer S3CRETabcdef0123',
  `got ${signedToken} from the server`,
  '{"user":"ana","password":"S3CRET","refresh_token":"S3CRET"}',
  'body was {\\"accessToken\\":\\"S3CRET\\"}',
  'Set-Cookie: sso_session=S3CRET; path=/; other=S3CRET',
  'POST /login password=S3CRET&keep=true',
  'no account for S3CRET.ana@correo.example',
  'https://S3CRET:S3CRET@api.kovarelo.example/v2/me',
  'https://api.kovarelo.example/reset?ticket=S3CRET&x=1#access_token=S3CRET',
  '/render-web-view/https%3A%2F%2Fclub.example%2Fentrar%3Fclave%3DS3CRET',
  '/entrar?codigo=S3CRET',
  // In quotes, with everything that a password may hold
  '{"password":"S3CRET verde, 77! & S3CRET"}',
  `{"password":"a\\"S3CRET, \\"b","user":1}`,
  "{'contraseña': 'S3CRET it's S3CRET'}",
  'password : "S3CRET y S3CRET"',
  // Without quotes
  'password=S3CRET verde, S3CRET! 77',
  '{user: ana, clave: S3CRET y S3CRET}',
  'pwd=S3CRET; pass: S3CRET; otp = S3CRET; session=S3CRET',
  'contrasena: S3CRET\nclient_secret=S3CRET\nclient secret: S3CRET',
  'login_pass=>S3CRET, api_key => S3CRET, api key: S3CRET',
  'código: S3CRET, code=S3CRET, verificationCode: S3CRET',
  'sso_session=S3CRET; PHPSESSID=S3CRET',
  // Headers
  'Authorization: Token S3CRET',
  'Authorization: Digest username="ana", realm="x", response="S3CRET"',
  "curl -H 'Cookie: a=S3CRET; b=S3CRET, c=S3CRET' -H 'X-Api-Key: S3CRET'",
  '[["Authorization","Token S3CRET"],["cookie","S3CRET"]]',
  'token: Bearer S3CRET',
  // Lists and structures
  '{"tokens":["S3CRET","S3CRET, x"],"n":1}',
  'codes=[S3CRET, S3CRET] passwords: {"a":"S3CRET } x","b":["S3CRET"]}',
  // Cut off
  '{"user":"ana","password":"S3CRET ver',
  '{"tokens":["S3CRET","SECR',
  'the session was eyJS3CRET',
  'Bearer S3CRET',
  'nobody is called ana.S3CRET@corr',
  'nobody is called ana.S3CRET@',
  '{"email":"S3CRET.an',
  // Encoded
  encodeURIComponent('{"password":"S3CRET verde, 77!","b":1}'),
  encodeURI('{"password":"S3CRET verde, 77!","b":1}'),
  encodeURIComponent(encodeURIComponent('https://a.example/?next=/x&clave=S3CRET y S3CRET&z=1')),
  'next=%2Fentrar%3Fpassword%3Da%2526S3CRET',
  'contrase%C3%B1a=S3CRET',
  'correo S3CRET%40correo.example, S3CRET%2540correo.example',
  '&quot;password&quot;:&quot;S3CRET verde&quot;',
  '\\u0022password\\u0022:\\u0022S3CRET verde\\u0022',
  '<password>S3CRET verde</password><token>S3CRET</token>',
  '<input name="password" value="S3CRET verde">',
  'Content-Disposition: form-data; name="password"\r\n\r\nS3CRET verde\r\n--x',
  // JSON in JSON, also twice and cut off
  JSON.stringify({ data: JSON.stringify({ password: 'S3CRET "y" S3CRET', n: 1 }) }),
  JSON.stringify({ a: JSON.stringify({ b: JSON.stringify({ token: ['S3CRET "y" S3CRET'] }) }) }),
  JSON.stringify({ a: JSON.stringify({ b: JSON.stringify({ clave: 'S3CRET "y" S3CRET' }) }) }).slice(0, -12),
  // Told by a sentence, or by a list of fields
  "Invalid token 'S3CRET'",
  'invalid token S3CRET',
  'the password is S3CRET',
  'La contraseña "S3CRET verde" no es válida',
  'contraseña incorrecta: S3CRET',
  'Tu código de verificación es S3CRET',
  '“password”: “S3CRET verde”',
  'clave → S3CRET',
  '{"name":"password","value":"S3CRET \\"y\\" S3CRET"}',
  '{"value":"S3CRET verde","name":"refresh_token"}',
  '{"path":["password"],"message":"Too short","received":"S3CRET',
  // In the path of an address
  'https://api.kovarelo.example/user/S3CRET@correo.example/saved',
  'https://api.kovarelo.example/user/S3CRET@mail/',
  // Where a limit of some road would cut it in half
  ...[60, 140, 220].map((length) => `${'x '.repeat(length / 2)}S3CRET.S3CRET.S3CRET@correo.example`),
  `${'x '.repeat(80)}Authorization: Token abc S3CRET`,
]

test.each(carelessTexts)(
  '%s reaches no report, breadcrumb, key, measurement, body or log line',
  async (text) => {
    const { reporter, notebook } = testReporter()
    const lines: string[] = []
    setLogWriter((line) => lines.push(line))

    const error = new Error(`Failed: ${text}`, { cause: new Error(text) })
    error.stack = `Error: ${text}\n    at load (https://kovarelo.example/app.js?v=S3CRET:12:7)`
    const descriptor = new ErrorDescriptor({
      feature: 'auth',
      screen: text,
      action: text,
      originLayer: 'app_data',
      endpointTemplate: text,
      requestId: text,
      failureReason: text,
      suppressionReason: text,
      context: { error_details: text, url: text, access_token: 'S3CRET', email: 'S3CRET@correo.example' },
    })
    await reporter.recordError(error, descriptor, { reason: text, fatal: true })
    await reporter.recordError(error, descriptor, { reason: text, fatal: true }) // its repeat is a breadcrumb
    reporter.logDiagnosticEvent(text, {
      descriptor,
      fields: { details: text, list: [text], nested: { text } },
    })
    await reporter.applyContextKeys({ note: text, details: { text } })
    await reporter.setCustomKeys({ note_2: text, session_token: 'S3CRET' })
    await reporter.setUserIdentifier(text)

    const startup = new StartupSession(reporter)
    await startup.begin(new Map([['env_ready', 1]]))
    await startup.recordPhase('deep_link', 2, { link: text })
    await startup.recordTrigger({
      link: `https://kovarelo.example/abrir/${text}`,
      source: text,
      isPending: true,
    })
    const router = observable({ location: text })
    const navigation = () => ({ sessionId: '1', source: text })
    new RouteContextObserver({
      reporter,
      startup,
      navigation,
      contentOf: () => ({ content_id: text }),
    }).attach(router)
    runInAction(() => Object.assign(router, { location: '/home' }))
    await expect.poll(() => notebook.keys.startup_first_route_path).toBeTruthy()

    const app = {
      platform: 'web',
      isProductionEnvironment: () => false,
      installedPackage: () => ({}),
      isSignedIn: () => false,
      savedTier: () => undefined,
    }
    const performance = new PerformanceService(
      () => notebookPerformance(notebook),
      async () => true,
      app,
    )
    await performance.initialize()
    await performance.startTrace('screen_navigation', { from: text, to: text, token: 'S3CRET' })
    await performance.stopTrace('screen_navigation', { source: text })
    const metric = performance.newHttpMetric(
      cleanMetricUrl(`https://api.kovarelo.example/user/${text}`),
      'GET',
    )
    await metric?.start()
    await metric?.stop()
    log.debug('[AUTH]', redactBody(text), redactBody({ text, list: [text] }))
    setLogWriter(undefined)

    expect(notebook.reports.length).toBeGreaterThan(0)
    expect(notebook.traces).toHaveLength(2)
    expect(JSON.stringify([notebook, lines]).match(/.{0,80}S3CRET.{0,20}/gi)).toBeNull()
  },
)

test.each([
  'at HomeScreen (http://localhost:8081/src/Home.tsx:12:7)',
  'render@http://localhost:8081/index.bundle:120:34',
  'at Object.<anonymous> (/node_modules/@scope/pkg/lib/index.js:1:2)',
  'Status code: 503, token count 12, ¿Qué pasó?',
  'Error desconocido. Código: 405',
  'Unexpected token < in JSON at position 0 (auth/network-request-failed)',
  `Unexpected token 'export' (12:34), Unexpected token '<', "<!DOCTYPE "... is not valid JSON`,
  'The password is too short: 8 letters at least. Token expired 2 minutes ago, exit code 4040',
  '{"name":"section","value":"economia"}',
  '{"feature":"auth","action":"login","startup_session_id":"startup_cold_start_1_2","email_hash":"0a1b"}',
  'render@app.jsbundle:1:234',
  '/node_modules/react@19.3.0/index.js',
  'assets/logo@2x.png',
])('%s stays as it is', (text) => {
  expect(redactForReport(text)).toBe(text)
})

test('a position in a bundle survives the loss of its query', () => {
  expect(redactForReport('at a (http://localhost:8081/index.bundle?platform=ios&dev=true:12:345)')).toBe(
    'at a (http://localhost:8081/index.bundle:12:345)',
  )
})

test("the developer's log keeps harmless queries", () => {
  expect(redactSecrets('GET https://api.kovarelo.example/list?page=2&token=abc')).toBe(
    'GET https://api.kovarelo.example/list?page=2&token=[REDACTED]',
  )
  expect(redactSecrets('/render-web-view/https%3A%2F%2Fclub.example%3Fclave%3DS3CRET')).not.toContain(
    'S3CRET',
  )
})

test('long texts take no time', () => {
  const body = `${'a1b2'.repeat(50_000)} ${'/?x=%'.repeat(20_000)}`
  const startedAt = performance.now()
  redactForReport(body)
  expect(performance.now() - startedAt).toBeLessThan(1_000)
})

test.each([
  ...['Refresh_Token', 'client-secret', 'X-Api-Secret', 'id token', 'Password', 'code', 'Authorization'],
  ...[
    'pwd',
    'userPass',
    'session',
    'sessionId',
    'otp',
    'contraseña',
    'nueva_contrasena',
    'api_key',
    'códigos',
  ],
])('%s names a secret', (key) => expect(isSensitiveKey(key)).toBe(true))

test.each([
  ...['email', 'user_name', 'grant_type', 'zipcode', 'status_code', 'código postal', 'compass', 'author'],
  ...['startup_session_id', 'nav_session_id', 'max_per_session', 'speech_has_active_session', 'pinned'],
])('%s names none', (key) => expect(isSensitiveKey(key)).toBe(false))

test.each([
  [
    'JSON keeps its shape, at any depth',
    '{ "user": "ana", "password": "x", "profile": { "id_token": "y", "age": 3 } }',
    '{"user":"ana","password":"[REDACTED]","profile":{"id_token":"[REDACTED]","age":3}}',
  ],
  [
    'a structure under a sensitive name goes whole',
    { tokens: [{ a: 1 }], list: [{ token: 't', n: 1 }, 2] },
    '{"tokens":"[REDACTED]","list":[{"token":"[REDACTED]","n":1},2]}',
  ],
  [
    'a form is judged by its names only',
    'grant_type=refresh_token&refresh_token=abc&client_id=app',
    'grant_type=refresh_token&refresh_token=[REDACTED]&client_id=app',
  ],
  ['the words after a token stay', 'token: Bearer abc.def rest, next', 'token: [REDACTED] rest, next'],
  [
    'JSON that was cut off keeps its other values',
    '{"user":"ana","password":"p w,d","n":1,"access_token":"abc',
    '{"user":"ana","password":"[REDACTED]","n":1,"access_token":"[REDACTED]',
  ],
  ['nothing happens to a blank body', '  ', '  '],
])('%s', (_rule, body, logged) => expect(redactBody(body)).toBe(logged))

test.each([
  'Tu código es 123 456',
  'verification code 123 456',
  'PIN 12 34 56',
  'El código: 123\u00a0456',
  'Tu código es 1 2 3 4 5 6',
  '123 456 es tu código',
])('a code in groups is one: %s', (text) => {
  expect(redactSecrets(text)).not.toMatch(/\d/)
  expect(redactForReport(text)).not.toMatch(/\d/)
})
