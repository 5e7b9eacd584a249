import { beforeEach, expect, test, vi } from 'vitest'
import { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import { openCrashReports } from './openCrashReports.native'

/** The library as it behaves on a phone: it hands a report over some time after it was told. */
const phone = vi.hoisted(() => {
  const calls: string[] = []
  let handler = (thrown: unknown) => void calls.push(`the app hears of ${typeof thrown}`)
  const errorUtils = {
    getGlobalHandler: () => handler,
    setGlobalHandler: (next: typeof handler) => {
      handler = next
    },
  }
  const crashlytics = {
    // `setGlobalErrorHandler` in the library's `handlers.ts`.
    getCrashlytics() {
      const before = handler
      handler = (thrown) => {
        calls.push(`Unknown Error: ${thrown}`)
        before(thrown)
      }
      return {}
    },
    setAttributes: async (_client: object, keys: object) => void calls.push(JSON.stringify(keys)),
    log: (_client: object, line: string) => void calls.push(line),
    recordError: async (_client: object, error: Error) => {
      for (let step = 0; step < 20; step++) await null
      calls.push(`${error.name}: ${error.message}`)
    },
  }
  return { calls, crashlytics, errorUtils, isConnected: false }
})
vi.mock('@react-native-firebase/crashlytics', () => phone.crashlytics)
vi.mock('../firebase/hasFirebaseApp', () => ({ hasFirebaseApp: () => phone.isConnected }))

vi.stubGlobal('ErrorUtils', phone.errorUtils)

beforeEach(() => {
  phone.calls.length = 0
  phone.isConnected = false
})

test('the notebook stands in until the project is connected', async () => {
  const notebook = new DiagnosticsNotebook()
  const crashReports = openCrashReports(notebook)
  await crashReports()?.setKeys({ early: '1' })
  phone.isConnected = true
  await crashReports()?.setKeys({ late: '1' })
  expect([notebook.keys, phone.calls]).toEqual([{ early: '1' }, ['{"about_app":"{\\"late\\":\\"1\\"}"}']])
})

test('a report is handed over before the next key is written', async () => {
  phone.isConnected = true
  const sink = openCrashReports(new DiagnosticsNotebook())()
  const stack = 'TypeError: x\n    at a (b.js:1:2)'
  const told = { keys: { feature: 'home' }, details: { board: '7' } }
  await sink?.recordError({ name: 'TypeError', message: 'x', reason: '', stack, fatal: true, ...told })
  await sink?.setKeys({ next: '1' })
  expect(phone.calls).toEqual([
    'error_keys | {"feature":"home","board":"7"}',
    expect.stringMatching(
      /^{"feature":"home","board":"7","com.firebase.crashlytics.reactnative.fatal":"\d+"}$/,
    ),
    'TypeError: x',
    expect.stringContaining('next'),
  ])
})

test('what is thrown without being an error reaches the app alone, which takes the secrets out of it', () => {
  phone.isConnected = true
  openCrashReports(new DiagnosticsNotebook())()
  phone.errorUtils.getGlobalHandler()('ana@example.test')
  expect(phone.calls).toEqual(['the app hears of string'])
})
