import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { ApiException } from '@/core/network/failures/ApiException'
import { minutes, seconds } from '@/core/time/durations'
import { builtInRoster } from '../data/builtInRoster'
import type { ElectionResults } from '../model/ElectionResults'
import { FollowedResults, refreshPause } from './FollowedResults'
import { type Standing, weigh } from './weigh'

const { candidates } = builtInRoster()

/** The votes of the candidates, in the country or in departments. */
type Votes = readonly number[]
interface Told {
  place?: string
  isWritten?: boolean
  departments?: Record<string, Votes>
}

/** A bulletin by its number and the share of its tables. */
function bulletin(number: number, tables: number, votes: Votes, told: Told = {}): ElectionResults {
  return {
    place: 'live',
    ...told,
    bulletinNumber: number,
    tablesReportedPercent: tables,
    totalVotes: votes.reduce((sum, each) => sum + each, 0),
    lastUpdate: '',
    candidates: votes.map((count, index) => ({ ...candidates[index]!, votes: count })),
    departments: Object.entries(told.departments ?? {}).map(([code, counts]) => ({
      code,
      bulletinNumber: number,
      lastUpdate: '',
      tablesReportedPercent: tables,
      votes: 0,
      candidateVotes: counts.map((count, index) => ({
        candidate: candidates[index]!,
        votes: count,
        percent: 0,
      })),
    })),
  }
}

const departments = { '05': [7, 1], '11': [3, 8] }
const start = bulletin(5, 40, [10, 9, 1], { departments })
const sound = { departments }
const silent = { departments: { '11': [4, 9] } }
const planB = { ...sound, place: 'planB' }
const looks = 45 * seconds

/** One after the other, 45 seconds apart: what readers see in the end is the start (0) or one of them, from 1. */
test.each<[string, ElectionResults[], number]>([
  ['a newer bulletin', [bulletin(6, 50, [10, 12, 1], sound)], 1],
  ['a mended bulletin of the same number', [bulletin(5, 40, [11, 8, 1], sound)], 1],
  ['an older one', [bulletin(4, 60, [99, 99, 9], sound)], 0],
  ['one without its number', [bulletin(0, 60, [99, 99, 9], sound)], 0],
  ['older ones that go on', [bulletin(2, 20, [5, 4, 1], sound), bulletin(3, 30, [6, 5, 1], sound)], 0],
  ['one in which a candidate is missing', [bulletin(6, 50, [20, 10], sound)], 0],
  ['one that has lost a department', [bulletin(6, 45, [9, 9, 1], silent)], 0],
  ['the same within one number', [bulletin(5, 39, [9, 8, 1], silent)], 0],
  [
    'one that has lost the leader of a department',
    [bulletin(6, 50, [8, 9, 1], { departments: { ...departments, '05': [0, 2] } })],
    0,
  ],
  [
    'a correction that the next bulletin repeats',
    [bulletin(6, 45, [12, 10, 0], sound), bulletin(7, 46, [13, 10, 0], sound)],
    2,
  ],
  [
    'another slip in each bulletin',
    [bulletin(6, 45, [12, 10, 0], sound), bulletin(7, 46, [9, 9, 1], silent)],
    0,
  ],
  [
    'two slips with a true bulletin between them',
    [
      bulletin(6, 45, [12, 10, 0], sound),
      bulletin(7, 46, [13, 10, 1], sound),
      bulletin(8, 47, [14, 10, 0], sound),
    ],
    2,
  ],
  ['a new count, from its second bulletin on', [bulletin(6, 0, [0, 0, 0]), bulletin(7, 1, [1, 0, 0])], 2],
  ['another place that is further on', [bulletin(2, 41, [11, 9, 1], planB)], 1],
  ['another place that is behind', [bulletin(9, 39, [9, 9, 1], planB)], 0],
  ['another place with a slip', [bulletin(9, 45, [9, 9, 1], { ...silent, place: 'planB' })], 0],
  ['what the newsroom writes by hand', [bulletin(1, 88, [30, 20], { place: 'desk', isWritten: true })], 1],
])('%s', (_, bulletins, shown) => {
  const places = ['live', 'planB', 'desk']
  const standing = bulletins.reduce<Standing>(
    (before, next, index) => weigh(before, { told: [next], places }, index * looks),
    { shown: start },
  )
  expect(standing.shown).toEqual([start, ...bulletins][shown])
})

test('what a bulletin lacks stays until the next one lacks it too, also where votes from abroad would make room for it', () => {
  const shownAfter = (...bulletins: ElectionResults[]) =>
    bulletins.reduce<Standing>(
      (before, next, index) => weigh(before, { told: [next], places: ['live'] }, index * looks),
      { shown: start },
    ).shown
  const votesIn = ({ departments }: ElectionResults) =>
    Object.fromEntries(departments.map(({ code, candidateVotes }) => [code, candidateVotes[0]!.votes]))
  const leaderless = { departments: { '05': [0, 1], '11': [4, 9] } }
  for (const [lacking, left] of [[silent, undefined] as const, [leaderless, 0] as const]) {
    const [first, second] = [bulletin(6, 50, [15, 11, 1], lacking), bulletin(7, 60, [18, 12, 1], lacking)]
    const shown = shownAfter(first, first)
    expect(shown).toMatchObject({ bulletinNumber: 6, candidates: [{ votes: 15 }, {}, {}] })
    expect(votesIn(shown)).toEqual({ '05': 7, '11': 4 })
    expect(votesIn(shownAfter(first, second))['05']).toBe(left)
    expect(votesIn(shownAfter(first, bulletin(7, 60, [18, 12, 1], sound), second))['05']).toBe(7)
  }
  const next = bulletin(6, 50, [15, 11, 2], sound)
  const { candidates } = shownAfter({ ...next, candidates: next.candidates.slice(0, 2) })
  expect(candidates.map(({ votes }) => votes)).toEqual([15, 11, 1])
})

test('what is said for ten minutes counts, also when no other bulletin says it', () => {
  for (const correction of [bulletin(5, 39, [9, 8, 0], sound), bulletin(4, 30, [8, 7, 1], sound)]) {
    const look = { told: [correction], places: ['live'] }
    const held = weigh(weigh({ shown: start }, look, 0), look, 9 * minutes)
    expect(held.shown).toBe(start)
    expect(weigh(held, look, 10 * minutes).shown).toEqual(correction)
  }
})

test.each([
  ['an old copy', [bulletin(4, 30, [8, 9, 1], sound)], [start]],
  ['a damaged one', [bulletin(6, 50, [0, 12, 1], sound)], [start]],
  [
    'one of another place',
    [start, bulletin(6, 50, [0, 12, 1], planB)],
    [start, bulletin(5, 40, [10, 9, 1], planB)],
  ],
])('a slip is forgotten once the right bulletin is told again: %s', (_, slip, right) => {
  const after = [slip, right, slip].reduce<Standing>(
    (before, told, index) => weigh(before, { told, places: ['live', 'planB'] }, index * 6 * minutes),
    { shown: start },
  )
  expect(after.shown).toEqual(start)
})

test('between places whoever is further on is shown, and what the newsroom has replaced is not', () => {
  const shown = { shown: start }
  const behind = bulletin(6, 41, [11, 10, 1], sound)
  const ahead = bulletin(3, 50, [15, 11, 1], planB)
  const both = { told: [behind, ahead], places: ['live', 'planB'] }
  expect(weigh(undefined, both, 0).shown).toBe(ahead)
  expect(weigh(shown, both, 0).shown).toBe(ahead)
  expect(weigh({ shown: ahead }, { ...both, told: [behind] }, 0).shown).toBe(ahead)
  // Equals change places only when one of them has nothing to tell.
  const equal = bulletin(8, 40, [10, 9, 1], planB)
  expect(weigh(shown, { ...both, told: [start, equal] }, 0).shown).toBe(start)
  expect(weigh(shown, { ...both, told: [equal] }, 0).shown).toBe(equal)
  const chosen = bulletin(1, 5, [2, 1], { place: 'elsewhere' })
  expect(weigh(shown, { told: [chosen], places: ['elsewhere'] }, 0).shown).toBe(chosen)
})

test('a place that stands still keeps nobody from what another one corrects', () => {
  const corrected = [6, 7].map((number) => bulletin(number, 50 + number, [12, 10, 0], planB))
  const [first, second] = corrected.map((next) => ({ told: [start, next], places: ['live', 'planB'] }))
  const held = weigh({ shown: start }, first!, 0)
  expect(held.shown).toBe(start)
  expect(weigh(held, second!, looks).shown).toEqual(corrected[1])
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
  const fetch = vi.fn(async () => {
    const number = fetch.mock.calls.length
    return { told: [bulletin(number, number, [10, 5])], places: ['live'] }
  })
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
