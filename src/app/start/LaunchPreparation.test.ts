import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { AppParts } from './AppParts'
import { LaunchPreparation } from './LaunchPreparation'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

function preparation(
  changes: { loadBoards?: () => Promise<unknown>; parts?: Partial<AppParts>; needsNews?: boolean } = {},
) {
  const done: string[] = []
  const note = (name: string) => async () => void done.push(name)
  const launch = new LaunchPreparation({
    parts: {
      outsideServices: { CleverTap: note('CleverTap'), OneSignal: note('OneSignal') },
      startDeepLinks: note('links'),
      openWaitingLink: note('waiting link'),
      ...changes.parts,
    },
    loadBoards: changes.loadBoards ?? note('boards'),
    loadEconomicsIndicators: note('indicators'),
    needsNews: () => changes.needsNews ?? true,
  })
  return { launch, done }
}

it('makes everything ready, once', async () => {
  const { launch, done } = preparation()
  await Promise.all([launch.run(), launch.run()])
  expect(done).toEqual(['CleverTap', 'OneSignal', 'boards', 'indicators', 'links', 'waiting link'])
})

it('waits ten seconds for what hangs, and no longer; a link waits for no news', async () => {
  const { launch, done } = preparation({ loadBoards: () => new Promise(() => {}) })
  let isReady = false
  void launch.run().then(() => {
    isReady = true
  })
  await vi.advanceTimersByTimeAsync(0)
  expect(done).toContain('waiting link')
  await vi.advanceTimersByTimeAsync(9_900)
  expect(isReady).toBe(false)
  await vi.advanceTimersByTimeAsync(200)
  expect(isReady).toBe(true)
})

it('keeps nobody waiting on a silent line who has something to see: the welcome, or the last edition', async () => {
  const silence = () => new Promise<void>(() => {})
  const { launch } = preparation({
    loadBoards: silence,
    parts: { outsideServices: { CleverTap: silence } },
    needsNews: false,
  })
  const isReady = vi.fn()
  void launch.run().then(isReady)
  await vi.advanceTimersByTimeAsync(1100)
  expect(isReady).toHaveBeenCalled()
})

it('goes on when any of it fails', async () => {
  const fail = () => Promise.reject(new Error('down'))
  const { launch, done } = preparation({
    loadBoards: fail,
    parts: { outsideServices: { Permutive: fail, AppsFlyer: () => fail() } },
  })
  await launch.run()
  expect(done).toEqual(['indicators', 'links', 'waiting link'])
})
