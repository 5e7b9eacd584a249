import { isJsonObject } from '@/core/text/json'
import {
  namedSecrets,
  REDACTED,
  type Secret,
  secretParameters,
  shapedSecrets,
  wholeQueries,
} from './findSecrets'
import { isSensitiveKey } from './sensitiveNames'
import { toldSecrets } from './toldSecrets'

/**
 * The one place where texts lose their secrets: passwords, tokens, cookies, codes and e-mails. Log lines,
 * breadcrumbs, keys, reports, measurements and bodies all come through here, and always whole: whoever
 * shortens a text does it afterwards, because half a token is no longer recognised as one.
 */

type Finder = (text: string) => Secret[]

/** For the developer's own log: addresses keep their harmless parameters. */
export function redactSecrets(text: string): string {
  return redact(text, [namedSecrets, shapedSecrets, toldSecrets, secretParameters])
}

/** For everything that leaves the app: addresses lose their whole query, whatever its names say. */
export function redactForReport(text: string): string {
  if (harmless.has(text)) return text
  const result = redact(text, [wholeQueries, namedSecrets, shapedSecrets, toldSecrets])
  if (result === text && text.length <= 200) {
    if (harmless.size >= 500) harmless.clear()
    harmless.add(text)
  }
  return result
}

/** The same few names and numbers are reported over and over. What held a secret is not kept. */
const harmless = new Set<string>()

/** The text to log for the body of a request or an answer; one that is JSON keeps its shape. */
export function redactBody(body: unknown): string {
  if (typeof body !== 'string') {
    const isStructure = Array.isArray(body) || (isJsonObject(body) && body.constructor === Object)
    return isStructure ? JSON.stringify(redactValue(body)) : redactSecrets(String(body))
  }
  try {
    const value: unknown = JSON.parse(body)
    if (typeof value === 'object' && value !== null) return JSON.stringify(redactValue(value))
  } catch {
    // A form, free text, or JSON that was cut off
  }
  // A form has no question mark before its first name.
  return /^[^\s=&?]{1,64}=/.test(body) ? redactSecrets(`?${body}`).slice(1) : redactSecrets(body)
}

function redactValue(value: unknown, key = ''): unknown {
  if (isSensitiveKey(key)) return REDACTED
  if (typeof value === 'string') return redactSecrets(value)
  if (Array.isArray(value)) return value.map((item) => redactValue(item))
  if (!isJsonObject(value)) return value
  return Object.fromEntries(Object.entries(value).map(([name, item]) => [name, redactValue(item, name)]))
}

/** A text as it can be read: as it stands, or with its escapes undone. `origins` leads back to the original. */
interface Reading {
  readonly text: string
  readonly origins?: readonly number[]
}

/** Addresses within addresses are encoded once more each time. */
const READINGS = 4

function redact(text: string, finders: readonly Finder[]): string {
  const secrets: Secret[] = []
  let reading: Reading | undefined = { text }
  for (let count = 0; reading && count < READINGS; count++) {
    const { text: readText, origins } = reading
    const originOf = (index: number) => (origins ? (origins[index] ?? text.length) : index)
    for (const find of finders) {
      for (const { start, end, instead } of find(readText))
        secrets.push({ start: originOf(start), end: originOf(end), instead })
    }
    reading = withoutEscapes(reading)
  }
  return cutOut(text, secrets)
}

function cutOut(text: string, secrets: Secret[]): string {
  let result = ''
  let from = 0
  for (const { start, end, instead } of secrets.sort((a, b) => a.start - b.start || b.end - a.end)) {
    // Several readings find the same secret; what one of them covers is gone.
    if (start >= from) result += text.slice(from, start) + instead
    from = Math.max(from, end)
  }
  return result + text.slice(from)
}

/** One character in an address, in HTML or in JSON. */
const ESCAPE =
  /%[2-7][\da-f]|%[c-f][\da-f](?:%[89ab][\da-f]){1,3}|&(?:quot|apos|amp|lt|gt|#\d{2,3}|#x[\da-f]{2});|\\{1,15}u[\da-f]{4}/gi
const ENTITIES: Readonly<Record<string, string>> = { quot: '"', apos: "'", amp: '&', lt: '<', gt: '>' }

/** Nothing when there is nothing to undo. */
function withoutEscapes({ text, origins }: Reading): Reading | undefined {
  const readOrigins: number[] = []
  let readText = ''
  let from = 0
  const keepUntil = (end: number) => {
    for (let index = from; index < end; index++) readOrigins.push(origins ? origins[index]! : index)
    readText += text.slice(from, end)
  }
  for (const match of text.matchAll(ESCAPE)) {
    const character = unescaped(match[0])
    keepUntil(match.index)
    from = match.index + match[0].length
    for (let unit = 0; unit < character.length; unit++)
      readOrigins.push(origins ? origins[match.index]! : match.index)
    readText += character
  }
  if (from === 0) return undefined
  keepUntil(text.length)
  return { text: readText, origins: readOrigins }
}

function unescaped(escaped: string): string {
  if (escaped.startsWith('\\')) return String.fromCharCode(Number.parseInt(escaped.slice(-4), 16))
  if (escaped.startsWith('&#')) return String.fromCharCode(Number(escaped.slice(2, -1).replace(/^x/i, '0x')))
  if (escaped.startsWith('&')) return ENTITIES[escaped.slice(1, -1).toLowerCase()] ?? escaped
  try {
    return decodeURIComponent(escaped)
  } catch {
    return escaped
  }
}
