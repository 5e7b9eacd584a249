const accents = /\p{M}/gu
const otherSigns = /[^a-z0-9]+/g
const mostKnown = 1_000

/** In lower case and without accents, the form in which names are compared: "Árbol ÑANDÚ" is "arbol nandu". */
export const plainLetters = remembering((text) => text.normalize('NFD').replace(accents, '').toLowerCase())

/** The same with nothing but single blanks between the words: "Lo_más--leído!" is "lo mas leido". */
export const plainWords = remembering((text) => plainLetters(text).replace(otherSigns, ' ').trim())

/** The same few names are compared over and over, and the engine of phones is slow at this. */
function remembering(convert: (text: string) => string) {
  const known = new Map<string, string>()
  return (text: string): string => {
    const before = known.get(text)
    if (before !== undefined) return before
    const plain = convert(text)
    if (text.length <= 100) {
      if (known.size >= mostKnown) known.clear()
      known.set(text, plain)
    }
    return plain
  }
}
