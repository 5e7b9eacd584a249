import type { Article } from '@/features/articles/model/Article'
import type { Board } from '@/features/boards/model/Board'

export type OpinionRow =
  | { kind: 'pieces'; key: string; pieces: readonly Article[]; isFirst: boolean }
  | { kind: 'cartoons'; key: string; board: Board }

/** What the newspaper and its readers say has a summary and the whole width; columnists stand in pairs on tablets. */
export const isLetterOrEditorial = ({ type }: Article) => type === 'editorial' || type === 'carta'

export function opinionRows(
  pieces: readonly Article[],
  cartoons: Board | undefined,
  isTablet: boolean,
): OpinionRow[] {
  const rows: Article[][] = []
  for (const piece of pieces) {
    const row = rows.at(-1)
    const fitsBeside = isTablet && row?.length === 1 && ![row[0]!, piece].some(isLetterOrEditorial)
    if (fitsBeside) row.push(piece)
    else rows.push([piece])
  }
  return [
    ...rows.map((row, index) => ({
      kind: 'pieces' as const,
      key: `${row[0]!.id} ${row[0]!.mediaUrl} ${index}`,
      pieces: row,
      isFirst: index === 0,
    })),
    ...(cartoons ? [{ kind: 'cartoons' as const, key: 'cartoons', board: cartoons }] : []),
  ]
}
