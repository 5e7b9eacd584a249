import type { Article } from '@/features/news/model/Article'
import { isSponsored } from '../model/isSponsored'
import { boardItemKey, boardItemWidgetKey, pairKey } from '../model/itemKeys'
import { hasYouTubeVideo, isIframeItem } from '../model/itemMedia'
import type { BoardFormat, CardFormat, PlacedCard } from './PlacedCard'

/** These show a video by themselves; in any other place an item with one becomes a large card. */
const formatsWithOwnVideo: ReadonlySet<BoardFormat> = new Set([
  'format1',
  'formatForum',
  'formatEmergencyTwo',
])

export function place(format: CardFormat, article: Article, position: number): PlacedCard {
  return isIframeItem(article)
    ? { format: 'iframe', article, key: boardItemWidgetKey(article, position) }
    : { format, article, key: boardItemWidgetKey(article, position) }
}

export function placeRow(article: Article, position: number): PlacedCard {
  return { ...place('format4', article, position), isPlain: true }
}

export function placePair(left: Article, right: Article, position: number): PlacedCard {
  return { format: 'format3', article: left, partner: right, key: pairKey(left, right, position) }
}

/** Walks the items against the sequence; what remains afterwards stands alone, each in a row. */
export function buildFormatSequence(
  items: readonly Article[],
  formats: readonly BoardFormat[],
): PlacedCard[] {
  const cards: PlacedCard[] = []
  let next = 0
  for (const format of formats) {
    const item = items[next]
    if (!item) break
    if (isIframeItem(item)) {
      cards.push(place('iframe', item, next++))
    } else if (format !== 'formatRowPair' && format !== 'formatRowPairForce') {
      const isVideoElsewhere = hasYouTubeVideo(item) && !formatsWithOwnVideo.has(format)
      cards.push(place(isVideoElsewhere ? 'format1' : format, item, next++))
    } else {
      const right = items[next + 1]
      cards.push(...(right ? placeTwo(item, right, next, format) : [place('format1', item, next)]))
      next += 2
    }
  }
  return [...cards, ...items.slice(next).map((item, index) => placeLeftover(item, next + index))]
}

/** Videos and embedded pages are too small for half a phone. */
function placeTwo(left: Article, right: Article, position: number, format: BoardFormat): PlacedCard[] {
  const both = [left, right]
  if (both.some(isIframeItem)) return both.map((item, index) => place('format4', item, position + index))
  if (format === 'formatRowPair' && both.some(hasYouTubeVideo)) {
    return both.map((item, index) => placeLeftover(item, position + index))
  }
  return [placePair(left, right, position)]
}

function placeLeftover(article: Article, position: number): PlacedCard {
  return hasYouTubeVideo(article) ? place('format1', article, position) : placeRow(article, position)
}

function placeOrSponsor(format: CardFormat, article: Article, position: number): PlacedCard {
  return place(isSponsored(article) ? 'sponsored' : format, article, position)
}

/** A board that somebody paid for. */
export function arrangeSponsored(items: readonly Article[]): PlacedCard[] {
  return items.map((item, position) => placeOrSponsor('format1', item, position))
}

/** The editorial stands above the columnists, as in the printed paper. */
export function arrangeOpinion(items: readonly Article[]): PlacedCard[] {
  const editorial = items.find((item) => item.isEditorial)
  const columns = items.filter((item) => item !== editorial)
  const columnists = columns.map((item, position) => place('formatColumnist', item, position))
  if (!editorial) return columnists
  return [
    { format: 'editorial', article: editorial, key: `editorial#${boardItemKey(editorial, 0)}` },
    ...columnists,
  ]
}

/** A ranking keeps its numbers, also for items with a video. */
export function arrangeMostRead(items: readonly Article[]): PlacedCard[] {
  return items.map((item, position) => ({ ...place('format4', item, position), number: position + 1 }))
}

export function arrangeList(items: readonly Article[]): PlacedCard[] {
  return items.map(placeRow)
}

export function arrangeTravelMultimedia(items: readonly Article[]): PlacedCard[] {
  return items.slice(0, 3).map((item, position) => place('format1', item, position))
}

export function arrangeTravelOpening(items: readonly Article[]): PlacedCard[] {
  const lead = items.slice(0, 3).map((item, position) => place('format1', item, position))
  const [left, right] = items.slice(3, 5)
  const isPair = left && right && ![left, right].some((item) => isIframeItem(item) || isSponsored(item))
  const rest = items.slice(isPair ? 5 : 3)
  return [
    ...lead,
    ...(isPair ? [placePair(left, right, 3)] : []),
    ...rest.map((item, index) => placeOrSponsor('format4', item, items.length - rest.length + index)),
  ]
}

export function arrangeTravelCommercial(items: readonly Article[]): PlacedCard[] {
  return items.map((item, position) => placeOrSponsor(position === 0 ? 'format5' : 'format4', item, position))
}
