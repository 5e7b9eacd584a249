import { autorun } from 'mobx'
import { expect, test } from 'vitest'
import type { FetchSettings, RemoteConfigClient } from '@/platform/remoteConfig/RemoteConfigClient'
import { Connection } from '../network/connection/Connection'
import { CacheLifetimes } from './CacheLifetimes'
import { cacheConfigStatistics } from './cacheStatistics'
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
  readonly settings: FetchSettings[] = []

  constructor(public values: Record<string, string> = {}) {}

  async applySettings(settings: FetchSettings) {
    this.settings.push(settings)
  }

  async fetchAndActivate() {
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
  expect(config.electionFaqItems).toEqual([])
  expect(config.windowPreloadSettings).toEqual({
    warmSlotsBefore: 1,
    warmSlotsAfter: 1,
    warmMountDelay: 300,
    autoplayWithSound: true,
  })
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
  expect(config.getStringList('live_video_map_url', ['x'])).toEqual(['x'])
})

const question = { question: '¿Cuándo?', answerHtml: '<p>Hoy</p>' }

test.each([
  [JSON.stringify([{ ...question, question: ' ¿Cuándo? ' }, { question: 'Sin respuesta' }, 7]), 1],
  [JSON.stringify(JSON.stringify([question, question])), 2],
  ['[{"question":""}]', 0],
  ['[{', 0],
])('the questions %s are %d', async (text, count) => {
  const { electionFaqItems } = await reading({ elecciones_2026_faq_items: text })
  expect(electionFaqItems).toHaveLength(count)
  if (count > 0) expect(electionFaqItems[0]).toEqual(question)
})

test.each([
  [[{ title: 'Mío', selections: [{ title: 'A', key: 'a' }] }], true],
  [[{ title: 'Mío', options: [{ label: 'A', alias: 'a' }] }], true],
  [[{ title: 'Mío', selections: [] }], false],
  [[{ title: 'Mío', selections: [{ title: 'A' }] }], false],
  [[{ selections: [{ title: 'A', key: 'a' }] }], false],
  [{}, false],
])('the topic groups %j are used: %s', async (groups, isUsed) => {
  const text = JSON.stringify(groups)
  const { topicGroups } = await reading({ notification_center_pre_sections_groups: text })
  expect(topicGroups[0]?.title).toBe(isUsed ? 'Mío' : 'Últimas noticias')
})

test('preload settings keep within their bounds', async () => {
  const text = '{"warm_slots_before":"9","warm_mount_delay_ms":5000,"autoplay_with_sound":"0"}'
  const expected = { warmSlotsBefore: 3, warmSlotsAfter: 1, warmMountDelay: 1200, autoplayWithSound: false }
  for (const published of [text, JSON.stringify(text)]) {
    const config = await reading({ vertical_youtube_window_preload_config: published })
    expect(config.windowPreloadSettings).toEqual(expected)
  }
})

test('settings that could not be had at the start come as soon as they can be had', async () => {
  const newsroom = new Newsroom({ home_express_video_enabled: 'true' })
  const connection = new Connection()
  newsroom.isReachable = false
  const config = new RemoteConfigService(newsroom, defaults, connection)
  await config.initialise()
  expect(config.isHomeExpressVideoEnabled).toBe(false)
  newsroom.isReachable = true
  connection.noteCheck(true)
  await expect.poll(() => config.isHomeExpressVideoEnabled).toBe(true)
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
    }),
  )
  expect(lifetimes.sectionNews).toBe(0)
  expect(lifetimes.boards).toBe(5 * 60_000)
  expect(lifetimes.articleSummary).toBe(2 * 3_600_000)
  expect(lifetimes.article(true)).toBe(60_000)
  expect(lifetimes.article(false)).toBe(30 * 60_000)
  expect(lifetimes.audioAvailability(true)).toBe(7 * 24 * 3_600_000)
  expect(lifetimes.audioAvailability(false)).toBe(30 * 60_000)
  expect(cacheConfigStatistics(lifetimes)).toMatchObject({
    cache_enabled: true,
    sections_ttl_minutes: 60,
    summary_ttl_hours: 2,
    live_content_types: ['Tendencia', 'Breaking', 'Live', 'MAM'],
  })
})
