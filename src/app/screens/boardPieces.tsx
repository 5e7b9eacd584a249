import { View } from 'react-native'
import type { ElectionPiece } from '@/features/boards/model/ElectionPiece'
import { elections } from '@/features/elections/feature'
import { ResultsGround } from '@/features/elections/results/ResultsGround'
import { LatePiece } from '@/ui/late/LatePiece'
import { screenIn } from '../features/featureScreens'

/** No part of what is fetched beforehand: most days have no election. */
const electionPiece = screenIn(
  elections,
  async () => (await import('@/features/elections/pieces/ElectionPieceView')).ElectionPieceView,
)

export const renderElectionPiece = (piece: ElectionPiece) => (
  <LatePiece screen={electionPiece} given={{ piece }} placeholder={roomOf(piece)} />
)

function roomOf({ kind }: ElectionPiece) {
  if (kind === 'logo') return <View style={{ height: 60 }} />
  if (kind === 'results') return <ResultsGround place="page" />
  if (kind === 'articleResults') return <ResultsGround place="article" />
}
