import { Component, type ReactNode } from 'react'
import { log } from '@/core/diagnostics/log'
import { useBoards } from './BoardsScope'
import type { Board } from './model/Board'

interface BoardGuardProps {
  board: Board
  children: ReactNode
}

/** What no rule foresaw in a board's content costs that board, never the page around it. */
export function BoardGuard(props: BoardGuardProps) {
  const { reportBoardFailure } = useBoards()
  return <Boundary {...props} report={reportBoardFailure} />
}

interface BoundaryProps extends BoardGuardProps {
  report: (error: unknown, board: string) => void
}

interface BoundaryState {
  board: Board
  hasFailed: boolean
}

class Boundary extends Component<BoundaryProps, BoundaryState> {
  override state = { board: this.props.board, hasFailed: false }

  /** The next edition may have mended it. */
  static getDerivedStateFromProps({ board }: BoundaryProps, state: BoundaryState) {
    return board === state.board ? null : { board, hasFailed: false }
  }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override componentDidCatch(error: unknown) {
    const { board, report } = this.props
    log.debug(`BoardSection: "${board.board}" can't be drawn: ${error}`)
    report(error, board.board)
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children
  }
}
