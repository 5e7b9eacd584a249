import { plainLetters } from './plainLetters'

const otherThanLetters = /[^a-z0-9]+/g
const outerDashes = /^-|-$/g

/** "Última hora" is "ultima-hora": for comparing names that people write in many ways. Empty for a text without letters. */
export function slugify(text: string): string {
  return plainLetters(text).replace(otherThanLetters, '-').replace(outerDashes, '')
}
