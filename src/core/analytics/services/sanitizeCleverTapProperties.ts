type Properties = Readonly<Record<string, unknown>>

/** What the service takes: full texts, numbers, switches, times and lists of texts. Everything else is left out. */
export function sanitizeCleverTapProperties(properties: Properties): Record<string, unknown> {
  const clean = Object.entries(properties).map(([name, value]) => [name, cleanValue(value)] as const)
  return Object.fromEntries(clean.filter(([, value]) => value !== undefined))
}

function cleanValue(value: unknown): unknown {
  if (typeof value === 'string') return value.trim() || undefined
  if (Array.isArray(value)) {
    const texts = value.map((item) => String(item ?? '').trim()).filter((text) => text !== '')
    return texts.length > 0 ? texts : undefined
  }
  return typeof value === 'number' || typeof value === 'boolean' || value instanceof Date ? value : undefined
}
