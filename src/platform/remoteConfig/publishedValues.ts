/** The published document is flat; a value that is no text counts as its JSON text. */
export function publishedValues(document: unknown): Record<string, string> {
  if (typeof document !== 'object' || document === null || Array.isArray(document)) {
    throw new TypeError('The remote configuration is not an object')
  }
  const values: Record<string, string> = {}
  for (const [key, value] of Object.entries(document)) {
    if (value !== null) values[key] = typeof value === 'string' ? value : JSON.stringify(value)
  }
  return values
}
