import type { Board } from './Board'

const longestKicker = 20
const longestHeadline = 150

const limited = (text: string, length: number) => text.replace(/\s+/g, ' ').trim().slice(0, length).trimEnd()

/** "Agua | El viaje del agua": what stands before the bar, and the headline. */
function splitFeaturedTitle(title: string) {
  const [kicker = '', ...rest] = title.split('|')
  return { kicker: limited(kicker, longestKicker), headline: rest.join('|'), hasBar: rest.length > 0 }
}

/** What the featured headline of a board says; both empty when there is nothing to say. */
export function featuredTitleOf({ articles, name }: Pick<Board, 'articles' | 'name'>) {
  const { title, text, lead } = articles[0]!
  const split = splitFeaturedTitle(title)
  if (split.hasBar) {
    const kicker = split.kicker ? `${split.kicker} | ` : '| '
    return { kicker, headline: limited(split.headline, longestHeadline) }
  }
  // Links that editors made by hand may have one sentence for everything.
  const kicker = limited((text !== title && text.trim()) || name, longestKicker)
  const headline = limited(title.trim() || lead.replace(/^\s*\|+/, ''), longestHeadline)
  return { kicker: kicker && headline ? `${kicker} | ` : kicker, headline }
}
