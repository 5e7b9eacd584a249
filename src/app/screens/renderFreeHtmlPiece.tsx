import type { FreeHtmlPieceProps } from '@/features/boards/freeHtml/FreeHtmlPiece'
import { LatePiece } from './LatePiece'
import { lateScreens } from './lateScreens'

/** Far down on the front page, and heavy: no part of the first download. */
export const renderFreeHtmlPiece = (piece: FreeHtmlPieceProps) => (
  <LatePiece screen={lateScreens.freeHtml} given={piece} />
)
