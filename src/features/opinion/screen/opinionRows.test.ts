import { expect, it } from 'vitest'
import { testArticle } from '@/features/boards/model/testArticles'
import { opinionRows } from './opinionRows'

it.each([
  ['on tablets columnists pair up across an editorial', true, [[1], [2, 4], [3], [5]]],
  ['on phones each piece has its line', false, [[1], [2], [3], [4], [5]]],
])('%s', (_, isTablet, expected) => {
  const pieces = ['carta', 'opinion', 'editorial', 'opinion', 'opinion'].map((type, index) =>
    testArticle({ id: index + 1, type }),
  )
  const rows = opinionRows(pieces, undefined, isTablet)
  expect(rows.map((row) => row.kind === 'pieces' && row.pieces.map(({ id }) => id))).toEqual(expected)
})

it('knows a piece again when another comes above it, and tells one that stands twice apart', () => {
  const keysOf = (...ids: number[]) =>
    opinionRows(
      ids.map((id) => testArticle({ id, type: 'opinion' })),
      undefined,
      false,
    ).map(({ key }) => key)
  const keys = keysOf(1, 2, 1)
  expect(new Set(keys).size).toBe(3)
  expect(keysOf(3, 1, 2, 1).slice(1)).toEqual(keys)
})
