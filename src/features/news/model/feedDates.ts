import { isJsonObject, type JsonMap, textOf } from '@/core/text/json'
import { firstOf, parseWholeNumber } from './jsonValues'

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
  /^(\d{4})-?(\d\d)-?(\d\d)(?:[T ]?(\d\d)(?::?(\d\d)(?::?(\d\d)(?:[.,](\d{1,9}))?)?)?\s*(Z|[+-]\d\d(?::?\d\d)?)?)?$/i

/** "20261231" and "20261231153000", which as seconds and milliseconds would be of the seventies or of a far future. */
const digitsOfDate = /^20\d{6}(\d{4}|\d{6})?$/

/** A date-time text in milliseconds since the epoch; without a zone it is local time. Undefined for a day that no calendar has. */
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
  // "0000-00-00" would be the last day of a November.
  if (new Date(Date.UTC(parts[0], parts[1], parts[2])).getUTCMonth() !== parts[1]) return undefined
  if (zone === undefined) return new Date(...parts, milliseconds).getTime()
  return Date.UTC(...parts, milliseconds) - zoneOffset(zone)
}

function zoneOffset(zone: string): number {
  if (zone.toUpperCase() === 'Z') return 0
  const digits = zone.slice(1).replace(':', '').padEnd(4, '0')
  const minutes = Number(digits.slice(0, 2)) * 60 + Number(digits.slice(2))
  return (zone.startsWith('-') ? -1 : 1) * minutes * 60_000
}

/** Beyond this, in the year 5138, numbers are milliseconds. */
const lastSecond = 100_000_000_000
/** The end of the year 9999, which some write for "never". */
const lastDate = 253_402_300_800_000

/**
 * What a feed gives as a date, in milliseconds since the epoch: seconds or milliseconds, as a number or a text, or a date
 * text. Undefined for none, and for one that can't be.
 */
function epochMillisecondsOf(value: unknown): number | undefined {
  const text = textOf(value)
  const isDate = digitsOfDate.test(text)
  const number = isDate ? undefined : typeof value === 'number' ? value : parseWholeNumber(text)
  const milliseconds =
    number === undefined ? parseDateTimeText(text) : number > lastSecond ? number : number * 1000
  return milliseconds && milliseconds > 0 && milliseconds <= lastDate ? milliseconds : undefined
}

export function epochSecondsOf(value: unknown): number | undefined {
  return Math.round((epochMillisecondsOf(value) ?? 0) / 1000) || undefined
}

/** To the millisecond: what ends with the last one of a day doesn't end on the next day. */
export function dateOf(value: unknown): Date | undefined {
  const milliseconds = epochMillisecondsOf(value)
  return milliseconds === undefined ? undefined : new Date(milliseconds)
}

export function readPublishedAt(body: JsonMap, outer: JsonMap): number | undefined {
  const value = firstOf(body, dateKeys) ?? firstOf(outer, dateKeys)
  return epochSecondsOf(isJsonObject(value) ? firstOf(value, ['timestamp', 'seconds', 'date']) : value)
}
