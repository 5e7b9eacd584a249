import type { Article } from '@/features/news/model/Article'
import { cardMediaOf, hasYouTubeVideo, isIframeItem } from '../model/itemMedia'
import type { CardRow, PlacedCard } from './PlacedCard'
import { placeRow } from './phoneArrangement'
import { inRowsOf, pairOrStack, type TabletLayout } from './tabletLayouts'

export interface Arrangement {
  phone: (items: readonly Article[]) => PlacedCard[]
  tablet?: TabletLayout
}

/** The rows of cards that show a board. No item is lost, whatever the size of the screen. */
export function arrangeBoard(
  { phone, tablet }: Arrangement,
  items: readonly Article[],
  isTablet: boolean,
): CardRow[] {
  if (!isTablet) return phone(items).map((card) => ({ cells: [[withRoomForLinks(card)]] }))

  const stories = items.filter((item) => !isIframeItem(item))
  const rows = tablet?.(stories) ?? []
  if (rows.length === 0) return besideEachOther(withPicture(phone(items)))

  const shown = new Set(rows.flatMap(articlesOf))
  const without = stories.filter((item) => !shown.has(item)).map(placeRow)
  const frames = items.filter(isIframeItem).map(placeRow)
  return [...rows, ...beside(without), ...frames.map((card) => ({ cells: [[card]] }))]
}

/** On a phone a story with related links is too much for a list row. One with a rank keeps it, and its place in the list. */
function withRoomForLinks(card: PlacedCard): PlacedCard {
  const isRow = card.format === 'format4' && !card.isPlain && card.number === undefined
  return isRow && card.article.relatedLinks?.length ? { ...card, format: 'format1' } : card
}

export function articlesOf({ cells }: CardRow): Article[] {
  return cells.flat().flatMap(({ article, partner }) => (partner ? [article, partner] : [article]))
}

/** A lead story that has a whole page to itself brings its picture, if it has one. */
function withPicture(cards: readonly PlacedCard[]): readonly PlacedCard[] {
  const [lead] = cards
  return cards.length === 1 && lead?.format === 'formatOpeningTwo' && cardMediaOf(lead.article).picture
    ? [{ ...lead, format: 'formatOpeningOne' }]
    : cards
}

/** List rows two by two. The one that is left over gets the whole width, and a picture to fill it. */
function beside(cards: readonly PlacedCard[]): CardRow[] {
  const last = cards.at(-1)
  if (last?.format !== 'format4' || cards.length % 2 === 0) return inRowsOf(isShelf(cards) ? 3 : 2, cards)
  return [...inRowsOf(2, cards.slice(0, -1)), { cells: [[{ ...last, format: 'format1' }]] }]
}

const isShelf = (cards: readonly PlacedCard[]) => cards.length % 3 === 0 && cards[0]?.format === 'formatGame'

const stackFilms = (card: PlacedCard) =>
  card.partner && [card.article, card.partner].some(hasYouTubeVideo)
    ? pairOrStack(card.article, card.partner)
    : [card]

/** The phone's order with two list rows beside each other: a tablet's width is too much for one. */
function besideEachOther(cards: readonly PlacedCard[]): CardRow[] {
  const rows: CardRow[] = []
  let list: PlacedCard[] = []
  const endList = () => {
    rows.push(...beside(list))
    list = []
  }
  for (const card of cards.flatMap(stackFilms)) {
    if (card.format === 'format4' || card.format === 'formatGame') list.push(card)
    else {
      endList()
      rows.push({ cells: [[card]] })
    }
  }
  endList()
  return rows
}
