import { expect, it } from 'vitest'
import { relativeTime } from './relativeTime'

const now = Date.UTC(2026, 2, 8)

it.each([
  [-60, 'Ahora'],
  [59, 'Ahora'],
  [60, 'Hace 1 min'],
  [59 * 60 + 59, 'Hace 59 min'],
  [61 * 60, 'Hace 1 h'],
  [24 * 3600 - 1, 'Hace 23 h'],
  [24 * 3600, 'Hace 1 d'],
])('%i seconds ago reads "%s"', (age, text) => {
  expect(relativeTime(now / 1000 - age, now)).toBe(text)
})

it('says nothing about an article without a date', () => {
  expect(relativeTime(0, now)).toBe('')
})
