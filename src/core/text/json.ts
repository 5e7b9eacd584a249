/** Undefined for text that is no JSON. Some published values were encoded twice: a text inside is read again. */
export function parseJsonLeniently(text: string): unknown {
  try {
    const value: unknown = JSON.parse(text)
    return typeof value === 'string' ? parseJsonLeniently(value) : value
  } catch {
    return undefined
  }
}

export function isJsonObject(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}

/** A missing value is an empty text; anything else is trimmed. */
export function trimmedText(value: unknown): string {
  return String(value ?? '').trim()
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
  const word = typeof value === 'string' ? value.trim().toLowerCase() : ''
  if (word === 'true' || word === '1') return true
  if (word === 'false' || word === '0') return false
  return otherwise
}

/** Reads all entries of a list. A damaged one costs only itself. */
export function readEach<Entry, Value>(
  entries: readonly Entry[],
  read: (entry: Entry) => Value,
  onDamage: (error: unknown, entry: Entry) => void,
): Value[] {
  return entries.flatMap((entry) => {
    try {
      return [read(entry)]
    } catch (error) {
      onDamage(error, entry)
      return []
    }
  })
}
