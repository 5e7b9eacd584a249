import type { FreeHtmlPieceProps } from '@/features/boards/freeHtml/FreeHtmlPiece'
import { LateScreenView } from './LateScreen'
import { lateScreens } from './lateScreens'

/** Far down on the front page, and heavy: no part of the first download. */
export const renderFreeHtmlPiece = (piece: FreeHtmlPieceProps) => (
  <LateScreenView screen={lateScreens.freeHtml} given={piece} />
)
