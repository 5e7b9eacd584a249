/** A name within a sentence, the number of a document, an address. Companies are nobody. */
const naming = /[\p{L}\d,;]["”)]?\s["“(]?(?!Club|Brisala|Kovarelo|Google|Apple)\p{Lu}|\d{4}|@/u

const kept = new Set<string>()

/**
 * What a server says to one reader may name people. Then it stays as it is written: the translator is a public one. Of a
 * `title` within it everybody may know.
 */
export function keepFromTranslator(said: string, title = ''): string {
  if (naming.test(said.replace(title, ''))) kept.add(said)
  return said
}

/** Also where it follows on words of ours. */
export const isKeptFromTranslator = (text: string) => [...kept].some((said) => text.includes(said))
