import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { ApiDebouncer } from './ApiDebouncer'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

it('runs the last of three quick actions of each key; the others end without a result', async () => {
  const debouncer = new ApiDebouncer(300)
  const actions = [1, 2, 3].map((number) => vi.fn(async () => number))
  const results = Promise.all(actions.map((action) => debouncer.run('section', action)))
  const other = debouncer.run('other', async () => 4)
  await vi.advanceTimersByTimeAsync(300)
  expect(await results).toEqual([undefined, undefined, 3])
  expect(await other).toBe(4)
  expect(actions.map((action) => action.mock.calls.length)).toEqual([0, 0, 1])
})

it('hands the failure of an action to its caller', async () => {
  const failing = new ApiDebouncer(300).run('a', () => Promise.reject(new Error('x')))
  const outcome = expect(failing).rejects.toThrow('x')
  await vi.advanceTimersByTimeAsync(300)
  await outcome
})
