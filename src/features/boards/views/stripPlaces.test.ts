import { expect, it } from 'vitest'
import { recentred, startOffset, visibleCards } from './stripPlaces'

it('keeps the reader of an endless strip in its middle, at the same card', () => {
  const [step, items] = [217, 3]
  expect(startOffset(step, items)).toBe(3 * 3 * 217)
  expect(recentred(10, step, items)).toBe(3 * 651 + 10)
  expect(recentred(5 * 651 + 40, step, items)).toBe(3 * 651 + 40)
  expect(recentred(3 * 651 + 40, step, items)).toBe(3 * 651 + 40)
  expect(recentred(10, step, 1)).toBe(10)
})

it('draws what is in view and a screen to each side', () => {
  expect(visibleCards(0, 390, 217, 21)).toEqual([0, 4])
  expect(visibleCards(2000, 390, 217, 21)).toEqual([7, 13])
  expect(visibleCards(4400, 390, 217, 21)).toEqual([18, 21])
})
