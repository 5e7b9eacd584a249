import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'

/** How the error reports speak of a board that could not be drawn. */
export function boardFailure(board: string): ErrorDescriptor {
  return new ErrorDescriptor({
    feature: 'home_boards',
    screen: 'BoardsNewsView',
    action: `draw_board_${board}`,
    originLayer: 'app_ui',
    userImpact: 'content_not_loaded',
    failureReason: 'board_not_drawn',
    recoveryState: 'recovered_with_fallback',
    isRecovered: true,
    owner: 'content',
    severity: 'P3',
  })
}
