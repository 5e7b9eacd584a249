import { clamp } from '@/core/numbers/clamp'

/** Days of the calendar as local dates at midnight. */

export interface DayRange {
  first: Date
  last: Date
}

const startOf = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate()).getTime()

export const isSameDay = (one: Date, other: Date) => startOf(one) === startOf(other)

export const clampDay = (date: Date, { first, last }: DayRange) =>
  new Date(clamp(startOf(date), startOf(first), startOf(last)))

export const isWithin = (date: Date, range: DayRange) => isSameDay(clampDay(date, range), date)

const addDays = (date: Date, count: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + count)

/** The same day of another month, or that month's last: a month after 31 January is 28 February. */
export function addMonths(date: Date, count: number): Date {
  const lastOfMonth = new Date(date.getFullYear(), date.getMonth() + count + 1, 0)
  return new Date(
    lastOfMonth.getFullYear(),
    lastOfMonth.getMonth(),
    Math.min(date.getDate(), lastOfMonth.getDate()),
  )
}

/** Monday is 0. */
const weekday = (date: Date) => (date.getDay() + 6) % 7

/** The weeks of the date's month, Monday first; days of other months are left open. */
export function weeksOfMonth(date: Date): (Date | undefined)[][] {
  const first = new Date(date.getFullYear(), date.getMonth(), 1)
  const length = new Date(date.getFullYear(), date.getMonth() + 1, 0).getDate()
  const lead = weekday(first)
  return Array.from({ length: Math.ceil((lead + length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, column) => {
      const day = week * 7 + column - lead
      return day >= 0 && day < length ? addDays(first, day) : undefined
    }),
  )
}

/** Where a key leads from a day, as in every calendar; nothing for other keys. */
export function dayAfterKey(date: Date, key: string, isShifted = false): Date | undefined {
  const moves: Record<string, () => Date> = {
    ArrowLeft: () => addDays(date, -1),
    ArrowRight: () => addDays(date, 1),
    ArrowUp: () => addDays(date, -7),
    ArrowDown: () => addDays(date, 7),
    Home: () => addDays(date, -weekday(date)),
    End: () => addDays(date, 6 - weekday(date)),
    PageUp: () => addMonths(date, isShifted ? -12 : -1),
    PageDown: () => addMonths(date, isShifted ? 12 : 1),
  }
  return moves[key]?.()
}
