import { expect, test } from 'vitest'
import { Shelf } from './Shelf'

test('a shelf never holds more than its weight, and keeps what was asked for last', () => {
  const shelf = new Shelf<number>(100)
  for (let index = 0; index < 5000; index += 1) {
    shelf.put(`made up ${index}`, index, 10)
    shelf.get('made up 0')
  }
  const kept = Array.from({ length: 5000 }, (_, index) => shelf.get(`made up ${index}`)).filter(
    (item) => item !== undefined,
  )
  expect(kept).toEqual([0, 4991, 4992, 4993, 4994, 4995, 4996, 4997, 4998, 4999])
  shelf.put('too heavy', 1, 101)
  expect(shelf.get('too heavy')).toBeUndefined()
})
