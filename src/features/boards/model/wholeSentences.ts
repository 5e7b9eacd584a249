/** With the gap before it; "EE. UU." and "Dra. Ruiz" end none. Without a look behind: Safari has that since 16.4. */
const sentence = /(?:\b(?:\p{Lu}|EE|UU|Dra?|Sra?)\.(?=\s)|.)+?(?:[.!?…][»”"]?(?=\s+[\p{Lu}\d¿¡«“"])|$)/gsu

/** As many whole sentences as there is room for, but at least one: no thought breaks off in the middle. */
export function wholeSentences(text: string, longest: number): string {
  const [first = '', ...others] = (text.match(sentence) ?? []).map((each) => each.trim())
  let shown = first
  for (const next of others) {
    if (shown.length + 1 + next.length > longest) break
    shown += ` ${next}`
  }
  return shown
}
