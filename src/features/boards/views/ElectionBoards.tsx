import { useBoards } from '../BoardsScope'
import type { BoardViewProps } from './BoardViewProps'

export function Countdown() {
  return useBoards().renderElectionPiece({ kind: 'countdown' })
}

export function Guides({ board }: BoardViewProps) {
  return useBoards().renderElectionPiece({ kind: 'guides', articles: board.articles })
}

export function VotingInformation({ board }: BoardViewProps) {
  return useBoards().renderElectionPiece({ kind: 'votingInformation', article: board.articles[0]! })
}
