import { plainLetters } from '@/core/text/plainLetters'
import { formatDateSpanish } from '@/core/time/spanishDates'

const nameOf = (date: Date, sign: string) => plainLetters(formatDateSpanish(date, sign) ?? '')
const months = Array.from({ length: 12 }, (_, month) => nameOf(new Date(2000, month, 9), 'MMMM'))
const weekdays = Array.from({ length: 7 }, (_, day) => nameOf(new Date(2000, 0, day + 9), 'EEEE'))

const number = '([12]?\\d|0\\d|3[01])'
const day = `(?:(${weekdays.join('|')}), )?(?:${number} (?:de )?)?(${months.join('|')})(?: ${number})?(?: (?:de )?(\\d{4}))?`
const time = '([01]?\\d):(\\d\\d) ([ap])\\. ?m\\.'
const written = new RegExp(`^(?=.*\\d)(?:${day})?(?:(?:^| )${time})?$`)
const blanks = /\s+/g

/**
 * "Lunes, 9 de marzo de 2026", "Marzo 9" or "10:35 a. m." as others write it: each day would be another question to the
 * translator. Nothing for other texts, and in languages that the device doesn't write dates in.
 */
export function renderDay(text: string, target: string): string | undefined {
  const found = written.exec(plainLetters(text.replace(blanks, ' ')))
  if (!found) return undefined
  const [, weekday, first, month = '', last, year, hour, minute, half] = found
  // "Domingo, 31 de mayo" is a Sunday in some years only: the translator keeps what is written.
  if (weekday && !year) return undefined
  const date = first ?? last
  const hours = (Number(hour ?? 0) % 12) + (half === 'p' ? 12 : 0)
  const instant = new Date(
    Number(year ?? 2000),
    Math.max(0, months.indexOf(month)),
    Number(date ?? 1),
    hours,
    Number(minute ?? 0),
  )
  try {
    // The days and figures of the paper's own calendar, which stand beside it.
    const locale = `${target}-u-ca-gregory-nu-latn`
    if (Intl.DateTimeFormat.supportedLocalesOf(locale).length === 0) return undefined
    const rendering = new Intl.DateTimeFormat(locale, {
      weekday: weekday ? 'long' : undefined,
      day: date ? 'numeric' : undefined,
      month: month ? 'long' : undefined,
      year: year ? 'numeric' : undefined,
      hour: hour ? 'numeric' : undefined,
      minute: minute ? '2-digit' : undefined,
    }).format(instant)
    // iPhones keep to the language's own all the same: in Persian, 2026 would be 1404.
    const isAsWritten = [date, year].every((figure) => !figure || rendering.includes(`${Number(figure)}`))
    return isAsWritten ? rendering : undefined
  } catch {
    return undefined
  }
}
