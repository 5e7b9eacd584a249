import { expect, test } from 'vitest'
import { carryRow, moveItem } from './carryRow'

const heights = [100, 60, 200]

test.each([
  ['not far enough', 0, 25, 0, [0, 0, 0], 0],
  ['over half of the next one', 0, 35, 1, [0, -100, 0], 60],
  ['past the end', 0, 900, 2, [0, -100, -100], 260],
  ['up over a tall and a short one', 2, -115, 0, [200, 200, 0], -160],
  ['up over the short one only', 2, -40, 1, [0, 200, 0], -60],
])('%s', (_, from, offset, to, shifts, distance) => {
  const carried = carryRow(heights, from, offset)
  expect(carried).toEqual({ to, shifts, distance })
})

test('a moved entry leaves the others in their order', () => {
  expect(moveItem(['a', 'b', 'c'], 0, 2)).toEqual(['b', 'c', 'a'])
  expect(moveItem(['a', 'b', 'c'], 2, 1)).toEqual(['a', 'c', 'b'])
})
