import { expect, it } from 'vitest'
import { testArticle } from '@/features/boards/model/testArticles'
import { opinionRows } from './opinionRows'

it('knows a piece again when another comes above it, and tells one that stands twice apart', () => {
  const keysOf = (...ids: number[]) =>
    opinionRows(
      ids.map((id) => testArticle({ id, type: 'opinion' })),
      undefined,
    ).map(({ key }) => key)
  const keys = keysOf(1, 2, 1)
  expect(new Set(keys).size).toBe(3)
  expect(keysOf(3, 1, 2, 1).slice(1)).toEqual(keys)
})
