import { expect, it } from 'vitest'
import { addMonths, clampDay, dayAfterKey, weeksOfMonth } from './days'

const day = (text: string) => {
  const [year, month, date] = text.split('-').map(Number)
  return new Date(year!, month! - 1, date)
}
const textOf = (date?: Date) =>
  date &&
  [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part) => `${part}`.padStart(2, '0'))
    .join('-')

it.each([
  ['2026-01-31', 1, '2026-02-28'],
  ['2024-01-31', 1, '2024-02-29'],
  ['2026-01-15', -1, '2025-12-15'],
])('%s and %i months is %s', (from, months, to) => {
  expect(textOf(addMonths(day(from), months))).toBe(to)
})

it.each([
  // Ends on a Sunday, starts on a Monday, and takes six weeks.
  ['2026-05-10', 5, 4, 7],
  ['2026-06-10', 5, 0, 2],
  ['2026-08-10', 6, 5, 1],
])('sets the month of %s in %i weeks, after %i open days', (date, weeks, openDays, lastWeekLength) => {
  const month = weeksOfMonth(day(date))
  expect(month).toHaveLength(weeks)
  expect(month[0]!.filter((each) => !each)).toHaveLength(openDays)
  expect(month.at(-1)!.filter(Boolean).length).toBe(lastWeekLength)
})

it.each([
  ['ArrowLeft', false, '2026-02-28'],
  ['ArrowDown', false, '2026-03-08'],
  ['Home', false, '2026-02-23'],
  ['End', false, '2026-03-01'],
  ['PageUp', false, '2026-02-01'],
  ['PageDown', true, '2027-03-01'],
  ['Enter', false, undefined],
])('from Sunday, 1 March 2026, %s (shift: %s) leads to %s', (key, isShifted, to) => {
  expect(textOf(dayAfterKey(day('2026-03-01'), key, isShifted))).toBe(to)
})

it('stays between the first and the last day', () => {
  const range = { first: day('2020-01-01'), last: new Date(2026, 2, 8, 15, 30) }
  expect(textOf(clampDay(day('2019-12-31'), range))).toBe('2020-01-01')
  expect(textOf(clampDay(day('2026-03-09'), range))).toBe('2026-03-08')
})
