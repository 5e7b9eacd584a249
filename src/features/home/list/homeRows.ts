import { ownKeys } from '@/core/text/ownKeys'
import type { Board } from '@/features/boards/model/Board'
import { isBoardShown } from '@/features/boards/model/boardKinds'
import {
  isCountdownBoard,
  isDressedForElection,
  isElectionsBoard,
  isElectionsNewsletterBoard,
  isFrieze,
} from '@/features/boards/model/boardNames'
import { boardSlug } from '@/features/boards/model/boardTypes'

/** One row of the front page. Its key stays the same from one edition to the next. */
export type HomeRow =
  | { kind: 'board'; key: string; board: Board; hidesTitle: boolean; hasSpaceAbove: boolean }
  | { kind: 'elections' | 'indicators' | 'countdown'; key: string }
  | { kind: 'ad'; key: string; adUnitId: string; isFirst: boolean }

export interface FrontPage {
  boards: readonly Board[]
  /** The reader has closed the urgent frieze. */
  isFriezeClosed: boolean
  hasElectionsUi: boolean
  /** The markets have quotes. */
  hasIndicators: boolean
  /** The advertising units from top to bottom. Where one is missing, its place stays empty. */
  adUnits: readonly (string | undefined)[]
}

/** The boards in their order, and what stands between them. */
export function homeRows(page: FrontPage): HomeRow[] {
  const { boards, isFriezeClosed, hasElectionsUi, hasIndicators, adUnits } = page
  const rows: HomeRow[] = []
  const isFriezeShown = !isFriezeClosed && boards.some((board) => isFrieze(board) && isBoardShown(board))
  const indicatorsAfter = hasIndicators && (boards.find(named('podcast')) ?? boards.find(named('economia')))
  // One that is dressed for the election brings its own along.
  const hasCountdown = [isCountdownBoard, isElectionsNewsletterBoard, isDressedForElection]
  const countdownAfter = boards.some((board) => hasCountdown.some((test) => test(board)))
    ? undefined
    : boards.find(isElectionsBoard)
  const electionsAfter = hasElectionsUi ? boards.find(named('emergencia2')) : undefined
  const keyOf = ownKeys()
  let previous: Board | undefined
  let bannersPlaced = 0
  let boardsSinceBanner = 0

  for (const board of boards) {
    const isClosed = isFrieze(board) && isFriezeClosed
    const isHidden = isClosed || !isBoardShown(board)
    if (!isHidden) {
      rows.push({
        kind: 'board',
        key: keyOf(`${board.board} ${boardSlug(board.name)}`),
        board,
        hidesTitle: (!previous && !isFriezeShown && !isFrieze(board)) || continuesOpening(board, previous),
        hasSpaceAbove: !previous && !isFriezeShown,
      })
    }
    if (board === electionsAfter) rows.push({ kind: 'elections', key: 'elections' })
    if (board === indicatorsAfter) rows.push({ kind: 'indicators', key: 'indicators' })
    if (board === countdownAfter) rows.push({ kind: 'countdown', key: 'countdown' })

    // A board that shows nothing doesn't count. A closed frieze does, so that closing it moves no banner.
    if (isHidden && !isClosed) continue
    boardsSinceBanner++
    if (
      bannersPlaced < adUnits.length &&
      boardsSinceBanner > 1 &&
      board.board !== 'articulo-destacado-home'
    ) {
      const adUnitId = adUnits[bannersPlaced]
      const key = `home_board_banner_${bannersPlaced}`
      if (adUnitId) rows.push({ kind: 'ad', key, adUnitId, isFirst: bannersPlaced === 0 })
      bannersPlaced++
      boardsSinceBanner = 0
    }
    if (!isHidden) previous = board
  }
  return rows
}

/** The panorama and the agenda go on with the opening above them, without a title between. */
function continuesOpening({ board }: Board, previous: Board | undefined): boolean {
  return (
    previous !== undefined &&
    /opening|apertura/.test(previous.board) &&
    (board.includes('panorama') || board === 'agenda-dia')
  )
}

const named = (identifier: string) => (board: Board) => board.board === identifier
