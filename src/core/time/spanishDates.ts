import { log } from '@/core/diagnostics/log'
import { minutes } from './durations'

const months = [
  'enero',
  'febrero',
  'marzo',
  'abril',
  'mayo',
  'junio',
  'julio',
  'agosto',
  'septiembre',
  'octubre',
  'noviembre',
  'diciembre',
]
const weekdays = ['domingo', 'lunes', 'martes', 'miércoles', 'jueves', 'viernes', 'sábado']

const padded = (value: number, length = 2) => String(value).padStart(length, '0')
const shortMonth = (name: string) => (name === 'septiembre' ? 'sept' : name.slice(0, 3))

/** What each sign of a pattern stands for, in the reader's own time zone. */
const signs: Record<string, (date: Date) => string> = {
  d: (date) => String(date.getDate()),
  dd: (date) => padded(date.getDate()),
  M: (date) => String(date.getMonth() + 1),
  MM: (date) => padded(date.getMonth() + 1),
  MMM: (date) => shortMonth(months[date.getMonth()] ?? ''),
  MMMM: (date) => months[date.getMonth()] ?? '',
  y: (date) => String(date.getFullYear()),
  yy: (date) => padded(date.getFullYear() % 100),
  yyyy: (date) => padded(date.getFullYear(), 4),
  EEE: (date) => (weekdays[date.getDay()] ?? '').slice(0, 3),
  EEEE: (date) => weekdays[date.getDay()] ?? '',
  H: (date) => String(date.getHours()),
  HH: (date) => padded(date.getHours()),
  h: (date) => String(date.getHours() % 12 || 12),
  hh: (date) => padded(date.getHours() % 12 || 12),
  m: (date) => String(date.getMinutes()),
  mm: (date) => padded(date.getMinutes()),
  ss: (date) => padded(date.getSeconds()),
  a: (date) => (date.getHours() < 12 ? 'a.\u00a0m.' : 'p.\u00a0m.'),
}

let readersOffset: number | undefined

/** For pages that are drawn elsewhere than they are read: what `getTimezoneOffset` gives on the reader's device. */
export function writeDatesForOffset(offset: number | undefined): void {
  readersOffset = offset
}

/** A date whose own hours are those on another clock. */
const onClock = (offset: number, date: Date) =>
  new Date(date.getTime() + (date.getTimezoneOffset() - offset) * minutes)

const onReadersClock = (date: Date) => (readersOffset === undefined ? date : onClock(readersOffset, date))

/** What time it is in Bogotá, where nobody changes the clocks. */
export const newspapersClock = () => onClock(5 * 60, new Date())

/**
 * `formatDateSpanish(date, "d 'de' MMMM 'de' y")` gives "5 de enero de 2026". Text between quotes stands as
 * it is. Nothing for a missing date or one that does not exist.
 */
export function formatDateSpanish(date: Date | null | undefined, pattern: string): string | undefined {
  if (!date) return undefined
  try {
    if (Number.isNaN(date.getTime())) throw new RangeError('Invalid date')
    const local = onReadersClock(date)
    return pattern.replace(/'((?:[^']|'')*)'|([A-Za-z])\2*/g, (sign, quoted?: string) => {
      if (quoted !== undefined) return quoted === '' ? "'" : quoted.replaceAll("''", "'")
      const write = signs[sign]
      if (!write) throw new RangeError(`Unknown sign "${sign}" in "${pattern}"`)
      return write(local)
    })
  } catch (error) {
    log.debug(`Error al formatear la fecha: ${error}`)
    return undefined
  }
}
