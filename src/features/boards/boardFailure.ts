import {
  ErrorDescriptor,
  ErrorOriginLayer,
  ErrorOwner,
  ErrorRecoveryState,
  ErrorSeverity,
  ErrorUserImpact,
} from '@/core/diagnostics/reports/ErrorDescriptor'

/** How the error reports speak of a board that could not be drawn. */
export function boardFailure(board: string): ErrorDescriptor {
  return new ErrorDescriptor({
    feature: 'home_boards',
    screen: 'BoardsNewsView',
    action: `draw_board_${board}`,
    originLayer: ErrorOriginLayer.ui,
    userImpact: ErrorUserImpact.contentNotLoaded,
    failureReason: 'board_not_drawn',
    recoveryState: ErrorRecoveryState.recoveredWithFallback,
    isRecovered: true,
    owner: ErrorOwner.content,
    severity: ErrorSeverity.p3,
  })
}
