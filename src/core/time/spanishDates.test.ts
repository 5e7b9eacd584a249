import { expect, test, vi } from 'vitest'
import { formatDateSpanish, newspapersClock, writeDatesForOffset } from './spanishDates'

const afternoon = new Date(2026, 8, 5, 15, 7)

test.each([
  ["d 'de' MMMM 'de' y", '5 de septiembre de 2026'],
  ["dd 'de' MMMM 'de' yyyy HH:mm a", '05 de septiembre de 2026 15:07 p.\u00a0m.'],
  ['EEEE, d MMM', 'sábado, 5 sept'],
  ['dd/MM/yy h:mm a', '05/09/26 3:07 p.\u00a0m.'],
  ["h 'o''clock'", "3 o'clock"],
])('the pattern %s gives "%s"', (pattern, text) => {
  expect(formatDateSpanish(afternoon, pattern)).toBe(text)
})

test('midnight and noon are twelve', () => {
  expect(formatDateSpanish(new Date(2026, 0, 1, 0, 5), 'h:mm a')).toBe('12:05 a.\u00a0m.')
  expect(formatDateSpanish(new Date(2026, 0, 1, 12, 5), 'h:mm a')).toBe('12:05 p.\u00a0m.')
})

test('a page drawn elsewhere has the hours of its reader', () => {
  const noonInBogota = new Date('2026-03-08T17:00:00Z')
  writeDatesForOffset(300)
  expect(formatDateSpanish(noonInBogota, 'dd HH:mm')).toBe('08 12:00')
  writeDatesForOffset(-600)
  expect(formatDateSpanish(noonInBogota, 'dd HH:mm')).toBe('09 03:00')
  writeDatesForOffset(undefined)
})

test('it is as late as in Bogotá, wherever the reader is', () => {
  vi.useFakeTimers({ now: new Date('2026-03-09T03:30:00Z') })
  const zone = process.env.TZ
  for (const place of ['Asia/Tokyo', 'Europe/Madrid', 'America/Bogota']) {
    process.env.TZ = place
    expect(formatDateSpanish(newspapersClock(), 'EEEE d HH:mm')).toBe('domingo 8 22:30')
  }
  process.env.TZ = zone
  vi.useRealTimers()
})

test('what cannot be written is nothing', () => {
  expect(formatDateSpanish(undefined, 'd')).toBeUndefined()
  expect(formatDateSpanish(new Date('mañana'), 'd')).toBeUndefined()
  expect(formatDateSpanish(afternoon, 'QQQ')).toBeUndefined()
})
