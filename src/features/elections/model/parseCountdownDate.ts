import { dateOf } from '@/features/news/model/feedDates'

/** Editors write a day, a whole date with its time, or the seconds since 1970. On a day alone the polls close at four. */
export function parseCountdownDate(written: string): Date | undefined {
  const [, year, month, day] = /^(\d{4})[-/](\d{1,2})[-/](\d{1,2})$/.exec(written.trim()) ?? []
  return year ? new Date(Number(year), Number(month) - 1, Number(day), 16) : dateOf(written.trim())
}
