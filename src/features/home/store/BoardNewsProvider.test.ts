import { expect, test, vi } from 'vitest'
import type { Board } from '@/features/boards/model/Board'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import { BoardNewsProvider } from './BoardNewsProvider'

const board = (name: string, title = name): Board => ({
  board: name,
  name,
  articles: [articleFromJson({ id: 1, title })],
})

/** A newsroom that answers when the test says so, and a clock that stands still. */
function frontPage({ kept = [] as Board[] } = {}) {
  const requests: { isForced: boolean; answer(boards: Board[]): void; fail(): void }[] = []
  const results: string[] = []
  const written: (readonly Board[])[] = []
  const clock = { now: 1_000_000 }
  const provider = new BoardNewsProvider({
    feed: {
      getBoardsNews: ({ forceRefresh = false } = {}) =>
        new Promise((answer, reject) =>
          requests.push({ isForced: forceRefresh, answer, fail: () => reject(new Error('down')) }),
        ),
    },
    kept: { read: () => kept, write: (boards) => void written.push(boards) },
    performance: {
      startTrace: async () => undefined,
      stopTrace: async (_, attributes) => void results.push(attributes?.operation_result ?? ''),
      startupTraceAttributes: (operation_result) => ({ operation_result }),
    },
    clock: () => clock.now,
  })
  const load = async (boards: Board[]) => {
    const done = provider.renewBoards()
    requests.at(-1)!.answer(boards)
    await done
  }
  return { provider, requests, results, written, clock, load }
}

test('who asks while a load runs shares it', async () => {
  const { provider, requests, results } = frontPage()
  const both = Promise.all([provider.loadBoards(), provider.loadBoards()])
  expect([requests.length, provider.isLoading]).toEqual([1, true])
  requests[0]!.answer([board('a')])
  await both
  expect([provider.boards.length, provider.isLoading, results]).toEqual([1, false, ['success']])
})

test('the first load takes the answer of a request that went ahead of it, and was timed until then', async () => {
  const { provider, requests, results, clock } = frontPage()
  provider.prefetch()
  requests[0]!.answer([board('a')])
  await vi.waitFor(() => expect(provider.boards).toHaveLength(1))
  expect([provider.lastUpdate, results]).toEqual([undefined, ['success']])
  await provider.loadBoards()
  expect([requests.length, provider.lastUpdate]).toEqual([1, 1_000_000])
  clock.now += 60_000
  void provider.loadBoards()
  expect(requests).toHaveLength(2)
})

test('whoever comes to the front page long after the start gets that of now', async () => {
  const { provider, requests, clock } = frontPage()
  provider.prefetch()
  requests[0]!.answer([board('this morning')])
  await vi.waitFor(() => expect(provider.boards).toHaveLength(1))
  clock.now += 60_000
  const loaded = provider.ensureLoaded()
  requests[1]!.answer([board('tonight')])
  await loaded
  expect(provider.boards[0]!.name).toBe('tonight')
})

test('whoever comes after the first request has failed is asked for anew, not told of that', async () => {
  const { provider, requests } = frontPage()
  provider.prefetch()
  requests[0]!.fail()
  await new Promise((resolve) => setTimeout(resolve))
  const loaded = provider.ensureLoaded()
  expect([requests.length, provider.isLoading]).toEqual([2, true])
  requests[1]!.answer([board('a')])
  await loaded
  expect([provider.boards.length, provider.failure]).toEqual([1, undefined])
})

test('a forced load is not content with the answer of an ordinary one', async () => {
  const { provider, requests } = frontPage()
  const ordinary = provider.loadBoards()
  const forced = provider.renewBoards()
  const joined = provider.loadBoards()
  requests[0]!.answer([board('old')])
  await ordinary
  await Promise.resolve()
  expect(requests.map(({ isForced }) => isForced)).toEqual([false, true])
  requests[1]!.answer([board('new')])
  await Promise.all([forced, joined])
  expect(provider.boards[0]!.name).toBe('new')
})

test.each([
  [59_999, 1],
  [60_000, 2],
])('%d ms after an answer, a forced refresh makes it %d requests', async (age, count) => {
  const { provider, requests, clock, load } = frontPage()
  await load([board('a')])
  clock.now += age
  void provider.forceRefreshBoards()
  await Promise.resolve()
  expect(requests).toHaveLength(count)
})

test('a failed refresh leaves the front page and may be repeated at once', async () => {
  const { provider, requests, clock, load } = frontPage()
  await load([board('a')])
  const { lastUpdate } = provider
  clock.now += 60_000
  const refresh = provider.forceRefreshBoards()
  requests[1]!.fail()
  await refresh
  expect([provider.boards.length, provider.lastUpdate]).toEqual([1, lastUpdate])
  expect(provider.failure).toBeInstanceOf(Error)
  void provider.forceRefreshBoards()
  expect(requests).toHaveLength(3)
})

test('an empty feed takes nothing away, and an empty page may always ask again', async () => {
  const { provider, requests, results, written, load } = frontPage()
  const first = provider.loadBoards()
  requests[0]!.answer([])
  await first
  expect([results, provider.lastUpdate]).toEqual([['failure'], 1_000_000])
  void provider.forceRefreshBoards()
  expect(requests).toHaveLength(2)
  requests[1]!.answer([board('a')])
  await provider.loadBoards()
  await load([])
  expect([provider.boards.length, written.length]).toEqual([1, 1])
})

test('a board that the newsroom shows twice stays two', async () => {
  const { provider, load } = frontPage()
  await load([board('a'), board('a')])
  const first = provider.boards
  await load([board('a'), board('a')])
  expect(provider.boards).toBe(first)
  await load([board('a'), board('a'), board('b')])
  expect(new Set(provider.boards).size).toBe(3)
})

test('the edition of the last visit is there at once; the next one keeps what has not changed', async () => {
  const kept = [board('a'), board('b', 'Yesterday')]
  const { provider, requests } = frontPage({ kept })
  expect([provider.boards, provider.lastUpdate]).toEqual([kept, undefined])
  const loaded = provider.ensureLoaded()
  requests[0]!.answer([board('a'), board('b', 'Today')])
  await loaded
  expect(provider.boards[0]).toBe(kept[0])
  expect(provider.boards[1]!.articles[0]!.title).toBe('Today')
  await provider.ensureLoaded()
  expect(requests).toHaveLength(1)
})

test('urgent news that was closed stays away however it is put, and other news is seen', async () => {
  const { provider, load } = frontPage()
  const urgent = (id: number, title: string) => ({
    ...board('friso-urgente'),
    articles: [articleFromJson({ id, title })],
  })
  await load([urgent(1, 'Tiembla')])
  expect(provider.breakingNewsClosed).toBe(false)
  provider.closeBreakingNews()
  await load([urgent(1, 'Tiembla en el sur')])
  expect(provider.breakingNewsClosed).toBe(true)
  await load([urgent(2, 'Cierra el aeropuerto')])
  expect(provider.breakingNewsClosed).toBe(false)
})
