import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { absentFirebase } from '@/platform/firebase/absentFirebase'
import type { Firebase, FirebaseApp } from '@/platform/firebase/Firebase'
import { setLogWriter } from '../log'
import { testReporter } from '../reports/testReporter'
import { type FirebaseSetUp, setUpFirebase } from './setUpFirebase'

const options = {
  apiKey: 'key',
  appId: 'app-pro',
  projectId: 'kovarelo',
  messagingSenderId: '1',
  databaseURL: '',
  storageBucket: '',
}
const running: FirebaseApp = { name: '[DEFAULT]', appId: 'app-pro', projectId: 'kovarelo', bundleId: '' }

let lines: string[]
beforeEach(() => {
  lines = []
  setLogWriter((line) => lines.push(line))
})
afterEach(() => setLogWriter(undefined))

async function setUp(firebase: Partial<Firebase>, changes: Partial<FirebaseSetUp> = {}) {
  const { reporter, notebook } = testReporter()
  const steps: string[] = []
  const step = (name: string) => async () => void steps.push(name)
  await setUpFirebase({
    firebase: { ...absentFirebase(notebook), isAvailable: true, ...firebase },
    options,
    isProduction: true,
    reporter,
    performance: { initialize: step('performance'), recordStartupRemoteConfig: step('trace') },
    wantsDebugMode: async () => false,
    setUpCrashReporting: step('crash reports'),
    identityKeys: () => ({ app_flavor: 'production' }),
    config: { recall: async () => {}, initialise: step('remote config'), lastFetchTime: 1 },
    initialiseInAppMessaging: step('messages'),
    ...changes,
  })
  // Nobody waits for the last measurement.
  await new Promise((resolve) => setTimeout(resolve))
  return { steps, notebook }
}

const everything = ['crash reports', 'remote config', 'messages', 'performance', 'trace']

test('the services start one after the other, in the project of this build', async () => {
  let app: FirebaseApp | undefined
  const { steps, notebook } = await setUp({
    runningApp: () => app,
    initialise: async () => {
      app = running
    },
    installationId: async () => 'fid-1',
  })
  expect(steps).toEqual(everything)
  expect(notebook.events).toMatchObject([{ name: 'app_open' }])
  expect(notebook.keys).toMatchObject({
    app_flavor: 'production',
    firebase_app_matches_expected: 'true',
    firebase_installation_id: 'fid-1',
    firebase_installation_available: 'true',
  })
  expect(lines).toContain('🔥 Firebase inicializado: PROD (kovarelo)')
})

test('whoever is new is measured once the newsroom’s settings have come, and waits no longer for them', async () => {
  let arrive = () => {}
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve
  })
  const { steps } = await setUp(
    {},
    { config: { recall: async () => {}, initialise: () => arrival, lastFetchTime: undefined } },
  )
  expect(steps).toEqual(['crash reports', 'messages'])
  arrive()
  await vi.waitFor(() => expect(steps).toEqual(['crash reports', 'messages', 'performance', 'trace']))
})

test('whoever comes back starts with the settings of the last visit, also on a phone that must be asked for them', async () => {
  const config = {
    lastFetchTime: undefined as number | undefined,
    async recall() {
      config.lastFetchTime = 1
    },
    initialise: () => new Promise<void>(() => {}),
  }
  const { steps } = await setUp({}, { config })
  expect(steps).toEqual(['crash reports', 'messages', 'performance'])
})

test('a sign-in that never answers keeps nobody waiting', async () => {
  const { steps } = await setUp({ signInAnonymously: () => new Promise(() => {}) })
  expect(steps).toEqual(everything)
})

test('a build in the wrong project says so', async () => {
  const { notebook } = await setUp({ runningApp: () => ({ ...running, appId: 'app-pre' }) })
  expect(notebook.keys).toMatchObject({
    firebase_app_matches_expected: 'false',
    firebase_installation_available: 'false',
  })
  expect(lines).toContain('⚠️ Firebase runtime mismatch. Active app=app-pre expected=app-pro')
})

test('without a project the services start with what stands in for them', async () => {
  expect((await setUp({ isAvailable: false })).steps).toEqual(everything)
  expect((await setUp({}, { options: undefined })).steps).toEqual(everything)
})

test('a build that has only the files of its project tells which one it is', async () => {
  const { notebook } = await setUp({ runningApp: () => running }, { options: undefined })
  expect(notebook.breadcrumbs[0]).toMatch(/^firebase_runtime_snapshot .*"active_project_id":"kovarelo"/)
  expect(notebook.keys.firebase_active_project_id).toBeUndefined()
})

test.each([
  ['a refused project', new Error('bad key'), undefined, [], ['Firebase app initialization error']],
  ['a duplicate that runs', new Error('[core/duplicate-app]'), running, everything, []],
  ['a duplicate that does not', new Error('[core/duplicate-app]'), undefined, [], []],
])('%s', async (_name, error, appAfterwards, expectedSteps, reports) => {
  let app: FirebaseApp | undefined
  const { steps, notebook } = await setUp({
    runningApp: () => app,
    initialise: async () => {
      app = appAfterwards
      throw error
    },
  })
  expect(steps).toEqual(expectedSteps)
  expect(notebook.reports.map((report) => report.reason)).toEqual(reports)
})

test('a service that fails costs only those after it', async () => {
  const { steps, notebook } = await setUp(
    {},
    {
      initialiseInAppMessaging: async () => {
        throw new Error('x')
      },
    },
  )
  expect(steps).toEqual(['crash reports', 'remote config'])
  expect(notebook.reports).toMatchObject([{ reason: 'Firebase services initialization error', fatal: false }])
})
