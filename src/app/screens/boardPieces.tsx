import type { FreeHtmlPieceProps } from '@/features/boards/freeHtml/FreeHtmlPiece'
import type { ElectionPiece } from '@/features/boards/model/ElectionPiece'
import { elections } from '@/features/elections/feature'
import { ResultsGround } from '@/features/elections/results/ResultsGround'
import type { Article } from '@/features/news/model/Article'
import { screenIn } from '../features/featureScreens'
import { LatePiece } from './LatePiece'
import { latePieces } from './latePieces'

/** Comes with the player, which no other card of the front page needs. */
export const renderForumVideo = (article: Article) => (
  <LatePiece screen={latePieces.forumVideo} given={{ article }} />
)

/** Far down on the front page, and heavy: no part of the first download. */
export const renderFreeHtmlPiece = (piece: FreeHtmlPieceProps) => (
  <LatePiece screen={latePieces.freeHtml} given={piece} />
)

/** No part of what is fetched beforehand: most days have no election. */
const electionPiece = screenIn(
  elections,
  async () => (await import('@/features/elections/pieces/ElectionPieceView')).ElectionPieceView,
)

export const renderElectionPiece = (piece: ElectionPiece) => (
  <LatePiece screen={electionPiece} given={{ piece }} placeholder={roomOf(piece)} />
)

function roomOf({ kind }: ElectionPiece) {
  if (kind === 'results') return <ResultsGround place="page" />
  if (kind === 'articleResults') return <ResultsGround place="article" />
}
