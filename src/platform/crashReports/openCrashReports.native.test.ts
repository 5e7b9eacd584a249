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
    setAttribute: async (_client: object, key: string) => void calls.push(key),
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
  await crashReports()?.setKey('early', '1')
  phone.isConnected = true
  await crashReports()?.setKey('late', '1')
  expect([notebook.keys, phone.calls]).toEqual([{ early: '1' }, ['late']])
})

test('a report is handed over before the next key is written', async () => {
  phone.isConnected = true
  const sink = openCrashReports(new DiagnosticsNotebook())()
  const stack = 'TypeError: x\n    at a (b.js:1:2)'
  await sink?.recordError({ name: 'TypeError', message: 'x', reason: '', stack, fatal: true })
  await sink?.setKey('next', '1')
  expect(phone.calls).toEqual(['com.firebase.crashlytics.reactnative.fatal', 'TypeError: x', 'next'])
})

test('what is thrown without being an error reaches the app alone, which takes the secrets out of it', () => {
  phone.isConnected = true
  openCrashReports(new DiagnosticsNotebook())()
  phone.errorUtils.getGlobalHandler()('ana@example.test')
  expect(phone.calls).toEqual(['the app hears of string'])
})
