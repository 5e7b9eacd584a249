import { autorun } from 'mobx'
import { expect, onTestFinished, test, vi } from 'vitest'
import { setLogWriter } from '@/core/diagnostics/log'
import { hours, seconds } from '@/core/time/durations'
import type { FetchSettings, RemoteConfigClient } from '@/platform/remoteConfig/RemoteConfigClient'
import { Connection } from '../network/connection/Connection'
import { CacheLifetimes } from './CacheLifetimes'
import { logCacheConfigStatistics } from './cacheStatistics'
import { Environment } from './environment'
import { RemoteConfigService } from './RemoteConfigService'
import { buildRemoteConfigDefaults } from './remoteConfigDefaults'

const defaults = buildRemoteConfigDefaults(new Environment('http://localhost:8080'))

/** A newsroom whose published values a test changes between fetches. */
class Newsroom implements RemoteConfigClient {
  activeValues: Record<string, string> | undefined
  lastFetchStatus = 'never' as const
  lastFetchTime = undefined
  isReachable = true
  requests = 0
  readonly settings: FetchSettings[] = []

  constructor(public values: Record<string, string> = {}) {}

  async applySettings(settings: FetchSettings) {
    this.settings.push(settings)
  }

  async fetchAndActivate() {
    this.requests++
    if (!this.isReachable) throw new Error('offline')
    this.activeValues = this.values
    return true
  }
}

async function reading(values: Record<string, string>) {
  const config = new RemoteConfigService(new Newsroom(values), defaults)
  await config.initialise()
  return config
}

test('the newsroom knows 184 keys', () => {
  expect(Object.keys(defaults)).toHaveLength(184)
})

test('without a network the defaults hold', async () => {
  const newsroom = new Newsroom({ home_express_video_enabled: 'true' })
  newsroom.isReachable = false
  const config = new RemoteConfigService(newsroom, defaults)
  await config.initialise()
  expect(config.isHomeExpressVideoEnabled).toBe(false)
  expect(config.isElectionsMapBottomNavEnabled).toBe(true)
  expect(config.getInt('cache_ttl_section_news_minutes')).toBe(2)
})

test.each([
  ['TRUE', true],
  [' 1 ', true],
  ['0', false],
  ['no', false],
  ['', true],
])('a flag published as "%s" is %s', async (text, expected) => {
  expect((await reading({ elecciones_2026_faq_enabled: text })).getFlag('elecciones_2026_faq_enabled')).toBe(
    expected,
  )
})

test.each([
  ['1000', 1000],
  ['10000', 5000],
  ['100', 500],
  ['0', 2200],
  ['-5', 2200],
  ['10s', 2200],
])('a waiting time published as "%s" is %d', async (text, expected) => {
  const config = await reading({ core_webview_auth_bootstrap_wait_timeout_ms: text })
  expect(config.getClampedInt('core_webview_auth_bootstrap_wait_timeout_ms', 500, 5000)).toBe(expected)
})

test.each([
  ['0.25', 0.25],
  ['0', 0],
  ['half', 0.5],
  ['1.5', 0.5],
  ['-1', 0.5],
])('a sampling rate published as "%s" is %d', async (text, expected) => {
  const config = await reading({ performance_sampling_rate_basic_ios: text })
  expect(config.getShare('performance_sampling_rate_basic_ios')).toBe(expected)
})

test('texts are never blank and have their accents', async () => {
  const config = await reading({
    app_update_dialog_title: '  ',
    app_update_dialog_message_force: 'VersiÃ³n nueva ',
  })
  expect(config.getText('app_update_dialog_title')).toBe('Actualización disponible')
  expect(config.getText('app_update_dialog_message_force')).toBe('Versión nueva')
})

test('a list without items is the default one', async () => {
  const config = await reading({ cache_live_sections: 'a, , b', cache_live_trust_tags: ' , ' })
  expect(config.getStringList('cache_live_sections')).toEqual(['a', 'b'])
  expect(config.getStringList('cache_live_trust_tags')[0]).toBe('En vivo')
  expect(config.getStringList('live_video_map_url')).toEqual([])
})

/** The start of a new reader, to whom the newsroom's settings can't be given. The app looks at its network all the time. */
function startWithoutSettings() {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const newsroom = new Newsroom({ home_express_video_enabled: 'true' })
  newsroom.isReachable = false
  const connection = new Connection()
  const config = new RemoteConfigService(newsroom, defaults, connection)
  void config.initialise()
  const look = { finds: true }
  setInterval(() => connection.noteCheck(look.finds), 3 * seconds)
  return { newsroom, config, look }
}

test('after an hour in a tunnel the settings are there at once', async () => {
  const { newsroom, config, look } = startWithoutSettings()
  look.finds = false
  await vi.advanceTimersByTimeAsync(1 * hours)
  newsroom.isReachable = look.finds = true
  await vi.advanceTimersByTimeAsync(4 * seconds)
  expect(config.isHomeExpressVideoEnabled).toBe(true)
})

test('settings that a busy server gives at the fifth request only are there within the first minute', async () => {
  const { newsroom, config } = startWithoutSettings()
  for (let second = 0; second < 60; second++) {
    newsroom.isReachable = newsroom.requests === 4
    await vi.advanceTimersByTimeAsync(1 * seconds)
  }
  expect(config.isHomeExpressVideoEnabled).toBe(true)
})

test('settings that can never be had are asked for ever more seldom', async () => {
  const { newsroom } = startWithoutSettings()
  await vi.advanceTimersByTimeAsync(2 * hours)
  expect(newsroom.requests).toBeLessThan(12)
})

test('pulling the home down asks at once, and whoever watches a flag sees it change', async () => {
  const newsroom = new Newsroom()
  const config = new RemoteConfigService(newsroom, defaults)
  await config.initialise()
  const seen: boolean[] = []
  const stop = autorun(() => seen.push(config.isHomeExpressVideoEnabled))

  newsroom.values = { home_express_video_enabled: 'true' }
  expect(await config.forceRefresh()).toBe(true)
  expect(seen).toEqual([false, true])
  expect(newsroom.settings.map(({ minimumFetchInterval }) => minimumFetchInterval)).toEqual([
    3_600_000, 0, 3_600_000,
  ])

  newsroom.isReachable = false
  expect(await config.forceRefresh()).toBe(false)
  expect(config.isHomeExpressVideoEnabled).toBe(true)
  expect(newsroom.settings.at(-1)?.minimumFetchInterval).toBe(3_600_000)
  stop()
})

test('lifetimes in milliseconds', async () => {
  const lifetimes = new CacheLifetimes(
    await reading({
      cache_ttl_section_news_minutes: '0',
      cache_ttl_boards_minutes: 'five',
      cache_ttl_article_summary_hours: '2',
      cache_ttl_audio_availability_error_minutes: '0',
      cache_live_title_keywords: '',
    }),
  )
  expect(lifetimes.of('cache_ttl_section_news_minutes')).toBe(0)
  expect(lifetimes.of('cache_ttl_boards_minutes')).toBe(5 * 60_000)
  expect(lifetimes.of('cache_ttl_article_summary_hours')).toBe(2 * 3_600_000)
  expect(lifetimes.article(true)).toBe(60_000)
  expect(lifetimes.article(false)).toBe(30 * 60_000)
  expect(lifetimes.audioAvailability(true)).toBe(7 * 24 * 3_600_000)
  expect(lifetimes.audioAvailability(false)).toBe(30 * 60_000)
  const lines: string[] = []
  setLogWriter((line) => lines.push(line.replace('[KV-CACHE] ', '')))
  logCacheConfigStatistics(lifetimes)
  setLogWriter(undefined)
  expect(lines).toContain('📦 Cache enabled: true')
  expect(lines).toContain('📦 Sections TTL: 60 minutes')
  expect(lines).toContain('📦 Summary TTL: 2 hours')
  expect(lines).toContain('🔴 Live title keywords: []')
  expect(lines).toContain('🔴 Live content types: [Tendencia, Breaking, Live, MAM]')
})
