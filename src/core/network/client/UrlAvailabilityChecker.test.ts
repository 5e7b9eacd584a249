import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { Connection } from '../connection/Connection'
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
  return { probe, finish, checker: new UrlAvailabilityChecker(probe, lifetimes, new Connection()) }
}

describe('UrlAvailabilityChecker', () => {
  it('asks about two addresses at once, and about each only once', async () => {
    const { probe, finish, checker } = checkerOf()
    const answers = Promise.all(['a', 'b', ' a ', 'c', 'd'].map((url) => checker.check(url)))
    await vi.advanceTimersByTimeAsync(0)
    expect(probe.mock.calls).toEqual([['a'], ['b']])
    finish[0]?.()
    await vi.advanceTimersByTimeAsync(0)
    expect(probe.mock.calls).toEqual([['a'], ['b'], ['c']])
    finish[1]?.()
    finish[2]?.()
    await vi.advanceTimersByTimeAsync(0)
    finish[3]?.()
    expect(await answers).toEqual(Array(5).fill('available'))
  })

  it.each([
    { kind: 'available' as const, lifetime: 7 * day },
    { kind: 'unavailable' as const, lifetime: 30 * minute },
    { kind: 'error' as const, lifetime: 30 * minute },
  ])('remembers "$kind" for $lifetime ms', async ({ kind, lifetime }) => {
    const probe = vi.fn(async () => kind)
    const checker = new UrlAvailabilityChecker(probe, lifetimes, new Connection())
    await checker.check('a')
    vi.advanceTimersByTime(lifetime)
    await checker.check('a')
    expect(probe).toHaveBeenCalledTimes(1)
    await checker.check('a', { forceRefresh: true })
    vi.advanceTimersByTime(lifetime + 1)
    await checker.check('a')
    expect(probe).toHaveBeenCalledTimes(3)
  })

  it('asks again once the connection is back: first one, and all others when somebody answers', async () => {
    const connection = new Connection()
    let isBack = false
    const probe = vi.fn(async (url: string): Promise<AudioAvailability> => {
      if (!isBack) throw new Error('silence')
      return url === 'b' ? 'unavailable' : 'available'
    })
    const checker = new UrlAvailabilityChecker(probe, lifetimes, connection)
    const told: [string, boolean][] = []
    const follow = (url: string) => checker.whenKnown(url, (isThere) => told.push([url, isThere]))
    for (const url of ['a', 'b', 'c']) follow(url)
    const callOff = follow('left')
    await vi.advanceTimersByTimeAsync(0)
    callOff()
    expect(probe).toHaveBeenCalledTimes(4)

    connection.noteCheck(true)
    await vi.advanceTimersByTimeAsync(0)
    expect(probe).toHaveBeenCalledTimes(5)
    connection.noteCheck(false)
    isBack = true
    connection.noteCheck(true)
    await vi.advanceTimersByTimeAsync(0)
    expect(told.sort()).toEqual([
      ['a', true],
      ['b', false],
      ['c', true],
    ])
    expect(probe).toHaveBeenCalledTimes(8)
    connection.noteCheck(true)
    expect(connection.isInDoubt).toBe(false)
  })

  it('answers no for a blank address, and asks nobody', async () => {
    const probe = vi.fn()
    const checker = new UrlAvailabilityChecker(probe, lifetimes, new Connection())
    expect(await checker.check(' ')).toBe('unavailable')
    expect(probe).not.toHaveBeenCalled()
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

it.each([502, 503, 504])(
  'a gate that answers %i in place of the audio server says nothing of it',
  async (status) => {
    const request = async () => new Response(null, { status })
    await expect(audioProbe(request as typeof fetch)('a')).rejects.toMatchObject({ statusCode: status })
  },
)
