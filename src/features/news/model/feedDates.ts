import { isJsonObject } from '@/core/text/json'
import { firstNonNull, type JsonMap, parseWholeNumber } from './jsonValues'

const dateKeys = [
  'timestamp',
  'published_at',
  'publish_date',
  'publication_date',
  'publicationDate',
  'publishedAt',
  'publishDate',
  'fecha_publicacion',
  'fechaPublicacion',
  'created_at',
  'createdAt',
  'date',
  'fecha',
  'fecha_publicada',
  'fechaPublicada',
]

const dateText =
  /^(\d{4})-(\d\d)-(\d\d)(?:[T ](\d\d)(?::?(\d\d)(?::?(\d\d)(?:[.,](\d{1,9}))?)?)?\s*(Z|[+-]\d\d(?::?\d\d)?)?)?$/i

/** A date-time text in milliseconds since the epoch; without a zone it is local time. */
function parseDateTimeText(text: string): number | undefined {
  const match = dateText.exec(text.trim())
  if (!match) return undefined
  const [, year, month, day, hour = '0', minute = '0', second = '0', fraction = '', zone] = match
  const parts = [
    Number(year),
    Number(month) - 1,
    Number(day),
    Number(hour),
    Number(minute),
    Number(second),
  ] as const
  const milliseconds = Math.floor(Number(`0.${fraction || '0'}`) * 1000)
  if (zone === undefined) return new Date(...parts, milliseconds).getTime()
  return Date.UTC(...parts, milliseconds) - zoneOffset(zone)
}

function zoneOffset(zone: string): number {
  if (zone.toUpperCase() === 'Z') return 0
  const digits = zone.slice(1).replace(':', '').padEnd(4, '0')
  const minutes = Number(digits.slice(0, 2)) * 60 + Number(digits.slice(2))
  return (zone.startsWith('-') ? -1 : 1) * minutes * 60_000
}

/** Seconds or milliseconds since the epoch, as a number or a text, or a date text. */
export function parseEpochSeconds(value: unknown): number | undefined {
  if (typeof value === 'number') return Math.round(value)
  if (typeof value !== 'string' || value.trim() === '') return undefined
  const whole = parseWholeNumber(value)
  if (whole !== undefined) return whole
  const milliseconds = parseDateTimeText(value)
  return milliseconds === undefined ? undefined : Math.round(milliseconds / 1000)
}

/** Numbers beyond the year 5000 are milliseconds. */
function normalizeEpochSeconds(seconds: number | undefined): number | undefined {
  if (seconds === undefined || seconds <= 0) return undefined
  if (seconds <= 100_000_000_000) return seconds
  return Math.round(seconds / 1000)
}

export function readPublishedAt(body: JsonMap, outer: JsonMap): number | undefined {
  const value = firstNonNull(body, dateKeys) ?? firstNonNull(outer, dateKeys)
  const nested = isJsonObject(value) ? firstNonNull(value, ['timestamp', 'seconds', 'date']) : value
  return normalizeEpochSeconds(parseEpochSeconds(nested))
}
