import { formatAnalyticsLabel } from '@/core/analytics/formatAnalyticsLabel'
import type { Board } from '@/features/boards/model/Board'

/** The board's name as the analytics know it; its identifier when it has none. */
export function boardAnalyticsLabel({ name, board }: Pick<Board, 'name' | 'board'>): string {
  const text = name.trim() || board
  return formatAnalyticsLabel(text.replace(/[_/-]+/g, ' ').replace(/\s+/g, ' '))
}
