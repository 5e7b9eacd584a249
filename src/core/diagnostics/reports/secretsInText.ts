/**
 * Takes secrets out of running text: exception messages, stacks, reasons, log lines. Whoever writes
 * such a text rarely knows what a server or a library put into it.
 */
const REDACTED = '[REDACTED]'

/** Quotes may be escaped: the text can hold JSON within JSON. */
const QUOTES = '["\'\\\\]*'

const SECRETS: readonly [pattern: RegExp, replacement: string][] = [
  // "https://user:password@host"
  [/(:\/\/)[^\s/@"'<>]{1,200}@/g, '$1'],
  // Cookie headers hold several pairs, so the rest of the line goes.
  [new RegExp(`(cookie${QUOTES}\\s*[=:]\\s*${QUOTES})[^"\\\\\\r\\n}]+`, 'gi'), `$1${REDACTED}`],
  [
    new RegExp(
      `((?:password|passwd|contraseña|clave|secret|token|authorization|api[_-]?key)${QUOTES}\\s*(?:[=:]|%3d)\\s*${QUOTES}(?:(?:bearer|basic)\\s+)?)(?!\\[REDACTED)[^"'\\\\&,;\\s)}\\]]+`,
      'gi',
    ),
    `$1${REDACTED}`,
  ],
  [/(\bbearer\s+)[\w.~+/=-]{8,}/gi, `$1${REDACTED}`],
  [/\beyj[\w-]{6,}\.[\w-]+\.[\w-]*/gi, REDACTED],
  // An e-mail, also percent-encoded; "logo@2x.png" is a picture.
  [/[^\s@"'<>()[\]{},;:\\/=?&|]{1,64}(?:@|%40)(?!\dx\.)(?:[a-z0-9-]{1,63}\.)+[a-z]{2,}/gi, '[email]'],
]

/** Where an address ends; a position in a bundle (":12:345") is kept for the stack's sake. */
const ADDRESS_END = '[^\\s"\'<>()\\\\]*?((?::\\d+){0,2})(?=[\\s"\'<>()\\\\]|$)'
const QUERIES = [
  new RegExp(`(https?://[^\\s?#"'<>()\\\\]+)[?#]${ADDRESS_END}`, 'gi'),
  new RegExp(`()(?:[?#](?=[\\w.%[\\]-]{1,64}=)|%3f|%23)${ADDRESS_END}`, 'gi'),
]

/** For the developer's own log: addresses keep their harmless queries. */
export function redactSecrets(text: string): string {
  return SECRETS.reduce((redacted, [pattern, replacement]) => redacted.replace(pattern, replacement), text)
}

/** For everything that leaves the app: addresses lose their whole query, whatever its names say. */
export function redactForReport(text: string): string {
  return redactSecrets(QUERIES.reduce((redacted, query) => redacted.replace(query, '$1$2'), text))
}
