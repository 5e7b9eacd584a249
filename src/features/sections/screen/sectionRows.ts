import { ownKeys } from '@/core/text/ownKeys'
import type { CardRow } from '@/features/boards/arrangement/PlacedCard'
import type { Board } from '@/features/boards/model/Board'
import { isBoardShown } from '@/features/boards/model/boardKinds'
import { boardSlug } from '@/features/boards/model/boardTypes'
import type { ElectionPiece } from '@/features/boards/model/ElectionPiece'
import { newsIdentityKey } from '@/features/boards/model/itemKeys'
import type { Article } from '@/features/news/model/Article'
import { newsRows, subsectionNewsRows } from './newsRows'

/** One row of a section's page. Its key stays the same while the reader is there. */
export type SectionRow =
  | { kind: 'ad'; key: string; adUnitId: string; isOnTop: boolean }
  | {
      kind: 'board'
      key: string
      board: Board
      position: number
      hidesTitle: boolean
      isSponsored: boolean
      isPlain?: boolean
    }
  | { kind: 'moreNews'; key: string }
  | { kind: 'election'; key: string; piece: ElectionPiece }
  | { kind: 'news'; key: string; row: CardRow; isFirst: boolean }

export interface SectionContent {
  path: string
  boards: readonly Board[]
  news: readonly Article[]
  isTravel: boolean
  isTablet: boolean
  /** Among the tabs of the home, where boards without a title over the first one are not meant to be seen. */
  isTab?: boolean
  /** The advertising units of the page's three places. Where one is missing, there is no advertising. */
  ads: { header?: string; footer?: string; inline?: string }
}

/** The inline advertising of a plain list stands behind its large stories. */
const rowsBeforeAd = 4

const commercialKinds = ['comercial', 'viajar-commercial', 'vida-viajar']

/** A section's front page: its boards between two advertising places, then all its news. */
export function sectionRows(content: SectionContent): SectionRow[] {
  const { path, news, isTravel, isTablet, isTab, ads } = content
  const filled = content.boards.filter(isBoardShown)
  const boards = isTab && filled[0]?.name === '' ? [] : filled
  const shownBoards = boardRows(boards, isTravel)
  const hasOwnMoreNews = isTravel && !isTab && boards.some(({ name }) => boardSlug(name) === 'mas noticias')
  const list = hasOwnMoreNews ? [] : newsListRows(newsRows(news, isTablet))
  return [
    // Without boards both places for advertising would follow one another before any news, and nothing would stand above
    // what is "more". So there is one, as among the tabs, and no heading.
    ...(shownBoards.length > 0 ? adRow(`section_${path}_header_ad`, ads.header, true) : []),
    ...shownBoards,
    ...(shownBoards.length + list.length > 0
      ? adRow(`section_${path}_footer_ad`, ads.footer, shownBoards.length === 0)
      : []),
    ...(shownBoards.length > 0 && list.length > 0 ? [{ kind: 'moreNews', key: 'moreNews' } as const] : []),
    ...list,
  ]
}

/** A subsection: one list, with advertising between its large stories and the rest on phones. */
export function subsectionRows({ path, news, isTablet, ads }: SectionContent): SectionRow[] {
  const list = newsListRows(subsectionNewsRows(news, isTablet))
  if (isTablet || list.length <= rowsBeforeAd) return list
  const ad = adRow(`subsection_${path}_inline_after_4`, ads.inline, false)
  return [...list.slice(0, rowsBeforeAd), ...ad, ...list.slice(rowsBeforeAd)]
}

export function adRow(key: string, adUnitId: string | undefined, isOnTop: boolean): SectionRow[] {
  return adUnitId ? [{ kind: 'ad', key, adUnitId, isOnTop }] : []
}

/** Boards that follow one another under one name share its heading; the travel section opens without one. */
function boardRows(boards: readonly Board[], isTravel: boolean): SectionRow[] {
  const keyOf = ownKeys()
  return boards.map((board, position) => {
    const slug = boardSlug(board.name)
    const isOpening = position === 0 && slug === 'viajar'
    const repeatsName = position > 0 && slug === boardSlug(boards[position - 1]!.name)
    return {
      kind: 'board',
      key: keyOf(`board ${slug}`),
      board,
      position,
      hidesTitle: isTravel && (isOpening || repeatsName),
      isSponsored: isTravel && commercialKinds.includes(board.board),
    }
  })
}

export function newsListRows(rows: readonly CardRow[]): SectionRow[] {
  const keyOf = ownKeys()
  return rows.map((row, index) => ({
    kind: 'news',
    key: keyOf(`news ${newsIdentityKey(row.cells[0]![0]!.article)}`),
    row,
    isFirst: index === 0,
  }))
}
