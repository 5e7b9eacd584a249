/** One after the other, with a full stop where none stands yet. */
export const joinSentences = (parts: readonly string[]): string =>
  parts
    .map((part) => part.trim())
    .filter(Boolean)
    .reduce((said, part) => (said ? `${said}${/[.!?…:][”"»]?$/.test(said) ? '' : '.'} ${part}` : part), '')
