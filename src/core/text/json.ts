/** Undefined for text that is no JSON. Some published values were encoded twice: a text inside is read again. */
export function parseJsonLeniently(text: string): unknown {
  try {
    const value: unknown = JSON.parse(text)
    return typeof value === 'string' ? parseJsonLeniently(value) : value
  } catch {
    return undefined
  }
}

export type JsonMap = Record<string, unknown>

export function isJsonObject(value: unknown): value is JsonMap {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}

/** Newsrooms send numbers as they are, and `false` or 0 where there is no text, name or address. */
export function textOf(value: unknown): string {
  return typeof value === 'string' ? value : typeof value === 'number' && value ? String(value) : ''
}

export function trimmedText(value: unknown): string {
  return textOf(value).trim()
}

const place = /^\d+$/

/** A list with a gap arrives as an object: `{"0": …, "2": …}`. Undefined for what is no list: an error's object isn't empty news. */
export function listOf(value: unknown): readonly unknown[] | undefined {
  if (!isJsonObject(value)) return Array.isArray(value) ? value : undefined
  const keys = Object.keys(value)
  return keys.length > 0 && keys.every((key) => place.test(key)) ? Object.values(value) : undefined
}

export function requiredMap(value: unknown): JsonMap {
  if (!isJsonObject(value)) throw new TypeError('An object was expected')
  return value
}

/** Newsrooms publish numbers as texts now and then. */
export function lenientInteger(value: unknown, otherwise: number): number {
  if (typeof value === 'number') return Math.trunc(value)
  const text = trimmedText(value)
  return /^[+-]?\d+$/.test(text) ? Number(text) : otherwise
}

/** Texts count in any case and with blanks around. */
export function lenientBoolean(value: unknown, otherwise: boolean): boolean {
  if (typeof value === 'boolean') return value
  if (typeof value === 'number') return value !== 0
  const word = trimmedText(value).toLowerCase()
  if (word === 'true' || word === '1') return true
  if (word === 'false' || word === '0') return false
  return otherwise
}
