import { useBoards } from '../BoardsScope'
import type { BoardViewProps } from './BoardViewProps'

export function FreeHtml({ board }: BoardViewProps) {
  return useBoards().renderFreeHtml?.(board.articles)
}
