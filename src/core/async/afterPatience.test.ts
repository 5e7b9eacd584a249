import { afterEach, expect, test, vi } from 'vitest'
import { afterPatience } from './afterPatience'

afterEach(() => void vi.useRealTimers())

test('what never answers is given up, but not for the time that the phone slept', () => {
  vi.useFakeTimers()
  const giveUp = vi.fn()
  afterPatience(20_000, giveUp)
  const callOff = afterPatience(20_000, giveUp)
  vi.advanceTimersByTime(3_000)
  vi.setSystemTime(Date.now() + 60_000)
  vi.advanceTimersByTime(36_000)
  expect(giveUp).not.toHaveBeenCalled()
  callOff()
  vi.advanceTimersByTime(1_000)
  expect(giveUp).toHaveBeenCalledOnce()
})
