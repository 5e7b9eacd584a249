import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { ApiException } from '@/core/network/failures/ApiException'
import { seconds } from '@/core/time/durations'
import { builtInRoster } from '../data/builtInRoster'
import type { ElectionResults } from '../model/ElectionResults'
import { FollowedResults, refreshPause } from './FollowedResults'
import { newerResults } from './newerResults'

const [ana, bruno] = builtInRoster().candidates.slice(0, 2)

/** A bulletin by its number, the share of its tables and the votes of two candidates. */
function bulletin(bulletinNumber: number, tables: number, first: number, second?: number): ElectionResults {
  const candidates = [
    { ...ana!, votes: first },
    ...(second === undefined ? [] : [{ ...bruno!, votes: second }]),
  ]
  return {
    bulletinNumber,
    tablesReportedPercent: tables,
    totalVotes: first + (second ?? 0),
    lastUpdate: '',
    candidates,
    departments: [],
  }
}

test.each([
  ['a newer bulletin', bulletin(6, 50, 10, 12), true],
  ['a mended bulletin of the same number', bulletin(5, 40, 11, 9), true],
  ['an older one, also with other figures', bulletin(4, 60, 99, 99), false],
  ['one without its number', bulletin(0, 60, 99, 99), false],
  ['one in which a candidate is missing', bulletin(6, 50, 20), false],
  ['one in which a candidate has lost all votes', bulletin(6, 50, 20, 0), false],
  ['the first of a new count', bulletin(6, 0, 0, 0), true],
])('%s: %#', (_, next, isShown) => {
  const shown = bulletin(5, 40, 10, 9)
  expect(newerResults(shown, next)).toEqual(isShown ? next : shown)
})

test('a department that has fallen silent keeps its last figures', () => {
  const told = (code: string, votes: number) => ({
    code,
    bulletinNumber: 5,
    lastUpdate: '',
    tablesReportedPercent: 10,
    votes,
    candidateVotes: [{ candidate: ana!, votes, percent: 50 }],
  })
  const shown = { ...bulletin(5, 40, 10, 9), departments: [told('05', 7), told('11', 3)] }
  const next = { ...bulletin(6, 50, 12, 9), departments: [told('05', 0), told('08', 1)] }
  expect(newerResults(shown, next).departments.map(({ code, votes }) => `${code}:${votes}`)).toEqual([
    '08:1',
    '05:7',
    '11:3',
  ])
})

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

function evening() {
  const listeners = new Set<(isInForeground: boolean) => void>()
  const lifecycle = {
    isInForeground: true,
    subscribe(listener: (isInForeground: boolean) => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }
  const connection = new Connection()
  const fetch = vi.fn(async () => bulletin(fetch.mock.calls.length, fetch.mock.calls.length, 10, 5))
  const results = new FollowedResults({ fetch, lifecycle, connection })
  const goTo = (isInForeground: boolean) => {
    lifecycle.isInForeground = isInForeground
    for (const listener of listeners) listener(isInForeground)
  }
  const asked = () => fetch.mock.calls.length
  return { results, fetch, connection, goTo, asked }
}

test('however many look, the newsroom is asked once in 45 seconds, and not at all when nobody does', async () => {
  const { results, asked } = evening()
  const ends = [results.follow(), results.follow()]
  await vi.advanceTimersByTimeAsync(0)
  expect(asked()).toBe(1)
  await vi.advanceTimersByTimeAsync(2 * refreshPause)
  expect(asked()).toBe(3)
  expect(results.results?.bulletinNumber).toBe(3)
  for (const end of ends) end()
  await vi.advanceTimersByTimeAsync(10 * refreshPause)
  expect(asked()).toBe(3)
  // Who comes back soon sees what is there, and the next look comes when it is due.
  results.follow()
  await vi.advanceTimersByTimeAsync(0)
  expect(asked()).toBe(4)
  results.follow()()
  await vi.advanceTimersByTimeAsync(refreshPause - 1)
  expect(asked()).toBe(4)
})

test('asleep it asks nothing; back in front it asks at once, also when a request was lost on the way', async () => {
  const { results, fetch, goTo, asked } = evening()
  results.follow()
  await vi.advanceTimersByTimeAsync(0)
  fetch.mockImplementationOnce(
    () => new Promise((_, reject) => setTimeout(() => reject(new Error('late')), 20 * seconds)),
  )
  await vi.advanceTimersByTimeAsync(refreshPause)
  expect(asked()).toBe(2)
  goTo(false)
  await vi.advanceTimersByTimeAsync(3600 * seconds)
  expect(asked()).toBe(2)
  goTo(true)
  await vi.advanceTimersByTimeAsync(0)
  expect(asked()).toBe(3)
  expect(results.failure).toBeUndefined()
  await vi.advanceTimersByTimeAsync(refreshPause)
  expect(asked()).toBe(4)
})

test('without a network the last bulletin stays, and the next one comes as soon as the network does', async () => {
  const { results, fetch, connection, asked } = evening()
  results.follow()
  await vi.advanceTimersByTimeAsync(0)
  fetch.mockRejectedValueOnce(new ApiException('…', { kind: 'connection' }))
  await vi.advanceTimersByTimeAsync(refreshPause)
  expect(results).toMatchObject({ results: { bulletinNumber: 1 }, failure: { kind: 'connection' } })
  connection.noteCheck(false)
  connection.noteCheck(true)
  await vi.advanceTimersByTimeAsync(0)
  expect(asked()).toBe(3)
  expect(results).toMatchObject({ results: { bulletinNumber: 3 }, failure: undefined })
})
