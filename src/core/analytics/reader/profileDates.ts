import { formatDateSpanish } from '@/core/time/spanishDates'

export const formatProfileDate = (date: Date) => formatDateSpanish(date, 'yyyy-MM-dd') ?? ''

/** Whole years; nothing for somebody who isn't born yet. */
export function ageInYears(birth: Date, today: Date): number | undefined {
  const isAhead = formatProfileDate(birth).slice(5) > formatProfileDate(today).slice(5)
  const age = today.getFullYear() - birth.getFullYear() - (isAhead ? 1 : 0)
  return age < 0 ? undefined : age
}
