/** Scripts without capitals may be broken anywhere. */
const endsInside = /[\p{Lu}\p{Ll}\d]$/u
const goesOn = /^[\p{Lu}\p{Ll}\d%]/u
const lastWord = /\S*$/
const firstWord = /^\S*/

/** How much of the longest word that is broken inside stands in its first line; 1 when all are whole. */
export function shareOfTornWord(lines: readonly string[]): number {
  const shares = lines.map((line, index) => {
    const below = lines.slice(index + 1).join('')
    if (!endsInside.test(line) || !goesOn.test(below)) return 1
    const start = lastWord.exec(line)![0].length
    return start / (start + firstWord.exec(below)![0].length)
  })
  return Math.min(1, ...shares)
}
