/** Names that promise a secret wherever one of these stands in them: "newPassword", "x-refresh-token". */
const FRAGMENTS =
  /password|passwd|passphrase|contrase|secret|token|authorization|cookie|credential|bearer|jwt|apikey|privatekey/

/** These mean a secret only as a word of their own: "login_pass", but not "compass". */
const WORDS = new Set(['pass', 'pwd', 'pin', 'clave', 'otp', 'totp', 'sid', 'auth', 'ticket', 'nonce'])

/** Codes that open something; the code of a country, a status or a postal district doesn't. */
const OPENING_CODE =
  /^(?:auth|otp|sms|mfa|login|access|reset|recovery|security|activation|confirmation|verification)?codes?$|^codeverifier$|^codigos?(?:de)?(?:acceso|activacion|confirmacion|recuperacion|seguridad|verificacion)?$/

/** A reader's session; the diagnostics number the visits and the starts of the app, and tell whether there `has` been one. */
const SESSION = /^(?!nav|startup|.*per).*(?:session|sess|sesion)(?:id)?$/

/** Whether what is kept under this name must not be told: a key of JSON, of a form, a header, a setting. */
export function isSensitiveKey(key: string): boolean {
  const words = key
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .toLowerCase()
    .split(/[^a-z\d]+/)
  const name = words.join('')
  return (
    FRAGMENTS.test(name) ||
    OPENING_CODE.test(name) ||
    (SESSION.test(name) && !words.includes('has')) ||
    words.some((word) => WORDS.has(word))
  )
}

/** In an address these words are enough, wherever they stand in the name of a parameter. */
export function isSensitiveParameter(name: string): boolean {
  return /token|auth|password|cookie|secret|session|jwt|email|key/i.test(name) || isSensitiveKey(name)
}
