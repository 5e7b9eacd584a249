import type { Board } from './Board'

interface FeaturedTitle {
  kicker: string
  headline: string
}

const longestKicker = 20
const longestHeadline = 150

const cleaned = (text: string) => text.replace(/\s+/g, ' ').trim()
const limited = (text: string, length: number) => cleaned(text).slice(0, length).trimEnd()

/** "Agua | El viaje del agua": what stands before the bar, and the headline. */
function splitFeaturedTitle(title: string): FeaturedTitle & { hasBar: boolean } {
  const [kicker = '', ...rest] = cleaned(title).split('|')
  return { kicker: kicker.trim(), headline: rest.join('|').trim(), hasBar: rest.length > 0 }
}

/** What the featured headline of a board says; both empty when there is nothing to say. */
export function featuredTitleOf({ articles, name }: Pick<Board, 'articles' | 'name'>): FeaturedTitle {
  const [article] = articles
  const split = splitFeaturedTitle(article?.title ?? '')
  if (split.hasBar) {
    const kicker = limited(split.kicker, longestKicker)
    return { kicker: kicker ? `${kicker} | ` : '| ', headline: limited(split.headline, longestHeadline) }
  }
  const kicker = limited(cleaned(article?.text ?? '') || name, longestKicker)
  const title = article?.title.trim() || article?.lead || ''
  const headline = limited(title.replace(/^\s*\|+\s*/, ''), longestHeadline)
  return { kicker: kicker && headline ? `${kicker} | ` : kicker, headline }
}
