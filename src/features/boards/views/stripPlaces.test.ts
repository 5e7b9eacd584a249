import { expect, it } from 'vitest'
import { drawnCards, isStop, recentred, startOffset } from './stripPlaces'

it('keeps the reader of an endless strip near its middle, at the same card', () => {
  const [room, step, items] = [390, 217, 3]
  expect(startOffset(step, items)).toBe(3 * 3 * 217)
  expect(recentred(10, room, step, items)).toBe(3 * 651 + 10)
  expect(recentred(5 * 651 + 40, room, step, items)).toBe(3 * 651 + 40)
  // A card there may have the focus: it stays as long as it is in view.
  expect(recentred(3 * 651 - 100, room, step, items)).toBe(3 * 651 - 100)
  expect(recentred(4 * 651 - 10, room, step, items)).toBe(4 * 651 - 10)
  expect(recentred(10, room, step, 1)).toBe(10)
})

it('draws what is in view, a screen to each side, and the first and the last stop', () => {
  expect(drawnCards(0, 390, 217, 3)).toEqual([0, 1, 2, 3, 9, 11])
  expect(drawnCards(2000, 390, 217, 3)).toEqual([7, 8, 9, 10, 11, 12])
  expect(drawnCards(4400, 390, 217, 3)).toEqual([9, 11, 18, 19, 20])
})

it('stops at each item once', () => {
  expect(Array.from({ length: 21 }, (_, index) => index).filter((index) => isStop(index, 3))).toEqual([
    9, 10, 11,
  ])
  // Whoever feels for what they see finds it, also where there is only one.
  for (const items of [1, 2, 10]) expect(isStop(startOffset(1, items), items)).toBe(true)
})
