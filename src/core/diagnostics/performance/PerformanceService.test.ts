import { describe, expect, test } from 'vitest'
import { DiagnosticsNotebook } from '@/platform/diagnosticsNotebook/DiagnosticsNotebook'
import { notebookPerformance } from '@/platform/performance/notebookPerformance'
import { releaseChannel } from '../reports/buildIdentity'
import { PerformanceEnablement } from './PerformanceEnablement'
import { PerformanceService } from './PerformanceService'
import { type MeasuredApp, performanceUserType } from './performanceAttributes'
import { remoteConfigProfile, samplingBucket } from './performanceSampling'
import { sanitizeTraceAttributes } from './traceAttributes'

const app: MeasuredApp = {
  platform: 'android',
  isProductionEnvironment: () => true,
  installedPackage: () => ({ applicationId: 'com.kovarelo.kvapp' }),
  isSignedIn: () => true,
  savedTier: () => 'premium',
}

async function measuring({ enabled = true } = {}) {
  const time = { now: 0 }
  const notebook = new DiagnosticsNotebook(() => time.now)
  const service = new PerformanceService(
    () => notebookPerformance(notebook),
    async () => enabled,
    app,
  )
  await service.initialize()
  return { notebook, service, time }
}

test('a trace says how its work ended', async () => {
  const { notebook, service, time } = await measuring()
  await service.startTrace('startup_home_feed', service.startupTraceAttributes('pending'))
  time.now = 80
  await service.stopTrace('startup_home_feed', service.startupTraceAttributes('failure'))
  await service.stopTrace('startup_home_feed')
  expect(notebook.traces).toEqual([
    {
      name: 'startup_home_feed',
      startedAt: 0,
      durationMs: 80,
      metrics: {},
      attributes: {
        operation_result: 'failure',
        startup_path: 'cold_start',
        user_type: 'premium',
        release_channel: 'internal',
        platform: 'android',
      },
    },
  ])
})

test('a new trace replaces a running one of its name', async () => {
  const { notebook, service } = await measuring()
  await service.startTrace('a')
  await service.startTrace('a')
  expect(notebook.traces).toHaveLength(1)
  await service.stopTrace('a')
  expect(notebook.traces).toHaveLength(2)
})

test('work that ends while its trace is still starting is measured, and the next one by itself', async () => {
  const { notebook, service, time } = await measuring()
  void service.startTrace('a')
  const stopped = service.stopTrace('a', { operation_result: 'success' })
  void service.startTrace('a')
  await stopped
  time.now = 50
  await service.stopTrace('a')
  expect(notebook.traces).toMatchObject([{ durationMs: 0 }, { durationMs: 50 }])
})

test('what begins before the decision is measured if the last one was for it', async () => {
  const notebook = new DiagnosticsNotebook(() => 0)
  const opened = (isCollecting: boolean) => {
    const monitor = { ...notebookPerformance(notebook), isCollecting }
    const service = new PerformanceService(
      () => monitor,
      async () => true,
      app,
    )
    service.resume()
    return service
  }
  expect([opened(true).enabled, opened(false).enabled]).toEqual([true, false])
})

test('nothing is measured before the decision or against it', async () => {
  const { notebook, service } = await measuring({ enabled: false })
  expect(await service.startTrace('a')).toBeUndefined()
  expect(service.newHttpMetric('https://kovarelo.example', 'GET')).toBeUndefined()
  await service.recordStartupRemoteConfig(5)
  expect(notebook.traces).toEqual([])
})

test('a measuring service that fails reaches nobody', async () => {
  const failing = () => {
    throw new Error('no service')
  }
  const service = new PerformanceService(failing, async () => true, app)
  await service.initialize()
  expect(await service.startTrace('a')).toBeUndefined()
  const monitor = { ...notebookPerformance(new DiagnosticsNotebook()), newTrace: failing }
  const other = new PerformanceService(
    () => monitor,
    async () => true,
    app,
  )
  await other.initialize()
  expect(await other.startTrace('a')).toBeUndefined()
  await other.stopTrace('a')
})

test('the time that the configuration took is measured from outside', async () => {
  const { notebook, service } = await measuring()
  await service.recordStartupRemoteConfig(320)
  expect(notebook.traces).toMatchObject([{ name: 'startup_remote_config', metrics: { duration_ms: 320 } }])
})

test.each([
  [
    { ' Screen Name!': 'x'.repeat(150), '--': 'y', app_version: '1', request_id: '2' },
    { screen_name: 'x'.repeat(100) },
  ],
  [
    { 'A b': 'first', a_b: 'second', __x: '1' },
    { a_b: 'first', x: '1' },
  ],
  [
    { app_flavor: 'p', user_type: 'free', one: '1', two: '2', three: '3', four: '4' },
    { user_type: 'free', app_flavor: 'p', one: '1', two: '2', three: '3' },
  ],
])('the attributes %j leave as %j', (attributes, expected) => {
  expect(Object.entries(sanitizeTraceAttributes(attributes as Record<string, string>))).toEqual(
    Object.entries(expected),
  )
})

test.each([
  [{ isSignedIn: () => false, savedTier: () => undefined }, 'anonymous'],
  [{ isSignedIn: () => true, savedTier: () => undefined }, 'free'],
  [{ isSignedIn: () => true, savedTier: () => JSON.parse('broken') }, 'unknown'],
])('the type of reader %#', (reader, expected) => {
  expect(performanceUserType(reader)).toBe(expected)
})

test.each([
  [{ releaseChannel: ' Beta ' }, 'beta'],
  [{ releaseChannel: 'unknown', applicationId: 'com.kovarelo.kvapp' }, 'internal'],
  [{}, 'unknown'],
])('the release channel of %j', (installed, expected) => {
  expect(releaseChannel(installed)).toBe(expected)
})

describe('whether an installation is measured', () => {
  const now = new Date('2026-05-04T08:30:00').getTime()
  const hoursAgo = (hours: number) => new Date(now - hours * 3_600_000).toISOString()
  async function decide(
    stored: Record<string, string>,
    published: Record<string, unknown> = {},
    changes: Partial<MeasuredApp> = {},
  ) {
    const preferences = new Map(Object.entries(stored))
    const enablement = new PerformanceEnablement({
      app: { ...app, ...changes },
      config: {
        getFlag: (key) => published[key] === true,
        getShare: (key) => Number(published[key] ?? (key.includes('premium') ? 1 : 0.1)),
        lastFetchTime: published.never ? undefined : 1,
      },
      preferences: {
        ensureInitialized: async () => undefined,
        getText: (key) => preferences.get(key),
        setText: async (key, value) => Boolean(preferences.set(key, value)),
      },
      clock: () => now,
      random: () => 0.99,
    })
    return { decision: await enablement.decide(), stored: Object.fromEntries(preferences) }
  }

  const outOfSample = { performance_monitoring_enabled: 'false' }

  test.each<[string, Record<string, string>, Record<string, unknown>, Partial<MeasuredApp>, boolean]>([
    ['a developer', {}, {}, { isProductionEnvironment: () => false }, true],
    ['a premium reader', {}, {}, {}, true],
    [
      'a decision of yesterday evening',
      { ...outOfSample, performance_last_evaluation: hoursAgo(23) },
      {},
      {},
      false,
    ],
    ['a decision a day old', { ...outOfSample, performance_last_evaluation: hoursAgo(24) }, {}, {}, true],
    ['a date that is none', { ...outOfSample, performance_last_evaluation: 'ayer' }, {}, {}, true],
    ['a date without a decision', { performance_last_evaluation: hoursAgo(1) }, {}, {}, true],
    ['all switched off', {}, { performance_sampling_force_disable: true }, {}, false],
    ['a rate of nothing', {}, { performance_sampling_rate_premium_android: 0 }, {}, false],
    ['iOS while it is closed', {}, {}, { platform: 'ios' }, false],
    ['iOS once it is open', {}, { performance_ios_prod_enabled: true }, { platform: 'ios' }, true],
  ])('%s', async (_name, stored, published, changes, expected) => {
    expect((await decide(stored, published, changes)).decision).toBe(expected)
  })

  test('the decision is kept with its local time and an id for the sample', async () => {
    const { stored } = await decide({})
    expect(stored).toEqual({
      performance_monitoring_enabled: 'true',
      performance_last_evaluation: '2026-05-04T08:30:00.000',
      performance_install_id: expect.stringMatching(/^[\w-]{22}==$/),
    })
    expect((await decide({}, { performance_sampling_force_disable: true })).stored).not.toHaveProperty(
      'performance_install_id',
    )
    // What the newsroom has published could not be had.
    expect((await decide({}, { never: true })).stored).not.toHaveProperty('performance_monitoring_enabled')
  })

  test('an installation keeps its place, and all of them spread evenly', () => {
    const places = Array.from({ length: 2_000 }, (_, index) =>
      samplingBucket(`id${index}`, 'free', 'android'),
    )
    expect(samplingBucket('id7', 'free', 'android')).toBe(places[7])
    const share = places.filter((place) => place < 0.1).length / places.length
    expect(share).toBeGreaterThan(0.05)
    expect(share).toBeLessThan(0.15)
  })

  test('the settings have a short name', () => {
    const config = (on: boolean) => ({ getFlag: () => on, getInt: () => 3 })
    expect(remoteConfigProfile(config(true))).toMatch(/^v1:[0-9a-f]{12}$/)
    expect(remoteConfigProfile(config(true))).not.toBe(remoteConfigProfile(config(false)))
  })
})
