import { beforeEach, expect, test, vi } from 'vitest'
import { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import { openCrashReports } from './openCrashReports.native'

/** The library as it behaves on a phone: it hands a report over some time after it was told. */
const phone = vi.hoisted(() => {
  const calls: string[] = []
  const crashlytics = {
    getCrashlytics: () => ({}),
    setAttribute: async (_client: object, key: string) => void calls.push(key),
    recordError: async (_client: object, error: Error) => {
      for (let step = 0; step < 20; step++) await null
      calls.push(`${error.name}: ${error.message}`)
    },
  }
  return { calls, crashlytics, isConnected: false }
})
vi.mock('../firebase/firebaseSdk', () => ({
  firebaseSdk: () => phone.crashlytics,
  hasFirebaseApp: () => phone.isConnected,
}))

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
