import type { Board } from './Board'

const longestKicker = 20
const longestHeadline = 150

const limited = (text: string, length: number) => text.replace(/\s+/g, ' ').trim().slice(0, length).trimEnd()

/** What the featured headline of a board says; both empty when there is nothing to say. */
export function featuredTitleOf({ articles, name }: Pick<Board, 'articles' | 'name'>) {
  const { title, text, lead } = articles[0]!
  // "Agua | El viaje del agua": what stands before the bar, and the headline.
  const [before = '', ...after] = title.split('|')
  if (after.length > 0) {
    const kicker = `${limited(before, longestKicker)} | `.trimStart()
    return { kicker, headline: limited(after.join('|'), longestHeadline) }
  }
  const kicker = limited(text.trim() || name, longestKicker)
  const headline = limited(title.trim() || lead.replace(/^\s*\|+/, ''), longestHeadline)
  return { kicker: kicker && headline ? `${kicker} | ` : kicker, headline }
}
