/** Scripts without capitals may be broken anywhere. */
const endsInside = /[\p{Lu}\p{Ll}\d]+$/u
const goesOn = /^[\p{Lu}\p{Ll}\d]+/u

/** How much of the longest word that is broken inside stands in its first line; 1 when all are whole. */
export function shareOfTornWord(lines: readonly string[]): number {
  const shares = lines.map((line, index) => {
    const [start = ''] = endsInside.exec(line) ?? []
    const [rest = ''] = goesOn.exec(lines.slice(index + 1).join('')) ?? []
    return start === '' ? 1 : start.length / (start.length + rest.length)
  })
  return Math.min(1, ...shares)
}
