import { expect, test } from 'vitest'
import { nextOnes, pagesInPlaces } from './EndlessPagerProps'

test.each([
  [nextOnes, 0],
  [nextOnes, -7],
  [{ before: 1, after: 3 }, 12],
])('with %o around page %i only the farthest one gives its place to a new one', (reach, page) => {
  const now = pagesInPlaces(page, page, reach)
  const then = pagesInPlaces(page + 1, page + 1, reach)
  expect([...now].sort((a, b) => a - b)).toEqual(now.map((_, index) => page - reach.before + index))
  const changed = then.filter((each, place) => each !== now[place])
  expect(changed).toEqual([page + 1 + reach.after])
})

test('the page before the reader is always there', () => {
  expect(pagesInPlaces(1, 0, nextOnes)).toContain(-1)
  expect(pagesInPlaces(2, 0, nextOnes)).toContain(3)
})
