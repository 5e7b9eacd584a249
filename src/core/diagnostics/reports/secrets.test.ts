import { expect, test, vi } from 'vitest'
import { notebookPerformance } from '@/platform/performance/notebookPerformance'
import { log, setLogWriter } from '../log'
import { PerformanceService } from '../performance/PerformanceService'
import { StartupSession } from '../startup/StartupSession'
import { ErrorDescriptor, ErrorOriginLayer } from './ErrorDescriptor'
import { RouteContextObserver } from './RouteContextObserver'
import { redactForReport, redactSecrets } from './secretsInText'
import { testReporter } from './testReporter'
import { testRouter } from './testRouter'

const signedToken = 'eyJhbGciOiJIUzI1NiJ9.eyJ1aWQiOiJTRUNSRVQifQ.SECRETsignature'

/** Each holds the word SECRET where a careless server, library or developer has put it. */
const carelessTexts = [
  'Authorization: Bearer SECRETabcdef0123',
  `got ${signedToken} from the server`,
  '{"user":"ana","password":"SECRET","refresh_token":"SECRET"}',
  'body was {\\"accessToken\\":\\"SECRET\\"}',
  'Set-Cookie: sso_session=SECRET; path=/; other=SECRET',
  'POST /login password=SECRET&keep=true',
  'no account for SECRET.ana@correo.example',
  'https://SECRET:SECRET@api.kovarelo.example/v2/me',
  'https://api.kovarelo.example/reset?ticket=SECRET&x=1#SECRET',
  '/render-web-view/https%3A%2F%2Fclub.example%2Fentrar%3Fclave%3DSECRET',
  '/entrar?codigo=SECRET',
]

test.each(carelessTexts)('%s reaches no report, breadcrumb, key, trace or log line', async (text) => {
  const { reporter, notebook } = testReporter()
  const lines: string[] = []
  setLogWriter((line) => lines.push(line))

  const error = new Error(`Failed: ${text}`, { cause: new Error(text) })
  error.stack = `Error: ${text}\n    at load (https://kovarelo.example/app.js?v=SECRET:12:7)`
  const descriptor = new ErrorDescriptor({
    feature: 'auth',
    screen: text,
    action: text,
    originLayer: ErrorOriginLayer.data,
    endpointTemplate: text,
    requestId: text,
    failureReason: text,
    suppressionReason: text,
    context: { error_details: text, url: text, access_token: 'SECRET', email: 'SECRET@correo.example' },
  })
  await reporter.recordError(error, descriptor, { reason: text, fatal: true })
  await reporter.recordError(error, descriptor, { reason: text, fatal: true }) // its repeat is a breadcrumb
  reporter.logDiagnosticEvent(text, { descriptor, fields: { details: text, list: [text], nested: { text } } })
  await reporter.applyContextKeys({ note: text, details: { text } })
  await reporter.setCustomKeys({ note_2: text, session_token: 'SECRET' })
  await reporter.setUserIdentifier(text)

  const startup = new StartupSession(reporter)
  await startup.begin(new Map([['env_ready', 1]]))
  await startup.recordPhase('deep_link', 2, { link: text })
  await startup.recordTrigger({
    link: `https://kovarelo.example/abrir/${text}`,
    source: text,
    isPending: true,
  })
  const router = testRouter(text)
  const navigation = () => ({ sessionId: '1', source: text })
  new RouteContextObserver({ reporter, startup, navigation, contentOf: () => ({ content_id: text }) }).attach(
    router,
  )
  router.go('/home')
  await vi.waitFor(() => expect(notebook.keys.startup_first_route_path).toBeTruthy())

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
  await performance.startTrace('screen_navigation', { from: text, to: text, token: 'SECRET' })
  await performance.stopTrace('screen_navigation', { source: text })
  log.debug('[AUTH]', text.replace(/[?#%].*/, ''))
  setLogWriter(undefined)

  expect(notebook.reports.length).toBeGreaterThan(0)
  expect(notebook.traces).toHaveLength(1)
  expect(JSON.stringify([notebook, lines]).match(/.{0,80}SECRET.{0,20}/gi)).toBeNull()
})

test.each([
  'at HomeScreen (http://localhost:8081/src/Home.tsx:12:7)',
  'render@http://localhost:8081/index.bundle:120:34',
  'at Object.<anonymous> (/node_modules/@scope/pkg/lib/index.js:1:2)',
  'Status code: 503, token count 12, ¿Qué pasó?',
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
  expect(redactSecrets('/render-web-view/https%3A%2F%2Fclub.example%3Fclave%3DSECRET')).not.toContain(
    'SECRET',
  )
})

test('long texts take no time', () => {
  const body = `${'a1b2'.repeat(50_000)} ${'/?x=%'.repeat(20_000)}`
  const startedAt = performance.now()
  redactForReport(body)
  expect(performance.now() - startedAt).toBeLessThan(1_000)
})
