/** Of their height, in the bold letters of headlines. */
const letterWidth = 0.58

/** About how much room the longest word of a text takes. With less it would be broken. */
export function longestWord(text: string, fontSize: number): number {
  const letters = Math.max(...text.split(/[\s\u00A0-]+/).map((word) => word.length))
  return Math.ceil(letters * letterWidth * fontSize)
}
