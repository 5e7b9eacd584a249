import { createHash } from 'node:crypto'

const tokenKey = /(?:token|jwt\w*|^sso_session)$/i
/** Begins where a word does: tried from each letter of a long one, it would take minutes. */
const standIn = /(?<![\w.-])(?:[\w-]+\.[\w-]+\.)?(kept-[\w-]{43})/g

/**
 * Replaces every token in an answer by something that looks like it and opens nothing: a plain text by a name, a signed
 * one by its own words with a name in place of the signature, for the app reads the reader's data out of it.
 * What was taken out is added to `tokens`, by name.
 */
export function takeTokens(answer: unknown, tokens: Map<string, string>): unknown {
  if (Array.isArray(answer)) return answer.map((each) => takeTokens(each, tokens))
  if (typeof answer !== 'object' || answer === null) return answer
  return Object.fromEntries(
    Object.entries(answer).map(([key, value]) => [
      key,
      typeof value === 'string' && value && tokenKey.test(key)
        ? standInFor(value, tokens)
        : takeTokens(value, tokens),
    ]),
  )
}

function standInFor(token: string, tokens: Map<string, string>): string {
  const name = `kept-${createHash('sha256').update(token).digest('base64url')}`
  tokens.set(name, token)
  const [header, words, signature] = token.split('.')
  if (!words || !signature) return name
  const readable = takeTokens(JSON.parse(Buffer.from(words, 'base64url').toString()), tokens)
  return [header, Buffer.from(JSON.stringify(readable)).toString('base64url'), name].join('.')
}

export const isStandIn = (authorization = '') => authorization.search(standIn) >= 0

/** Puts the tokens back where the app sends their names. */
export function putTokens(text: string, find: (name: string) => string | undefined): string {
  return text.replace(standIn, (whole, name: string) => find(name) ?? whole)
}
