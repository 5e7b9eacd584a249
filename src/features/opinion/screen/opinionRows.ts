import type { Board } from '@/features/boards/model/Board'
import type { Article } from '@/features/news/model/Article'

export type OpinionRow =
  | { kind: 'pieces'; key: string; pieces: readonly Article[]; isFirst: boolean; isPair: boolean }
  | { kind: 'cartoons'; key: string; board: Board }

/** What the newspaper and its readers say comes with a summary. */
export const isLetterOrEditorial = ({ type }: Article) => type === 'editorial' || type === 'carta'

/** The first piece leads. On tablets columnists stand in pairs below it; texts with a summary take the whole width. */
export function opinionRows(
  pieces: readonly Article[],
  cartoons: Board | undefined,
  isTablet: boolean,
): OpinionRow[] {
  const rows: Article[][] = []
  for (const piece of pieces) {
    const row = rows.at(-1)
    const isBeside =
      isTablet && rows.length > 1 && row?.length === 1 && ![row[0]!, piece].some(isLetterOrEditorial)
    if (isBeside) row.push(piece)
    else rows.push([piece])
  }
  return [
    ...rows.map((row, index) => ({
      kind: 'pieces' as const,
      key: `${row[0]!.id} ${row[0]!.mediaUrl} ${index}`,
      pieces: row,
      isFirst: index === 0,
      isPair: isTablet && index > 0 && !isLetterOrEditorial(row[0]!),
    })),
    ...(cartoons ? [{ kind: 'cartoons' as const, key: 'cartoons', board: cartoons }] : []),
  ]
}
