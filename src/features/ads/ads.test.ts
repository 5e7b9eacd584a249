import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { AdFailure, BannerListener } from '@/platform/ads/AdsSdk'
import { AdsDesk } from './AdsDesk'
import { shouldHideArticleAds, shouldHideSectionAds } from './adRules'
import { BannerAdSlot } from './BannerAdSlot'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

function desk(
  settings: {
    guard?: boolean
    percent?: number
    delay?: number
    brokenSdk?: boolean
    isSilent?: boolean
  } = {},
) {
  const events: [string, string | undefined, Record<string, unknown>][] = []
  const traces: string[] = []
  const alive = new Set<string>()
  let listener: BannerListener | undefined
  const made = new AdsDesk({
    sdk: {
      initialise: async () => {
        if (settings.brokenSdk) throw new TypeError('no service')
      },
      createBanner(unit, heard) {
        alive.add(unit)
        listener = heard
        return {
          load: () => settings.isSilent || heard.onLoaded(),
          dispose: () => void alive.delete(unit),
          view: unit,
        }
      },
    },
    config: {
      getFlag: () => settings.guard ?? false,
      getClampedInt: (key) => (key.includes('percent') ? (settings.percent ?? 10) : (settings.delay ?? 8000)),
    },
    performance: {
      startTrace: async () => void traces.push('start'),
      stopTrace: async (_, attributes) => void traces.push(String(attributes?.operation_result)),
      startupTraceAttributes: (operation_result) => ({ operation_result }),
    },
    reporter: {
      logDiagnosticEvent: (event, { descriptor, fields = {} } = {}) =>
        void events.push([event, descriptor?.fields.failureReason, fields]),
    },
  })
  return {
    desk: made,
    events,
    traces,
    alive,
    fail: (failure: AdFailure) => listener!.onFailedToLoad(failure),
    load: () => listener!.onLoaded(),
  }
}

async function slotIn(place: ReturnType<typeof desk>, deferLoad = false) {
  const slot = new BannerAdSlot(place.desk, 'unit', deferLoad)
  slot.attemptLoad()
  await vi.advanceTimersByTimeAsync(0)
  return slot
}

test('without the guard a slot loads unseen and keeps its banner', async () => {
  const place = desk()
  const slot = await slotIn(place)
  slot.visibilityChanged(0)
  await vi.advanceTimersByTimeAsync(60_000)
  expect(slot.isLoaded).toBe(true)
})

test('a deferred slot lets the page come first', async () => {
  const slot = await slotIn(desk(), true)
  await vi.advanceTimersByTimeAsync(349)
  expect(slot.isLoaded).toBe(false)
  await vi.advanceTimersByTimeAsync(1)
  expect(slot.isLoaded).toBe(true)
})

test('the guard loads what is seen and frees what is not', async () => {
  const place = desk({ guard: true })
  const slot = await slotIn(place)
  slot.visibilityChanged(0.05)
  await vi.advanceTimersByTimeAsync(0)
  expect(slot.isLoaded).toBe(false)
  slot.visibilityChanged(0.1)
  await vi.advanceTimersByTimeAsync(0)
  expect(slot.isLoaded).toBe(true)

  slot.visibilityChanged(0)
  await vi.advanceTimersByTimeAsync(7_999)
  expect(place.alive.size).toBe(1)
  await vi.advanceTimersByTimeAsync(1)
  expect([slot.isLoaded, place.alive.size]).toEqual([false, 0])

  slot.visibilityChanged(1)
  await vi.advanceTimersByTimeAsync(0)
  expect(slot.isLoaded).toBe(true)
})

test.each([
  ['paused', false, false],
  ['hidden', false, true],
  ['inactive', false, true],
  ['inactive', true, false],
] as const)(
  'when the app is %s and the guard is on: %s, the banner stays: %s',
  async (presence, guard, stays) => {
    const slot = await slotIn(desk({ guard }))
    slot.visibilityChanged(1)
    await vi.advanceTimersByTimeAsync(0)
    slot.presenceChanged(presence)
    // A phone that plays a recording meanwhile goes on telling what would be in sight.
    slot.visibilityChanged(1)
    await vi.advanceTimersByTimeAsync(1000)
    expect(slot.isLoaded).toBe(stays)
    slot.presenceChanged('resumed')
    await vi.advanceTimersByTimeAsync(0)
    expect(slot.isLoaded).toBe(true)
  },
)

test.each([
  ['frees the banner', false, 1],
  ['puts off one that was about to come', true, 351],
])('short memory %s for half a minute', async (_, isDeferred, rest) => {
  const slot = await slotIn(desk(), isDeferred)
  slot.releaseForPressure()
  await vi.advanceTimersByTimeAsync(29_999)
  expect(slot.isLoaded).toBe(false)
  await vi.advanceTimersByTimeAsync(rest)
  expect(slot.isLoaded).toBe(true)
})

test('a slot that was taken down stays empty', async () => {
  const place = desk()
  const slot = await slotIn(place, true)
  slot.unmount()
  await vi.advanceTimersByTimeAsync(1000)
  expect(place.alive.size).toBe(0)
})

test('failures are reported without naming the unit', async () => {
  const place = desk({ isSilent: true })
  const slot = await slotIn(place)
  place.fail({ code: 3, domain: 'ads', message: 'No fill' })
  expect([slot.isLoaded, slot.isWaiting]).toEqual([false, false])
  expect(place.events).toEqual([
    [
      'ads_banner_load_failed',
      'ad_no_fill',
      expect.objectContaining({ ad_unit_hash: expect.stringMatching(/^[0-9a-f]{16}$/), ad_error_code: 3 }),
    ],
  ])
})

test('a service that fails is asked again only when the reader comes back to the slot', async () => {
  const place = desk({ guard: true, isSilent: true })
  const slot = await slotIn(place)
  const see = async (fraction: number) => {
    slot.visibilityChanged(fraction)
    await vi.advanceTimersByTimeAsync(0)
  }
  await see(0.5)
  place.fail({ code: 2, domain: 'ads', message: 'No network' })
  for (const fraction of [0.6, 0.8, 1]) await see(fraction)
  expect([slot.isLoaded, slot.isWaiting]).toEqual([false, false])
  await see(0)
  await see(0.5)
  place.load()
  expect([slot.isLoaded, slot.isWaiting]).toEqual([true, true])
})

test('a banner stays when the next one in its place fails', async () => {
  const place = desk()
  const slot = await slotIn(place)
  place.fail({ code: 3, domain: 'ads', message: 'No fill' })
  expect([slot.isLoaded, slot.isWaiting, place.alive.size]).toEqual([true, true, 1])
  expect(place.events).toHaveLength(1)
})

test('a service that says nothing is given up, and what it says later is not shown', async () => {
  const place = desk({ isSilent: true })
  const slot = await slotIn(place)
  await vi.advanceTimersByTimeAsync(9_999)
  expect([slot.isWaiting, slot.banner?.view]).toEqual([true, 'unit'])
  await vi.advanceTimersByTimeAsync(1)
  expect([slot.isWaiting, slot.banner, place.alive.size]).toEqual([false, undefined, 0])
  place.load()
  expect(slot.isLoaded).toBe(false)
})

test('a service that does not start is traced once and reported by each slot', async () => {
  const place = desk({ brokenSdk: true })
  await slotIn(place)
  await slotIn(place)
  expect(place.traces).toEqual(['start', 'failure'])
  expect(place.events.map(([event]) => event)).toEqual(['ads_mobile_init_failed', 'ads_mobile_init_failed'])
})

const article = { type: 'article', contentType: '', section: 'politica', category: '', subcategory: '' }

test.each([
  [{ category: 'Opinión' }, true],
  [{ type: 'EDITORIAL ' }, true],
  [{ section: 'opiniones' }, false],
  [{}, false],
])('an article with %j is without advertising: %s', (classified, hides) => {
  expect(shouldHideArticleAds({ ...article, ...classified })).toBe(hides)
})

test.each([
  ['apuestas-deportivas/casas-de-apuestas', true],
  ['/apuestas-deportivas', false],
  ['deportes', false],
])('the section %s is without advertising: %s', (path, hides) => {
  expect(shouldHideSectionAds(path)).toBe(hides)
})
