import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { ApiDebouncers } from './ApiDebouncer'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

it('runs the last of three quick actions; the others end without a result', async () => {
  const debouncer = new ApiDebouncers().forKey('section', 300)
  const actions = [1, 2, 3].map((number) => vi.fn(async () => number))
  const results = Promise.all(actions.map((action) => debouncer.run(action)))
  await vi.advanceTimersByTimeAsync(300)
  expect(await results).toEqual([undefined, undefined, 3])
  expect(actions.map((action) => action.mock.calls.length)).toEqual([0, 0, 1])
})

it('hands the failure of an action to its caller', async () => {
  const failing = new ApiDebouncers().forKey('a', 300).run(() => Promise.reject(new Error('x')))
  const outcome = expect(failing).rejects.toThrow('x')
  await vi.advanceTimersByTimeAsync(300)
  await outcome
})

it('has one debouncer a key, with its first delay', () => {
  const debouncers = new ApiDebouncers()
  expect(debouncers.forKey('a', 300)).toBe(debouncers.forKey('a', 500))
  expect(debouncers.forKey('b', 300)).not.toBe(debouncers.forKey('a', 300))
})
