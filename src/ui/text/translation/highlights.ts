export interface Stretch {
  readonly text: string
  readonly isHighlighted: boolean
}

/** Every occurrence of a term, as written; where two begin together, the first of the list. */
export function highlightTerms(text: string, terms: readonly string[]): readonly Stretch[] {
  const wanted = terms.filter((term) => term !== '')
  const stretches: Stretch[] = []
  let place = 0
  while (place < text.length) {
    const next = nearest(text, wanted, place)
    const end = next?.start ?? text.length
    if (end > place) stretches.push({ text: text.slice(place, end), isHighlighted: false })
    if (next) stretches.push({ text: next.term, isHighlighted: true })
    place = end + (next?.term.length ?? 0)
  }
  return stretches
}

function nearest(text: string, terms: readonly string[], from: number) {
  let best: { start: number; term: string } | undefined
  for (const term of terms) {
    const start = text.indexOf(term, from)
    if (start >= 0 && (!best || start < best.start)) best = { start, term }
  }
  return best
}

/** The one phrase that comes first, in whatever letter case; of two at the same place the longer one. */
export function highlightPhrase(text: string, phrases: readonly string[]): readonly Stretch[] {
  // Some capitals have small forms of another length; then only the text as written can be searched.
  const lowered = text.toLowerCase()
  const searched = lowered.length === text.length ? lowered : text
  const longestFirst = phrases
    .map((phrase) => phrase.trim().toLowerCase())
    .sort((a, b) => b.length - a.length)
  const found = nearest(
    searched,
    longestFirst.filter((phrase) => phrase !== ''),
    0,
  )
  if (!found) return [{ text, isHighlighted: false }]
  const end = found.start + found.term.length
  return [
    { text: text.slice(0, found.start), isHighlighted: false },
    { text: text.slice(found.start, end), isHighlighted: true },
    { text: text.slice(end), isHighlighted: false },
  ].filter((stretch) => stretch.text !== '')
}
