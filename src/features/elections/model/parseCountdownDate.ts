/** Editors write a day, a whole date with its time, or the seconds since 1970. On a day alone the polls close at four. */
export function parseCountdownDate(written: string): Date | undefined {
  const text = written.trim()
  if (/^[+-]?\d+$/.test(text)) {
    const number = Number(text)
    return valid(new Date(Math.abs(number) < 100_000_000_000 ? number * 1000 : number))
  }
  const [, year, month, day] = /^(\d{4})[-/](\d{1,2})[-/](\d{1,2})$/.exec(text) ?? []
  return valid(year ? new Date(Number(year), Number(month) - 1, Number(day), 16) : new Date(text))
}

const valid = (date: Date) => (Number.isNaN(date.getTime()) ? undefined : date)
