import type { Board } from './Board'
import { isCountdownBoard, isUserServices, isVideoBoard, isVotingInformation } from './boardNames'
import { type BoardType, boardSlug, resolveBoardType } from './boardTypes'

/** What decides the look of a board. Some boards are known by more than their type. */
export type BoardKind =
  BoardType | 'featuredHeadline' | 'videos' | 'freeHtml' | 'countdown' | 'guides' | 'votingInformation'

const destinationNames = ['mas destinos nacionales', 'mas destinos nacional', 'destinos internacionales']
const travelTypes: readonly BoardType[] = ['viajarOpening', 'viajarCommercial', 'viajarMultimedia']

/** Further travel destinations are a plain list, whatever identifier their board has. */
export function isTravelDestinationsBoard(title: string): boolean {
  return destinationNames.includes(boardSlug(title).replace(/^board\b */, ''))
}

export function boardKindOf(board: Board): BoardKind {
  const identifier = boardSlug(board.board)
  if (identifier === 'free html' || boardSlug(board.name).includes('free html')) return 'freeHtml'
  if (identifier === 'articulo destacado home') return 'featuredHeadline'
  if (isVideoBoard(board)) return 'videos'
  if (isUserServices(board)) return 'guides'
  if (isCountdownBoard(board)) return 'countdown'
  if (isVotingInformation(board)) return 'votingInformation'
  const type = resolveBoardType(board)
  return isTravelDestinationsBoard(board.name) && !travelTypes.includes(type) ? 'viajarEightNotes' : type
}

/** Whether a board takes any room: lists leave the others out, so that nothing is counted or spaced for them. */
export function isBoardShown(board: Board): boolean {
  return board.articles.length > 0 || (board.name !== '' && isCountdownBoard(board))
}
