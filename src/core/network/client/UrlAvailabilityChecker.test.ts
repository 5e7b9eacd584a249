import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { type AudioAvailability, audioProbe, UrlAvailabilityChecker } from './UrlAvailabilityChecker'

const minute = 60_000
const day = 24 * 60 * minute
const lifetimes = { audioAvailability: (isAvailable: boolean) => (isAvailable ? 7 * day : 30 * minute) }

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

function checkerOf(kind: AudioAvailability = 'available') {
  const finish: (() => void)[] = []
  const probe = vi.fn(async () => {
    await new Promise<void>((resolve) => finish.push(resolve))
    return kind
  })
  return { probe, finish, checker: new UrlAvailabilityChecker(probe, lifetimes) }
}

describe('UrlAvailabilityChecker', () => {
  it('asks about two addresses at once, and about each only once', async () => {
    const { probe, finish, checker } = checkerOf()
    const answers = Promise.all(['a', 'b', ' a ', 'c', 'd'].map((url) => checker.isAvailable(url)))
    await vi.advanceTimersByTimeAsync(0)
    expect(probe.mock.calls).toEqual([['a'], ['b']])
    finish[0]?.()
    await vi.advanceTimersByTimeAsync(0)
    expect(probe.mock.calls).toEqual([['a'], ['b'], ['c']])
    finish[1]?.()
    finish[2]?.()
    await vi.advanceTimersByTimeAsync(0)
    finish[3]?.()
    expect(await answers).toEqual([true, true, true, true, true])
  })

  it.each([
    { kind: 'available' as const, lifetime: 7 * day },
    { kind: 'unavailable' as const, lifetime: 30 * minute },
    { kind: 'error' as const, lifetime: 30 * minute },
  ])('remembers "$kind" for $lifetime ms', async ({ kind, lifetime }) => {
    const probe = vi.fn(async () => kind)
    const checker = new UrlAvailabilityChecker(probe, lifetimes)
    await checker.check('a')
    vi.advanceTimersByTime(lifetime)
    await checker.check('a')
    expect(probe).toHaveBeenCalledTimes(1)
    await checker.check('a', { forceRefresh: true })
    vi.advanceTimersByTime(lifetime + 1)
    await checker.check('a')
    expect(probe).toHaveBeenCalledTimes(3)
  })

  it('asks again for what a lost network has kept from answering', async () => {
    const probe = vi
      .fn(async (): Promise<AudioAvailability> => 'available')
      .mockRejectedValueOnce(new Error())
    const checker = new UrlAvailabilityChecker(probe, lifetimes)
    expect([await checker.isAvailable('a'), await checker.isAvailable('a')]).toEqual([false, true])
  })

  it('goes on after a check that failed, and answers no for a blank address', async () => {
    const probe = vi.fn().mockRejectedValue(new Error('x'))
    const checker = new UrlAvailabilityChecker(probe, lifetimes)
    const answers = ['a', 'b', 'c', 'd', ' '].map((url) => checker.isAvailable(url))
    expect(await Promise.all(answers)).toEqual([false, false, false, false, false])
    expect(probe).toHaveBeenCalledTimes(4)
  })
})

it.each([
  { answers: [200], kind: 'available' },
  { answers: [404], kind: 'unavailable' },
  { answers: [410], kind: 'unavailable' },
  { answers: [500], kind: 'error' },
  { answers: [405, 206], kind: 'available' },
  { answers: [501, 404], kind: 'unavailable' },
])('an audio server that answers $answers has it: $kind', async ({ answers, kind }) => {
  const request = vi.fn(async () => {
    return new Response(null, { status: answers.shift() })
  })
  expect(await audioProbe(request as unknown as typeof fetch)('a')).toBe(kind)
})
