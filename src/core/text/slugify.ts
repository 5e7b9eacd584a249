const accents = /\p{M}/gu
const otherThanLetters = /[^a-z0-9]+/g
const outerDashes = /^-|-$/g

/** "Última hora" is "ultima-hora": for comparing names that people write in many ways. Empty for a text without letters. */
export function slugify(text: string): string {
  return text
    .toLowerCase()
    .normalize('NFD')
    .replace(accents, '')
    .replace(otherThanLetters, '-')
    .replace(outerDashes, '')
}
