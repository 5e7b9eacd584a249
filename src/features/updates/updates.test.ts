import { expect, test, vi } from 'vitest'
import { AppUpdateService } from './AppUpdateService'
import { parseFlavorUpdateConfig } from './parseFlavorUpdateConfig'
import { isVersionLower } from './versions'

test.each([
  ['3.4.0+120', '3.4.0+121', true],
  ['3.4.0+120', '3.4', false],
  ['2.0.0+57', 'v2.0.0 (57)', false],
  ['2.0.0+56', 'V2.0.0(57)', true],
  ['1.9', '1.10', true],
  ['2.x', '3', false],
  ['2', '', false],
])('%s is older than %s: %s', (version, than, isLower) => {
  expect(isVersionLower(version, than)).toBe(isLower)
})

const pre = { latestVersion: '2.0.0+57', min_supported: '1.9', url: 'https://example.com/app.apk' }

test('a build is found under any of its names, or not at all', () => {
  const text = JSON.stringify({ pre, dev: { ...pre, url: ' ' } })
  expect(parseFlavorUpdateConfig(text, 'pre')).toEqual({
    latest: '2.0.0+57',
    minSupported: '1.9',
    downloadUrl: 'https://example.com/app.apk',
  })
  for (const [published, flavor] of [
    [text, 'dev'],
    [text, 'other'],
    ['{}', 'pre'],
    ['null', 'pre'],
    ['', 'pre'],
  ] as const)
    expect(parseFlavorUpdateConfig(published, flavor)).toBeUndefined()
})

const on = { app_update_enabled_production: true, app_update_show_prompt_production: true }
const nonprod = { app_update_enabled_nonprod: true, app_update_show_prompt_nonprod: true }

function opened(
  settings: Record<string, boolean | string>,
  {
    answer = async (): Promise<object | undefined> => ({
      updateAvailable: true,
      immediateUpdateAllowed: true,
    }),
    isProduction = true,
    refused = [] as string[],
  } = {},
) {
  const addresses: string[] = []
  const breadcrumbs: string[] = []
  const startImmediateUpdate = vi.fn(async () => true)
  const reader = { isAtStart: true }
  const service = new AppUpdateService({
    updates: { checkForUpdate: answer as never, startImmediateUpdate, closeApp: vi.fn() },
    config: {
      getFlag: (key) => settings[key] === true,
      getText: (key) => String(settings[key] ?? ''),
    },
    errors: {
      reportDomainError: async () => {},
      addBreadcrumb: (name) => void breadcrumbs.push(name),
    },
    installed: { applicationId: 'com.kovarelo.app', version: '3.4.0', buildNumber: '120' },
    platform: 'android',
    isProduction,
    isAtStart: () => reader.isAtStart,
    open: async (address) => {
      addresses.push(address)
      if (refused.some((start) => address.startsWith(start))) throw new Error('nobody opens it')
    },
  })
  return { service, reader, addresses, breadcrumbs, startImmediateUpdate }
}

test.each([
  ['switched off', {}, {}, 'production_disabled'],
  ['a silent store', on, { answer: async () => undefined }, 'production_no_update_info'],
  ['a broken store', on, { answer: () => Promise.reject(new Error('no')) }, 'production_no_update_info'],
  [
    'a store that contradicts the newsroom',
    { ...on, app_update_production_android_min_supported_version: '9' },
    { answer: async () => ({ updateAvailable: false }) },
    'production_no_update_available',
  ],
  ['no download', nonprod, { isProduction: false }, 'nonprod_config_missing'],
  [
    'the newest build',
    { ...nonprod, app_update_nonprod_android_by_flavor: JSON.stringify({ pre }) },
    { isProduction: false },
    'nonprod_already_latest',
  ],
  [
    'a download that is no web page',
    {
      ...nonprod,
      app_update_nonprod_android_by_flavor: JSON.stringify({ pre: { ...pre, latestVersion: '9', url: 'x' } }),
    },
    { isProduction: false },
    'nonprod_check_unavailable',
  ],
])('%s keeps nobody out', async (_, settings, circumstances, reason) => {
  const { service } = opened(settings, circumstances)
  expect(await service.checkAndHandle()).toMatchObject({ blocked: false, available: false, reason })
  expect(service.prompt).toBeUndefined()
})

test('a store that never answers is waited for a moment only, and once', async () => {
  vi.useFakeTimers()
  const { service } = opened(on, { answer: () => new Promise(() => {}) })
  void service.look()
  const check = service.checkAndHandle()
  await vi.advanceTimersByTimeAsync(5_000)
  expect(await check).toMatchObject({ blocked: false, reason: 'production_no_update_info' })
  vi.useRealTimers()
})

test('an update that may wait is waited for until the reader has answered', async () => {
  const { service, startImmediateUpdate } = opened(on)
  const check = service.checkAndHandle()
  await vi.waitFor(() => expect(service.prompt?.kind).toBe('optional'))
  service.prompt?.decline?.()
  expect(await check).toMatchObject({ blocked: false, reason: 'production_optional_dialog_shown' })
  expect(startImmediateUpdate).not.toHaveBeenCalled()
})

test('an update that may not wait blocks until the newsroom or the store says otherwise', async () => {
  const settings: Record<string, boolean | string> = {
    ...on,
    app_update_production_android_min_supported_version: '3.4.0+121',
  }
  const { service, startImmediateUpdate } = opened(settings)
  expect(await service.checkAndHandle()).toMatchObject({ blocked: true, target: 'store' })
  const { prompt } = service
  prompt?.update()
  await vi.waitFor(() => expect(startImmediateUpdate).toHaveBeenCalled())
  expect(service.prompt).toBe(prompt)
  expect(await service.checkAndHandle()).toMatchObject({ blocked: true })
  expect(service.prompt).toBe(prompt)

  settings.app_update_enabled_production = false
  expect(await service.checkAndHandle()).toMatchObject({ blocked: false })
  expect(service.prompt).toBeUndefined()
})

test('a phone without the store opens its page in the browser', async () => {
  const { service, addresses, breadcrumbs } = opened(on, {
    answer: async () => ({ updateAvailable: true, immediateUpdateAllowed: false }),
    refused: ['market:'],
  })
  const check = service.checkAndHandle()
  await vi.waitFor(() => expect(service.prompt).toBeDefined())
  service.prompt?.update()
  await check
  expect(addresses.map((address) => address.split('?')[0])).toEqual([
    'market://details',
    'https://play.google.com/store/apps/details',
  ])
  expect(breadcrumbs).toEqual([])
})

test('a splash that has gone waits for no answer', async () => {
  const { service, reader } = opened(on)
  const check = service.checkAndHandle()
  await vi.waitFor(() => expect(service.prompt).toBeDefined())
  reader.isAtStart = false
  service.splashClosed()
  expect(await check).toMatchObject({ blocked: false })
  expect(await service.checkAndHandle()).toMatchObject({ reason: 'production_context_unmounted' })
})

test('a question stays when Android makes the window anew, and is still waited for', async () => {
  const { service } = opened(on)
  void service.checkAndHandle()
  await vi.waitFor(() => expect(service.prompt).toBeDefined())
  const first = service.prompt
  const onAnswered = vi.fn()
  const check = service.checkAndHandle().then(onAnswered)
  await vi.waitFor(() => expect(service.prompt).not.toBe(first))
  await new Promise((resolve) => setTimeout(resolve))
  expect(service.prompt?.kind).toBe('optional')
  expect(onAnswered).not.toHaveBeenCalled()
  service.prompt?.decline?.()
  await check
})

const forced = { ...on, app_update_production_android_min_supported_version: '9' }

test('a link waits for as long as an update blocks, and is not kept by one that may wait', async () => {
  const settings: Record<string, boolean | string> = { ...forced }
  const { service } = opened(settings)
  const onOpened = vi.fn()
  const link = service.wayIsFree().then(onOpened)
  expect(await service.checkAndHandle()).toMatchObject({ blocked: true })
  // Android has made the window anew: the question stays.
  service.splashClosed()
  expect(onOpened).not.toHaveBeenCalled()
  settings.app_update_enabled_production = false
  await service.checkAndHandle()
  await link

  const optional = opened(on).service
  await optional.wayIsFree()
  expect(optional.prompt).toBeUndefined()
})

test('what the newsroom publishes after the first look counts, and the store is not asked twice', async () => {
  const settings: Record<string, boolean | string> = { ...on }
  const answer = vi.fn(async () => ({ updateAvailable: true }))
  const { service } = opened(settings, { answer })
  await service.look()
  Object.assign(settings, forced)
  expect(await service.checkAndHandle()).toMatchObject({ blocked: true, prompt: 'force' })
  expect(answer).toHaveBeenCalledOnce()
})

test('a store that answers after the link was opened blocks nobody', async () => {
  vi.useFakeTimers()
  const answer = () => new Promise<object>((resolve) => setTimeout(resolve, 2_000, { updateAvailable: true }))
  const { service, reader } = opened(forced, { answer })
  const link = service.wayIsFree()
  await vi.advanceTimersByTimeAsync(1_000)
  await link
  reader.isAtStart = false
  await vi.advanceTimersByTimeAsync(2_000)
  expect(service.prompt).toBeUndefined()
  vi.useRealTimers()
})
