import { isSensitiveKey, isSensitiveParameter } from './sensitiveNames'

/** A place in a text, and what is to stand there instead. */
export interface Secret {
  readonly start: number
  readonly end: number
  readonly instead: string
}

export const REDACTED = '[REDACTED]'

/** Quotes of JSON within JSON bring their backslashes along. */
const QUOTE = '\\\\{0,15}["\'`]'

/** Something that a sensitive name holds; whether the whole name is one is looked at afterwards. */
const HINT =
  /pass|pwd|\bpin|clave|contrase|secret|token|auth|cookie|credential|bearer|jwt|api[\s_-]?key|privatekey|otp|sess|sesi|sid|code|c[oó]digo|mail|correo|ticket|nonce/gi
const NAME_CHARACTER = /[\w%À-ÿ-]/

/** What stands between a name and its value. */
const SEPARATOR = new RegExp(
  `(?:\\[?\\])?(?:${QUOTE})?(?:\\s{0,9}(?:=>|[=:])\\s{0,9}|\\s{1,9}value\\s{0,9}=\\s{0,9}|(?:\\r?\\n|(?:\\\\{1,15}r)?\\\\{1,15}n){2})`,
  'y',
)
const SEPARATOR_IN_PAIR = new RegExp(`${QUOTE}\\s{0,9},\\s{0,9}(?=${QUOTE})`, 'y')
const OPENING_QUOTE = new RegExp(QUOTE, 'y')

/** An unquoted password may hold blanks and commas: it ends with the line, or where the next name begins. */
const PHRASE =
  /(?:(?![&\r\n<]|[,;\s]{1,4}\\{0,15}["']?[\w.-]{1,64}\\{0,15}["']?\s{0,4}[=:]|\\{0,15}["']\s{0,4}(?:[,}\]]|$)).)*/y
/** Any other secret is one word, after that of its scheme; a code may come in groups of digits. */
const WORD = /(?:(?:bearer|basic|token|digest)\s+)?[^\s&,;<>"'`\\)\]}]+(?:[ \u00a0-]{1,2}\d{2,}(?!\w))*/iy
const LINE = /[^\r\n]*/y

/** "password=…", "token": "…", {code: …}, <clave>…</clave>, ["cookie", "…"], and so on. */
export function namedSecrets(text: string): Secret[] {
  const secrets: Secret[] = []
  let from = 0
  HINT.lastIndex = 0
  for (let hint = HINT.exec(text); hint; hint = HINT.exec(text)) {
    let start = hint.index
    let end = start + hint[0].length
    while (start > from && NAME_CHARACTER.test(text[start - 1]!)) start--
    while (end < text.length && NAME_CHARACTER.test(text[end]!)) end++
    from = end
    const name = text.slice(start, end)
    const isMail = /(?:mail|correo)s?$/i.test(name)
    if (isMail || isSensitiveKey(name)) {
      const value = valueAfter(text, start, end, name)
      if (value && value.end > value.start && !isHarmless(text.slice(value.start, value.end), name)) {
        secrets.push({ ...value, instead: isMail ? '[email]' : REDACTED })
        from = value.end
      }
    }
    HINT.lastIndex = from
  }
  return secrets
}

function valueAfter(text: string, nameStart: number, nameEnd: number, name: string) {
  const start = separatorEnd(text, nameStart, nameEnd)
  if (start === undefined) return undefined
  const quote = matchAt(OPENING_QUOTE, text, start)
  if (quote) {
    const inside = start + quote.length
    return { start: inside, end: endOfQuoted(text, inside, quote) }
  }
  if (text.startsWith('[REDACTED', start) || text.startsWith('[email]', start)) return undefined
  if (text[start] === '[' || text[start] === '{') return { start, end: endOfBrackets(text, start) }
  if (/authorization|cookie/i.test(name)) return { start, end: start + matchAt(LINE, text, start).length }
  const isPhrase = /pass|pwd|clave|contrase|secret/i.test(name)
  const value = matchAt(isPhrase ? PHRASE : WORD, text, start)
  return { start, end: start + value.replace(/[\s)}\]]+$/, '').length }
}

function separatorEnd(text: string, nameStart: number, nameEnd: number): number | undefined {
  const separator = matchAt(SEPARATOR, text, nameEnd)
  if (separator) return nameEnd + separator.length
  if (text[nameEnd] === '>' && text[nameStart - 1] === '<') return nameEnd + 1
  const isFirstOfPair = /[[(]\s{0,9}\\{0,15}["'`]$/.test(text.slice(Math.max(0, nameStart - 20), nameStart))
  const comma = isFirstOfPair ? matchAt(SEPARATOR_IN_PAIR, text, nameEnd) : ''
  return comma ? nameEnd + comma.length : undefined
}

function matchAt(sticky: RegExp, text: string, index: number): string {
  sticky.lastIndex = index
  return sticky.exec(text)?.[0] ?? ''
}

/** Where the value ends: before its closing quote, or with a text that was cut off. */
function endOfQuoted(text: string, from: number, quote: string): number {
  const mark = quote.slice(-1)
  const depth = quote.length - 1
  for (let at = text.indexOf(mark, from); at >= 0; at = text.indexOf(mark, at + 1)) {
    let slashes = 0
    while (at - slashes > from && text[at - slashes - 1] === '\\') slashes++
    // More backslashes than the opening quote had: this one belongs to the value.
    const closes = slashes < depth || slashes % (2 * (depth + 1)) === depth
    // Neither does a value end before a letter or a colon: then it was cut off, and this quote begins the next.
    if (closes && !/^(?:[\wÀ-ÿ]|\s?:)/.test(text.slice(at + 1, at + 3))) return at - Math.min(slashes, depth)
  }
  return text.length
}

function endOfBrackets(text: string, from: number): number {
  const marks = /\\{0,15}["'`]|[[\]{}]/g
  marks.lastIndex = from
  let open = 0
  for (let mark = marks.exec(text); mark; mark = marks.exec(text)) {
    if (/["'`]$/.test(mark[0])) marks.lastIndex = endOfQuoted(text, marks.lastIndex, mark[0]) + mark[0].length
    else if (/[[{]/.test(mark[0])) open++
    else if (--open === 0) return marks.lastIndex
  }
  return text.length
}

/** "token: null" and "Código: 503" tell nothing of anybody. */
function isHarmless(value: string, name: string): boolean {
  if (/^\s*(?:null|undefined|true|false|\[REDACTED\]|\[email\])\s*$/.test(value)) return true
  return /^(?:code|c[oó]digo)$/i.test(name) && /^[1-5]\d\d\b(?![ \u00a0-]{1,2}\d)/.test(value)
}

/** "https://user:password@host" */
const USER_INFO = /(:\/\/)[^\s/"'<>]{1,200}@/g
const BEARER = /(\bbearer\s+)(?!token\b|\[REDACTED)[\w.~+/=-]+/gi
/** JSON that was signed, whole or cut off. */
const SIGNED = /\beyJ[\w-]+(?:\.[\w-]*)*|\beyj[\w-]{6,}\.[\w-]+\.[\w-]*/g
/** Also without its end; "logo@2x.png", "react@19.3.0" and "render@app.js:1:2" are none. */
const MAIL =
  /[^\s@"'<>()[\]{},;:\\/=?&|#]{1,64}@(?!\dx\b|v?\d+(?:\.\d+)*(?:[^\w.-]|$)|[a-z-]+:\/\/|[\w.-]+\.(?:jsx?|mjs|tsx?|bundle|jsbundle):\d)(?:[a-z\dÀ-ÿ][a-z\dÀ-ÿ.-]{0,252}|(?=[\s"'<>()\\]|$))/gi

/** Where an address ends; a position in a bundle (":12:345") is kept for the stack's sake. */
const ADDRESS_END = '[^\\s"\'<>()\\\\]*?((?::\\d+){0,2})(?=[\\s"\'<>()\\\\]|$)'
const QUERIES = [
  new RegExp(`(https?://[^\\s?#"'<>()\\\\]{1,2000})[?#]${ADDRESS_END}`, 'gi'),
  new RegExp(`()[?#](?=[\\w.%[\\]-]{1,64}=)${ADDRESS_END}`, 'gi'),
]

/** Secrets that can be told by what they look like, whatever stands before them. */
export function shapedSecrets(text: string): Secret[] {
  const userInfos = found(text, USER_INFO, '')
  const ends = new Set(userInfos.map(({ end }) => end))
  // "password@host" looks like an e-mail, but the host stays.
  const mails = found(text, MAIL, '[email]').filter(({ start }) => !ends.has(text.indexOf('@', start) + 1))
  return [...userInfos, ...mails, ...found(text, BEARER, REDACTED), ...found(text, SIGNED, REDACTED)]
}

export function secretParameters(text: string): Secret[] {
  const parameters = found(text, /([?&][^=&#\s"'<>]{1,64}=)(?!\[REDACTED)[^&#\s"'<>]+/g, REDACTED)
  return parameters.filter(({ start }) => {
    const before = text.slice(Math.max(0, start - 66), start - 1)
    return isSensitiveParameter(before.slice(Math.max(before.lastIndexOf('?'), before.lastIndexOf('&')) + 1))
  })
}

/** Every query and fragment, whatever its names say. */
export function wholeQueries(text: string): Secret[] {
  return QUERIES.flatMap((pattern) => found(text, pattern, ''))
}

/** Each match but its first group, and but its second one, which stands at the end. */
export function found(text: string, pattern: RegExp, instead: string): Secret[] {
  return [...text.matchAll(pattern)].map((match) => ({
    start: match.index + (match[1]?.length ?? 0),
    end: match.index + match[0].length - (match[2]?.length ?? 0),
    instead,
  }))
}
