import { expect, test } from 'vitest'
import { Shelf } from './Shelf'

test('a shelf never holds more than its weight, and keeps what was asked for last', () => {
  const shelf = new Shelf<number>(20_500)
  for (let index = 0; index < 5000; index += 1) {
    shelf.put(`made up ${index}`, index, 1000)
    shelf.get('made up 0')
  }
  const kept = Array.from({ length: 5000 }, (_, index) => shelf.get(`made up ${index}`)).filter(
    (item) => item !== undefined,
  )
  expect(kept).toEqual([0, 4991, 4992, 4993, 4994, 4995, 4996, 4997, 4998, 4999])
  shelf.put('too heavy', 1, 20_501)
  expect(shelf.get('too heavy')).toBeUndefined()
})

test('names have a weight too', () => {
  const shelf = new Shelf<number>(20_500)
  for (const name of ['a', 'b']) shelf.put(name.repeat(12_000), 1, 1)
  expect(shelf.get('a'.repeat(12_000))).toBeUndefined()
  expect(shelf.get('b'.repeat(12_000))).toBe(1)
})
