import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Board } from '@/features/boards/model/Board'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import { KeptFrontPage } from './KeptFrontPage'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const board = (identifier: string, length = 10): Board => ({
  board: identifier,
  name: identifier,
  articles: [articleFromJson({ id: 1, title: 'x'.repeat(length) })],
})

function device(text?: string) {
  const storage = { text, writes: 0 }
  const page = new KeptFrontPage({
    read: () => storage.text,
    write: (next) => {
      storage.text = next
      storage.writes++
    },
  })
  const keep = (...editions: Board[][]) => {
    for (const edition of editions) page.write(edition, 'W/"1"')
    vi.advanceTimersByTime(500)
  }
  /** What the newsroom needn't send again. */
  const tag = () => {
    const next = new KeptFrontPage({ read: () => storage.text, write: () => {} })
    next.read()
    return next.tag
  }
  return { storage, page, keep, tag, names: () => page.read().map((kept) => kept.board) }
}

test('the last of several editions comes back as it was', () => {
  const { page, keep, storage, tag } = device()
  const edition = [board('a'), board('b')]
  keep([board('old')], edition)
  expect(storage.writes).toBe(1)
  expect(JSON.stringify(page.read())).toBe(JSON.stringify(edition))
  expect(tag()).toBe('W/"1"')
})

test('of an edition without end, the top is kept', () => {
  const { keep, names, tag } = device()
  keep([board('a', 200_000), board('b', 200_000), board('c', 200_000)])
  expect(names()).toEqual(['a', 'b'])
  expect(tag()).toBeUndefined()
})

test('urgent news is forgotten after an hour', () => {
  const { keep, names, tag } = device()
  keep([board('friso-urgente'), board('a')])
  vi.advanceTimersByTime(3_599_999)
  expect(names()).toEqual(['friso-urgente', 'a'])
  expect(tag()).toBeDefined()
  vi.advanceTimersByTime(1)
  expect(names()).toEqual(['a'])
  expect(tag()).toBeUndefined()
})

test.each([
  ['nothing', () => undefined],
  ['half a text', (text: string) => text.slice(0, 100)],
  ['the records of another version', (text: string) => text.replace('epigraph', 'summary')],
  ['damaged boards', (text: string) => text.replace(/"boards":.*/, '"boards":[null,{"board":"a"}]}')],
])('%s is no front page', (_, spoil) => {
  const { storage, keep, names } = device()
  keep([board('a')])
  storage.text = spoil(storage.text!)
  expect(names()).toEqual([])
})
