import type { Board } from '@/features/boards/model/Board'
import { LateScreenView } from './LateScreen'
import { lateScreens } from './lateScreens'

/** Far down on the front page, and heavy: no part of the first download. */
export function renderFreeHtml(board: Board) {
  return <LateScreenView screen={lateScreens.freeHtml} given={{ board }} />
}
