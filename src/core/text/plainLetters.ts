const accents = /\p{M}/gu
const otherSigns = /[^a-z0-9]+/g
/** The same few names are compared over and over, and the engine of phones is slow at this. */
const known = new Map<string, string>()
const mostKnown = 1_000

/** In lower case and without accents, the form in which names are compared: "Árbol ÑANDÚ" is "arbol nandu". */
export function plainLetters(text: string): string {
  const before = known.get(text)
  if (before !== undefined) return before
  const plain = text.normalize('NFD').replace(accents, '').toLowerCase()
  if (text.length <= 100) {
    if (known.size >= mostKnown) known.clear()
    known.set(text, plain)
  }
  return plain
}

/** The same with nothing but single blanks between the words: "Lo_más--leído!" is "lo mas leido". */
export const plainWords = (text: string) => plainLetters(text).replace(otherSigns, ' ').trim()
