const accents = /\p{M}/gu
const otherThanLetters = /[^a-z0-9]+/g
const outerDashes = /^-|-$/g

/** "Unidad Investigativa" and "unidad-investigativa" are one: texts that name the same thing have the same slug. */
export function slugify(text: string): string {
  return text
    .normalize('NFD')
    .replace(accents, '')
    .toLowerCase()
    .replace(otherThanLetters, '-')
    .replace(outerDashes, '')
}
