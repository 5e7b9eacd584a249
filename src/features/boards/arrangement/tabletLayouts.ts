import type { Article } from '@/features/news/model/Article'
import { hasYouTubeVideo } from '../model/itemMedia'
import type { CardFormat, CardRow, PlacedCard } from './PlacedCard'
import { arrangeMostRead, arrangeOpinion, place, placePair } from './phoneArrangement'

/** The rows of a board on a tablet. Items beyond its cells are left out here; `arrangeBoard` finds them a place. */
export type TabletLayout = (items: readonly Article[]) => CardRow[]

/** White is enough between their cards. */
const withoutLines = (rows: readonly CardRow[]) => rows.map((row) => ({ ...row, hasNoLines: true }))

/** Equal columns, one item each. A pair that misses its second item keeps its column free. */
function columns(
  items: readonly Article[],
  start: number,
  end: number,
  format: CardFormat = 'format1',
): CardRow[] {
  const shown = items.slice(start, end)
  if (shown.length === 0) return []
  // A quarter of the page is too little for a film.
  if (shown.length > 3 && shown.some(hasYouTubeVideo)) return groupAroundVideos(shown, format)
  const cells: PlacedCard[][] = shown.map((item) => [place(format, item)])
  if (end - start === 2 && cells.length === 1) cells.push([])
  return [{ cells }]
}

/** One item large, the next two as a pair beside it. A lead without company has the whole row. */
function leadAndPair(items: readonly Article[], start: number, format: CardFormat = 'format1'): CardRow[] {
  const [lead, left, right] = items.slice(start, start + 3)
  if (!lead) return []
  const cells = [[place(format, lead)]]
  if (left && right) cells.push(pairOrStack(left, right))
  else if (left) cells.push([place('format1', left)])
  return [{ cells }]
}

/** Half of a half is too little for a film: with one, the two lie one below the other. */
export function pairOrStack(left: Article, right: Article): PlacedCard[] {
  const both = [left, right]
  if (!both.some(hasYouTubeVideo)) return [placePair(left, right)]
  return both.map((item) => place(hasYouTubeVideo(item) ? 'format1' : 'format4', item))
}

/** The same, but a lead without company keeps to its half. */
function halfAndPair(items: readonly Article[], start: number): CardRow[] {
  return leadAndPair(items, start).map(({ cells }) => ({
    cells: cells.length === 1 ? [...cells, []] : cells,
  }))
}

export const openingLayout: TabletLayout = (items) =>
  items.length > 2 ? [...leadAndPair(items, 0, 'formatOpeningTwo'), ...halfAndPair(items, 3)] : []

export const panoramaLayout: TabletLayout = (items) => [
  ...leadAndPair(items, 0, 'formatOpeningTwo'),
  ...leadAndPair(items, 3),
  ...leadAndPair(items.slice(0, 8), 6),
  ...band(items, 8, 12),
  ...leadAndPair(items, 12),
]

/** Four narrow columns; at least two, so that a single item doesn't fill the page. */
function band(items: readonly Article[], start: number, end: number): CardRow[] {
  const isLone = ({ cells }: CardRow) =>
    cells.length === 1 && !cells.flat().some(({ article }) => hasYouTubeVideo(article))
  return columns(items, start, end).map((row) => (isLone(row) ? { cells: [...row.cells, []] } : row))
}

/** Lines in all of its rows, so that the last one doesn't seem to belong to something else. */
export const agendaLayout: TabletLayout = (items) => [
  ...columns(items, 0, 2),
  ...columns(items, 2, 6),
  ...halfAndPair(items, 6),
]

/** A single story is not worth columns: the phone's order has a larger card for it. */
function twoOnTop(items: readonly Article[]): CardRow[] {
  const [lead, second] = items
  return lead && second ? [{ cells: [[place('format6', lead)], [place('format1', second)]] }] : []
}

export const standardSectionLayout: TabletLayout = (items) => [...twoOnTop(items), ...columns(items, 2, 5)]

export const sectionGridLayout: TabletLayout = (items) => [
  ...twoOnTop(items),
  ...(items.length > 5 ? columns(items, 2, 6) : []),
]

export const opinionLayout: TabletLayout = (items) => {
  const cards = arrangeOpinion(items)
  const lead = cards.filter((card) => card.format === 'editorial')
  // Beside each other all show who writes, also those with a film.
  const columnists = cards.slice(lead.length).map(({ article }) => place('formatColumnist', article))
  return [...lead.map((card) => ({ cells: [[card]] })), ...withoutLines(inRowsOf(2, columnists))]
}

export const trendsLayout: TabletLayout = (items) => columns(items, 0, 3)

export const partnerPressLayout: TabletLayout = (items) => {
  const [lead, ...side] = items.slice(0, 3)
  if (!lead) return []
  const cells = [[place('format1', lead)]]
  if (side.length > 0) cells.push(side.map((item) => place('format4', item)))
  return withoutLines([{ cells }])
}

export const mostReadLayout: TabletLayout = (items) => withoutLines(inRowsOf(2, arrangeMostRead(items)))

/** The lead across the page, four small stories below it, then a larger one beside an advertisement. */
export const secondEmergencyLayout: TabletLayout = (items) => {
  const [lead, ...rest] = items
  if (!lead) return []
  const [feature] = rest.splice(2, 1)
  return [
    { cells: [[place('formatEmergencyTwo', lead)]] },
    ...columns(rest, 0, 4, 'emergencyStory'),
    ...(feature ? [{ cells: [[place('besideAd', feature)]] }] : []),
    ...groupAroundVideos(rest.slice(4), 'emergencyStory'),
  ]
}

/** Rows of three; a video takes a row of its own. */
function groupAroundVideos(items: readonly Article[], format: CardFormat): CardRow[] {
  const rows: PlacedCard[][] = []
  let isOpen = false
  for (const item of items) {
    const card = place(hasYouTubeVideo(item) ? 'format1' : format, item)
    const row = rows.at(-1)
    if (!hasYouTubeVideo(item) && isOpen && row && row.length < 3) row.push(card)
    else rows.push([card])
    isOpen = !hasYouTubeVideo(item)
  }
  return rows.map((cards) => ({ cells: cards.map((card) => [card]) }))
}

/** Rows of so many cards; the last one keeps its empty columns. */
export function inRowsOf(count: number, cards: readonly PlacedCard[]): CardRow[] {
  const rows: CardRow[] = []
  for (let start = 0; start < cards.length; start += count) {
    const cells = cards.slice(start, start + count).map((card) => [card])
    while (cells.length < count) cells.push([])
    rows.push({ cells })
  }
  return rows
}
