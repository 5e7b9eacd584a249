/** Between two sentences; "EE. UU." and "Dra. Ruiz" are none. */
const sentenceEnd = /(?<=[.!?…][»”"]?)(?<!\b(?:\p{Lu}|EE|UU|Dra?|Sra?)\.)\s+(?=[\p{Lu}\d¿¡«“"])/u

/** As many whole sentences as there is room for, but at least one: no thought breaks off in the middle. */
export function wholeSentences(text: string, longest: number): string {
  const [first = '', ...others] = text.split(sentenceEnd)
  let shown = first
  for (const sentence of others) {
    if (shown.length + 1 + sentence.length > longest) break
    shown += ` ${sentence}`
  }
  return shown
}
