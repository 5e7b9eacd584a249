import { found, REDACTED, type Secret } from './findSecrets'

const NAMED =
  'password|passwd|passcode|pwd|pin|otp|token|secret|cookie|session[ _-]?id|api[ _-]?key|contrase[nñ]a|clave|c[oó]digo|code'
const BETWEEN =
  'is|was|must|not|be|invalid|incorrect|wrong|es|era|no|de|inv[aá]lid[oa]|incorrect[oa]|temporal|din[aá]mica|verificaci[oó]n|seguridad|acceso'

/** "Invalid token 'x'", "The password is x1", "Tu código de acceso es 123 456", "clave → x1" */
const SENTENCE = `\\b(?:${NAMED})(?:\\\\{0,15}["'”»])?(?:\\s{1,3}(?:${BETWEEN})){0,4}(?:\\s{0,3}(?::|->|→|\\|)\\s{0,3}|\\s{1,3})`
const TOLD = [
  new RegExp(`(${SENTENCE}\\\\{0,15}["'\`“«])[^"'\`”»\\r\\n]{4,}?(?=\\\\{0,15}["'\`”»]|[\\r\\n]|$)`, 'gi'),
  // Without quotes only what no word of the sentence looks like.
  new RegExp(`(${SENTENCE})(?=[^\\s,;]{0,99}\\d)[^\\s,;"'<>(){}[\\]\\\\]{4,}(?:[ -]\\d{2,}(?!\\w))*`, 'gi'),
  // Codes come in groups, each too short to be taken for one.
  new RegExp(`(${SENTENCE})(?:\\d{2,4}(?:[\\s-]{1,3}\\d{2,4}(?!\\w))+|\\d(?:[\\s-]\\d(?!\\w)){3,})`, 'gi'),
  /()\b\d[\d\s-]{2,12}\d(?=\s{1,3}(?:es|is)\s{1,3}(?:tu|su|el|your|the)\s{1,3}(?:c[oó]digo|clave|code|pin|otp)\b)/gi,
]

/** "Unexpected token", "status code", "exit code" */
const HARMLESS = new RegExp(`((?:unexpected|status|exit)\\s)(?=${NAMED}).`, 'gi')

/** JSON within JSON brings backslashes along. */
const QUOTE = '\\\\{0,15}"'
const COLON = `${QUOTE}\\s{0,9}:\\s{0,9}`
const FIELD = `${QUOTE}(?:name|key|field|path)${COLON}\\[?${QUOTE}[^"\\\\]{0,40}(?:${NAMED})[^"\\\\]{0,40}${QUOTE}`
const VALUE = `${QUOTE}(?:value|received|input)${COLON}`
/** What was cut off ends where the next object begins. */
const END = `(?:${QUOTE}\\s{0,9}(?:[,}\\]]|$)|\\{${QUOTE})`

/** {"name":"password","value":"x"}, as forms and validators write it down, in either order. */
const FIELDS = [
  new RegExp(`(${FIELD}[^{}]{0,300}?${VALUE}(?:${QUOTE})?)(?:(?!${END}).)+`, 'gi'),
  new RegExp(`(${VALUE}${QUOTE})(?:(?!${END}).){1,2000}(?=${QUOTE}\\s{0,9},\\s{0,9}${FIELD})`, 'gi'),
]

/** Secrets that a sentence or a list of fields tells, where no name stands right before them. */
export function toldSecrets(text: string): Secret[] {
  // With another first letter they are no names. Not by looking behind: Safari can't before 16.4.
  const words = text.replace(HARMLESS, '$1x')
  return [...allIn(words, TOLD), ...allIn(text, FIELDS)]
}

const allIn = (text: string, patterns: readonly RegExp[]) =>
  patterns.flatMap((pattern) => found(text, pattern, REDACTED))
