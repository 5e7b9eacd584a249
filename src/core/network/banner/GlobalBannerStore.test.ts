import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { Connection } from '../connection/Connection'
import { misNoticiasBanner } from './bannerMessages'
import { GlobalBannerStore } from './GlobalBannerStore'

const grace = 12_000

/** A phone whose network, checks and foreground the test decides. */
function phone() {
  const state = { reachable: true, hangs: false, checks: 0, atOnce: 0, mostAtOnce: 0 }
  let tellLifecycle = (_: boolean) => {}
  let tellNetwork = (_: boolean) => {}
  const checker = {
    async hasInternet(signal?: AbortSignal) {
      state.checks++
      state.atOnce++
      state.mostAtOnce = Math.max(state.mostAtOnce, state.atOnce)
      if (state.hangs) {
        await new Promise((resolve) => {
          setTimeout(resolve, 9_000)
          signal?.addEventListener('abort', resolve)
        })
      }
      state.atOnce--
      return state.reachable
    },
  }
  const connectivity = {
    mayAskForeignHosts: true,
    hasNetwork: async () => true,
    subscribe: (listener: (hasNetwork: boolean) => void) => {
      tellNetwork = listener
      return () => {}
    },
  }
  const lifecycle = {
    isInForeground: true,
    subscribe: (listener: (isInForeground: boolean) => void) => {
      tellLifecycle = listener
      return () => {}
    },
  }
  const connection = new Connection()
  const banners = new GlobalBannerStore(checker, connectivity, lifecycle, connection)
  const stop = banners.start()
  return {
    state,
    connectivity,
    banners,
    stop,
    /** From now on nobody answers, as the next request finds out. */
    lose: (how: Partial<typeof state> = {}) => {
      Object.assign(state, { reachable: false, ...how })
      connection.noteSilence()
    },
    foreground: (isInForeground: boolean) => tellLifecycle(isInForeground),
    network: (hasNetwork: boolean) => tellNetwork(hasNetwork),
    pass: (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds),
  }
}

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

describe('the connection banner', () => {
  it('comes with the third failed check and goes by itself after the return', async () => {
    const { state, banners, pass, lose } = phone()
    await pass(grace)
    lose()
    await pass(6_000)
    expect(banners.banner).toBeUndefined()
    await pass(3_000)
    expect(banners.banner?.title).toBe('No hay conexión a internet')
    expect(banners.online).toBe(false)

    state.reachable = true
    await pass(3_000)
    expect(banners.banner?.title).toBe('Recuperaste tu conexión a internet')
    await pass(9_999)
    expect(banners.banner).toBeDefined()
    await pass(1)
    expect(banners.banner).toBeUndefined()
  })

  it('does not come for two failures followed by a success', async () => {
    const { state, banners, pass, lose } = phone()
    await pass(grace)
    lose()
    await pass(6_000)
    state.reachable = true
    await pass(3_000)
    lose()
    await pass(6_000)
    expect(banners.banner).toBeUndefined()
  })

  it.each([
    { moment: 'the start', quiet: grace, resume: false },
    { moment: 'a return to the app', quiet: 10_000, resume: true },
  ])('does not come in the first seconds after $moment', async ({ quiet, resume }) => {
    const { banners, pass, foreground, lose } = phone()
    if (resume) {
      await pass(60_000)
      foreground(false)
      foreground(true)
    }
    lose()
    await pass(quiet - 1)
    banners.showOffline()
    expect(banners.banner).toBeUndefined()
    await pass(9_001)
    expect(banners.banner?.kind).toBe('offline')
  })

  it.each([
    ['is told at once when the next check fails too', false, 'offline'],
    ['is an error of ours when the network is there', true, 'error'],
  ])('a request that found nobody %s', async (_, reachable, kind) => {
    const { state, banners, pass } = phone()
    await pass(grace)
    state.reachable = reachable
    banners.showOffline()
    await pass(0)
    expect(banners.banner?.kind).toBe(kind)
  })

  it('says nothing of a request that has succeeded meanwhile', async () => {
    const { banners, pass } = phone()
    await pass(grace)
    banners.showOffline()
    banners.hideError()
    await pass(0)
    expect(banners.banner).toBeUndefined()
  })

  it('says nothing to who comes back of a request that had found nobody before they left', async () => {
    const { state, banners, pass, foreground } = phone()
    await pass(grace)
    state.hangs = true
    banners.showOffline()
    await pass(100)
    foreground(false)
    state.hangs = false
    foreground(true)
    await pass(0)
    expect(banners.banner).toBeUndefined()
  })

  it('says no more than is known where only our own servers can be asked', async () => {
    const { state, connectivity, banners, pass, network, lose } = phone()
    connectivity.mayAskForeignHosts = false
    await pass(grace)
    lose()
    await pass(9_000)
    expect(banners.banner?.title).toBe('No hay conexión con Kovarelo')
    network(false)
    expect(banners.banner?.title).toBe('No hay conexión a internet')
    state.reachable = true
    network(true)
    await pass(0)
    expect(banners.banner?.title).toBe('Recuperaste tu conexión a internet')
  })

  it('also comes when servers hang instead of refusing', async () => {
    const { state, banners, pass, lose } = phone()
    await pass(grace)
    lose({ hangs: true })
    await pass(36_000)
    expect(banners.banner?.kind).toBe('offline')
    expect(state.mostAtOnce).toBe(1)
  })

  it('goes when the device, between two networks, speaks of none after a check has found one', async () => {
    const { connectivity, banners, pass, network } = phone()
    await pass(grace)
    banners.showOffline()
    connectivity.hasNetwork = async () => false
    network(false)
    await pass(100)
    banners.showOffline()
    expect(banners.banner?.kind).toBe('offline')
    connectivity.hasNetwork = async () => true
    network(true)
    await pass(0)
    expect(banners.banner).toBeUndefined()
  })

  it('comes sooner when the device itself reports that it has no network', async () => {
    const { banners, pass, network } = phone()
    await pass(grace)
    for (const _ of [1, 2, 3]) network(false)
    expect(banners.banner?.kind).toBe('offline')
  })
})

it('asks nobody as long as answers come', async () => {
  const { state, pass, foreground } = phone()
  await pass(60_000)
  foreground(false)
  foreground(true)
  await pass(60_000)
  expect(state.checks).toBe(0)
})

it('asks nothing in the background, and forgets a lost connection on return', async () => {
  const { state, banners, pass, foreground, lose } = phone()
  await pass(grace)
  lose()
  await pass(9_000)
  foreground(false)
  const { checks } = state
  await pass(60_000)
  expect(state.checks).toBe(checks)

  state.reachable = true
  foreground(true)
  expect(banners.banner).toBeUndefined()
  await pass(0)
  expect(state.checks).toBeGreaterThan(checks)
})

it('tells nobody in a new window that what was lost in the one before is back', async () => {
  const { state, banners, pass, stop, lose } = phone()
  await pass(grace)
  lose()
  await pass(9_000)
  stop()
  state.reachable = true
  banners.start()
  await pass(5_000)
  expect(banners.banner).toBeUndefined()
})

it('drops the answer of a check that the background interrupted', async () => {
  const { banners, pass, foreground, lose } = phone()
  await pass(grace)
  lose({ hangs: true })
  for (const _ of [1, 2, 3, 4]) {
    await pass(3_000)
    foreground(false)
    foreground(true)
  }
  expect(banners.online).toBe(true)
})

describe('other banners', () => {
  it('explains an error by the lost connection when there is none', async () => {
    const { banners, pass, lose } = phone()
    await pass(grace)
    banners.showError()
    expect(banners.banner?.title).toBe('Ups... algo no salió bien.')
    lose()
    await pass(9_000)
    banners.showError()
    expect(banners.banner?.kind).toBe('offline')
  })

  it('gives each new banner its full time', async () => {
    const { banners, pass } = phone()
    banners.showBanner(misNoticiasBanner())
    await pass(6_000)
    banners.showBanner(misNoticiasBanner('Guardado'))
    await pass(6_000)
    expect(banners.banner?.title).toBe('Guardado')
    banners.hideBanner()
    expect(banners.banner).toBeUndefined()
  })

  it('stops everything with its owner', async () => {
    const { state, banners, pass, stop } = phone()
    banners.showError()
    stop()
    const { checks } = state
    await pass(60_000)
    expect(state.checks).toBe(checks)
    expect(vi.getTimerCount()).toBe(0)
  })
})
