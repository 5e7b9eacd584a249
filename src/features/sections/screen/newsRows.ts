import type { CardRow, PlacedCard } from '@/features/boards/arrangement/PlacedCard'
import { place, placePair, placeRow } from '@/features/boards/arrangement/phoneArrangement'
import type { Article } from '@/features/news/model/Article'

/** The news list of a section: on phones four large stories, two pairs, then compact rows; on tablets a grid. */
export function newsRows(news: readonly Article[], isTablet: boolean): CardRow[] {
  return isTablet ? tabletRows(news) : phoneCards(news).map((card) => ({ cells: [[card]] }))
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

function tabletRows(news: readonly Article[]): CardRow[] {
  const cards = news.map((item) => place('format1', item))
  return cards.flatMap((card, index) =>
    index % 2 === 0 ? [{ cells: [[card], index + 1 < cards.length ? [cards[index + 1]!] : []] }] : [],
  )
}
