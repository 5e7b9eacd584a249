import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { openPosition } from './openPosition'

beforeEach(() => {
  vi.useFakeTimers()
  // The browser asks, and its reader does something else.
  vi.stubGlobal('navigator', {
    geolocation: { getCurrentPosition() {} },
    permissions: { query: async () => ({ state: 'prompt' }) },
  })
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

test('a web view that tells of no permission is asked once', async () => {
  const getCurrentPosition = vi.fn((found) => found({ coords: {} }))
  vi.stubGlobal('navigator', { geolocation: { getCurrentPosition } })
  const position = openPosition()!
  expect([await position.permission(), await position.ask(), await position.permission()]).toEqual([
    'askable',
    'granted',
    'granted',
  ])
})

test('nobody waits for ever for a reader who leaves the question of the browser unanswered', async () => {
  const position = openPosition()!
  const answers = Promise.allSettled([position.ask(), position.current(8000), position.lastKnown()])
  await vi.advanceTimersByTimeAsync(20_000)
  expect(await answers).toMatchObject([
    { value: 'askable' },
    { reason: new Error('No position in time') },
    { value: undefined },
  ])
})
