import type { Board } from './Board'
import { boardSlug } from './boardTypes'

type Named = Pick<Board, 'board' | 'name'>

/** Editors mark the special boards by name or by identifier, in many spellings. */
export function isNamed({ board, name }: Named, words: readonly string[]): boolean {
  const names = [name, board].map(boardSlug)
  return words.some((word) => names.some((each) => each.includes(word)))
}

export const isUserServices = ({ board }: Named) => board === 'user-services'

export const isFrieze = ({ board }: Named) => board === 'friso-urgente'

export const isVideoBoard = (board: Named) =>
  isNamed(board, ['videos', 'video kovarelo', 'video de kovarelo', 'en corto', 'encorto'])

export const isElectionsBoard = (board: Named) => isNamed(board, ['elecciones'])

export const isCountdownBoard = (board: Named) =>
  !isUserServices(board) && isNamed(board, ['cuenta regresiva', 'conteo regresivo', 'countdown'])

/** What readers should know before they vote. */
export const isVotingInformation = ({ board }: Named) => boardSlug(board) === 'elecciones 2026'

/** Editors give the coverage of an election a dress of its own. */
export const isDressedForElection = ({ board, name }: Named) =>
  boardSlug(board).includes('maquillable') && boardSlug(name).includes('elecciones')

export const isElectionsNewsletterBoard = (board: Named) =>
  !isUserServices(board) && isNamed(board, ['boletin', 'newsletter']) && isElectionsBoard(board)
