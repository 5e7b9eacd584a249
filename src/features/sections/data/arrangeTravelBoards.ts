import type { Board } from '@/features/boards/model/Board'
import { boardSlug } from '@/features/boards/model/boardTypes'
import { isSponsored } from '@/features/boards/model/isSponsored'
import { newsIdentityKey } from '@/features/boards/model/itemKeys'
import type { Article } from '@/features/news/model/Article'
import { newNewsOf } from './newNewsOf'

/** So many news fill a board of destinations. */
const fullBoard = 8

const destinations = new Set([
  'destinos nacionales',
  'mas destinos nacionales',
  'mas destinos nacional',
  'destinos internacionales',
  'mas destinos internacionales',
  'mas destinos internacional',
])
const moreNews = 'mas noticias'

const isDestinations = (board: Board) => destinations.has(boardSlug(board.name))
const isMoreNews = (board: Board) => boardSlug(board.name) === moreNews
const isOpening = ({ board, name }: Board) =>
  board === 'viajar-opening' || (board === 'category' && name.toUpperCase() === 'VIAJAR')
const isPaid = ({ board }: Board) => board === 'comercial' || board === 'viajar-commercial'
/** These two show only their own news, whatever their name. */
const isFilledUp = (board: Board) => !isOpening(board) && !isPaid(board)

/**
 * Lays the travel section out as a magazine: an opening, destinations filled up from what the other boards
 * have, short commercial and multimedia boards, everything else in boards of eight.
 */
export function arrangeTravelBoards(boards: readonly Board[]): Board[] {
  const pool = buildTravelPool(boards)
  /** News that moved from the pool to the destinations. */
  const used = new Set<string>()
  const filled = new Map(
    boards
      .filter((board) => isDestinations(board) && isFilledUp(board))
      .map((board) => [board, fillToEight(board.articles, pool, used)]),
  )

  return boards.flatMap((board) => {
    const takesPart = isMoreNews(board) && isFilledUp(board)
    const articles = takesPart ? refillMoreNews(board.articles, pool, used) : board.articles
    return layOut({ ...board, articles }, filled.get(board))
  })
}

function layOut(board: Board, destinations?: readonly Article[]): Board[] {
  const { board: kind, name, articles } = board
  const as = (travelKind: string, shown: readonly Article[]) => [
    { ...board, board: travelKind, articles: shown },
  ]
  if (isOpening(board)) return as('viajar-opening', selectOpeningNews(articles))
  if (isPaid(board)) return as('viajar-commercial', articles.slice(0, 3))
  if (destinations) return as('viajar-eight-notes', destinations)
  const isMultimedia = kind === 'vida-viajar' || kind === 'viajar-multimedia'
  if (isMultimedia && boardSlug(name) !== 'vida viajar') return as('viajar-multimedia', articles.slice(0, 3))
  return chunkBoardIntoEights(board)
}

/** What may fill up a short board: the section's further news first, then that of the other boards. */
function buildTravelPool(boards: readonly Board[]): Article[] {
  const others = boards.filter((board) => !isDestinations(board) && !isMoreNews(board))
  return [...(boards.find(isMoreNews)?.articles ?? []), ...others.flatMap((board) => board.articles)]
}

/** News that an earlier board took is taken again only when nothing else is left. */
function fillToEight(
  own: readonly Article[],
  pool: readonly Article[],
  used: Set<string>,
): readonly Article[] {
  if (own.length >= fullBoard) return own.slice(0, fullBoard)
  const selected = newNewsOf(own)
  const missing = () => fullBoard - selected.length
  const fresh = newNewsOf(pool, selected).filter((news) => !used.has(newsIdentityKey(news)))
  for (const news of fresh.slice(0, missing())) {
    selected.push(news)
    used.add(newsIdentityKey(news))
  }
  return [...selected, ...newNewsOf(pool, selected).slice(0, missing())]
}

/** The further news without what now stands among the destinations. */
function refillMoreNews(own: readonly Article[], pool: readonly Article[], used: ReadonlySet<string>) {
  if (used.size === 0) return own
  const left = own.filter((news) => !used.has(newsIdentityKey(news)))
  return left.length < fullBoard ? fillToEight(left, pool, new Set(used)) : left
}

/** Four stories, the first sponsored one, then further stories, six in all. */
function selectOpeningNews(news: readonly Article[]): Article[] {
  const regular = news.filter((item) => !isSponsored(item))
  const sponsored = news.filter(isSponsored).slice(0, 1)
  return [...regular.slice(0, 4), ...sponsored, ...regular.slice(4)].slice(0, 6)
}

function chunkBoardIntoEights(board: Board): Board[] {
  const chunks: Board[] = []
  for (let start = 0; start < board.articles.length; start += fullBoard) {
    const articles = board.articles.slice(start, start + fullBoard)
    chunks.push({ ...board, board: 'viajar-eight-notes', articles })
  }
  return chunks
}
