import type { ElectionPiece } from '@/features/boards/model/ElectionPiece'
import { HomeResultsSection } from '../results/HomeResultsSection'

export function ElectionPieceView({ piece }: { piece: ElectionPiece }) {
  switch (piece.kind) {
    case 'results':
      return <HomeResultsSection source={piece.source} />
  }
}
