import type { CardRow, PlacedCard } from '@/features/boards/arrangement/PlacedCard'
import { place, placePair, placeRow } from '@/features/boards/arrangement/phoneArrangement'
import { inRowsOf } from '@/features/boards/arrangement/tabletLayouts'
import type { Article } from '@/features/news/model/Article'

/** The news list of a section: on phones four large stories, two pairs, then compact rows; on tablets a grid. */
export function newsRows(news: readonly Article[], isTablet: boolean): CardRow[] {
  return isTablet
    ? inRowsOf(
        2,
        news.map((item) => place('format1', item)),
      )
    : phoneCards(news).map((card) => ({ cells: [[card]] }))
}

/** The same for a subsection, which has nothing above it: on tablets its first stories are large, the others are rows. */
export function subsectionNewsRows(news: readonly Article[], isTablet: boolean): CardRow[] {
  if (!isTablet) return newsRows(news, false)
  return inRowsOf(
    2,
    news.map((item, position) => place(position < largeStories ? 'format1' : 'format4', item)),
  )
}

const largeStories = 4
const pairsEnd = 8

function phoneCards(news: readonly Article[]): PlacedCard[] {
  const cards: PlacedCard[] = []
  for (let position = 0; position < news.length; position++) {
    const item = news[position]!
    const next = news[position + 1]
    if (position < largeStories) cards.push(place('format1', item))
    else if (position < pairsEnd && next) {
      cards.push(placePair(item, next))
      position++
    } else cards.push(placeRow(item))
  }
  return cards
}
