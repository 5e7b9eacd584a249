import { afterEach, beforeEach, expect, test, vi } from 'vitest'

beforeEach(() => {
  vi.resetModules()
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

const open = async () => (await import('./openPosition')).openPosition()!

test.each([
  { browser: 'a web view that tells of no permission', permissions: undefined },
  { browser: 'Safari, which tells of none', permissions: { query: async () => ({ state: 'prompt' }) } },
])('$browser is asked once, until its reader says no', async ({ permissions }) => {
  let isAllowed = true
  const getCurrentPosition = (found: (answer: object) => void, refused: (why: object) => void) =>
    isAllowed ? found({ coords: {} }) : refused({ code: 1 })
  vi.stubGlobal('navigator', { geolocation: { getCurrentPosition }, permissions })
  const position = await open()
  expect([await position.permission(), await position.ask(), await position.permission()]).toEqual([
    'askable',
    'granted',
    'granted',
  ])
  isAllowed = false
  await position.current(8000).catch(() => {})
  expect(await position.permission()).not.toBe('granted')
})

test('nobody waits for ever for a reader who leaves the question of the browser unanswered', async () => {
  const position = await open()
  const answers = Promise.allSettled([position.ask(), position.current(8000), position.lastKnown()])
  await vi.advanceTimersByTimeAsync(20_000)
  expect(await answers).toMatchObject([
    { value: 'askable' },
    { reason: new Error('No position in time') },
    { value: undefined },
  ])
})
