import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { watchWishes } from './watchWishes'

const reader = { isActive: false }
beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('navigator', { userActivation: reader })
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

test('a frame that asks while nobody touches anything is never believed again', () => {
  reader.isActive = false
  const [honest, waiting] = [watchWishes(() => false), watchWishes(() => false)]
  expect(waiting()).toBe(false)
  reader.isActive = true
  expect([honest(), waiting()]).toEqual([true, false])
  // The window that has opened has used the touch up.
  reader.isActive = false
  expect(honest()).toBe(false)
  reader.isActive = true
  expect(honest()).toBe(true)
})

test('the touch that opens a page is none in its frames, but there may be another one right after it', () => {
  reader.isActive = true
  let hasFocus = false
  const wish = watchWishes(() => hasFocus)
  expect(wish()).toBe(false)
  hasFocus = true
  expect(wish()).toBe(true)
  hasFocus = false
  vi.advanceTimersByTime(6_000)
  expect(wish()).toBe(true)
})
