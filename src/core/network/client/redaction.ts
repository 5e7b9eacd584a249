/** Keeps passwords and tokens out of the log. Only what is logged changes, never what is sent. */
const redacted = '[REDACTED]'

const sensitiveKeys = new Set([
  'password',
  'pass',
  'code',
  'authorization',
  'clientsecret',
  'refreshtoken',
  'accesstoken',
  'idtoken',
  'identitytoken',
  'token',
])
const sensitiveFragments = ['password', 'secret', 'token']

/** Bodies that arrive cut off are no JSON, so a key may stand in quotes, and those may be escaped. */
const secretKey =
  /(?:password|refresh[_-]?token|access[_-]?token|id[_-]?token|identity[_-]?token|client[_-]?secret|token|code|authorization)(?:\\*["'])?/
const secretValue = [
  /"(?:\\.|[^"\\])*"?/, // in quotes; the closing one may be missing
  /\\+"(?:(?!\\+")[\s\S])*(?:\\+")?/, // in escaped quotes
  /'[^']*'?/,
  /(?:(?:bearer|basic)\s+)?[^&,\s}]+/,
]
const secretAssignment = new RegExp(
  `(${secretKey.source}\\s*[=:]\\s*)(?:${secretValue.map((value) => value.source).join('|')})`,
  'gi',
)

export function isSensitiveKey(key: string): boolean {
  const name = key.toLowerCase().replace(/[-_\s]/g, '')
  return sensitiveKeys.has(name) || sensitiveFragments.some((fragment) => name.includes(fragment))
}

function redactValue(value: unknown, key?: string): unknown {
  if (key !== undefined && isSensitiveKey(key)) return redacted
  if (Array.isArray(value)) return value.map((item) => redactValue(item))
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(Object.entries(value).map(([name, item]) => [name, redactValue(item, name)]))
}

function redactSecretsInText(text: string): string {
  return text.replace(secretAssignment, `$1${redacted}`)
}

function looksLikeQueryString(text: string): boolean {
  return text.includes('=') && !text.startsWith('{') && !text.startsWith('[')
}

/** Throws when the name holds a broken percent escape: the caller then logs no body at all. */
function redactQueryPair(pair: string): string {
  const end = pair.indexOf('=')
  if (end < 0) return pair
  const name = pair.slice(0, end)
  return isSensitiveKey(decodeURIComponent(name.replaceAll('+', ' '))) ? `${name}=${redacted}` : pair
}

/** An address as the log shows it: the values of sensitive query names are left out. */
export function redactUrl(url: string): string {
  const [address = '', ...query] = url.split('?')
  if (query.length === 0) return url
  return `${address}?${query.join('?').split('&').map(redactUrlPair).join('&')}`
}

function redactUrlPair(pair: string): string {
  try {
    return redactQueryPair(pair)
  } catch {
    return redacted
  }
}

/** The text to log for a request or response body of any kind. */
export function redactBodyForLog(body: unknown): string {
  if (isStructure(body)) return JSON.stringify(redactValue(body))
  const text = String(body)
  const trimmed = text.trim()
  if (trimmed === '') return text
  const structure = parseStructure(trimmed)
  if (structure) return JSON.stringify(redactValue(structure))
  // Any text with a "=" looks like a form, the padding of an encoded secret included: both rules apply.
  const pairs = looksLikeQueryString(trimmed) ? trimmed.split('&').map(redactQueryPair).join('&') : trimmed
  return redactSecretsInText(pairs)
}

function isStructure(body: unknown): body is object {
  if (typeof body !== 'object' || body === null) return false
  return Array.isArray(body) || Object.getPrototypeOf(body) === Object.prototype
}

function parseStructure(text: string): object | undefined {
  if (!text.startsWith('{') && !text.startsWith('[')) return undefined
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}
