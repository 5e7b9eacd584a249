import type { Article } from '@/features/news/model/Article'
import { isSponsored } from '../model/isSponsored'
import { hasYouTubeVideo, isIframeItem } from '../model/itemMedia'
import type { BoardFormat, CardFormat, PlacedCard } from './PlacedCard'

/** These show a video by themselves; in any other place an item with one becomes a large card. */
const formatsWithOwnVideo: ReadonlySet<BoardFormat> = new Set([
  'format1',
  'formatForum',
  'formatEmergencyTwo',
])

export function place(format: CardFormat, article: Article): PlacedCard {
  return { format: isIframeItem(article) ? 'iframe' : format, article }
}

export function placeRow(article: Article): PlacedCard {
  return { ...place('format4', article), isPlain: true }
}

export function placePair(left: Article, right: Article): PlacedCard {
  return { format: 'format3', article: left, partner: right }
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
      cards.push(place('iframe', item))
      next++
    } else if (format !== 'formatRowPair' && format !== 'formatRowPairForce') {
      const isVideoElsewhere = hasYouTubeVideo(item) && !formatsWithOwnVideo.has(format)
      cards.push(place(isVideoElsewhere ? 'format1' : format, item))
      next++
    } else {
      const right = items[next + 1]
      cards.push(...(right ? placeTwo(item, right, format) : [place('format1', item)]))
      next += 2
    }
  }
  return [...cards, ...items.slice(next).map(placeLeftover)]
}

/** Videos and embedded pages are too small for half a phone. */
function placeTwo(left: Article, right: Article, format: BoardFormat): PlacedCard[] {
  const both = [left, right]
  if (both.some(isIframeItem)) return both.map((item) => place('format4', item))
  if (format === 'formatRowPair' && both.some(hasYouTubeVideo)) return both.map(placeLeftover)
  return [placePair(left, right)]
}

function placeLeftover(article: Article): PlacedCard {
  return hasYouTubeVideo(article) ? place('format1', article) : placeRow(article)
}

function placeOrSponsor(format: CardFormat, article: Article): PlacedCard {
  return place(isSponsored(article) ? 'sponsored' : format, article)
}

/** A board that somebody paid for. */
export function arrangeSponsored(items: readonly Article[]): PlacedCard[] {
  return items.map((item) => placeOrSponsor('format1', item))
}

/** Among these a column with a film shows it. */
const columnistsInSequence = 6

/** The editorial stands above the columnists, as in the printed paper. */
export function arrangeOpinion(items: readonly Article[]): PlacedCard[] {
  const editorial = items.find((item) => item.isEditorial)
  const columns = items.filter((item) => item !== editorial)
  const columnists = columns.map((item, position) =>
    place(position < columnistsInSequence && hasYouTubeVideo(item) ? 'format1' : 'formatColumnist', item),
  )
  return editorial ? [{ format: 'editorial', article: editorial }, ...columnists] : columnists
}

/** A ranking keeps its numbers, also for items with a video. */
export function arrangeMostRead(items: readonly Article[]): PlacedCard[] {
  return items.map((item, position) => ({ ...place('format4', item), number: position + 1 }))
}

export function arrangeList(items: readonly Article[]): PlacedCard[] {
  return items.map(placeRow)
}

export function arrangeTravelMultimedia(items: readonly Article[]): PlacedCard[] {
  return items.slice(0, 3).map((item) => place('format1', item))
}

export function arrangeTravelOpening(items: readonly Article[]): PlacedCard[] {
  const lead = items.slice(0, 3).map((item) => place('format1', item))
  const [left, right] = items.slice(3, 5)
  const isPair = left && right && ![left, right].some((item) => isIframeItem(item) || isSponsored(item))
  const rest = items.slice(isPair ? 5 : 3)
  return [
    ...lead,
    ...(isPair ? [placePair(left, right)] : []),
    ...rest.map((item) => placeOrSponsor('format4', item)),
  ]
}

export function arrangeTravelCommercial(items: readonly Article[]): PlacedCard[] {
  return items.map((item, position) => placeOrSponsor(position === 0 ? 'format5' : 'format4', item))
}
