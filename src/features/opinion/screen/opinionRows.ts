import { ownKeys } from '@/core/text/ownKeys'
import type { Board } from '@/features/boards/model/Board'
import { newsIdentityKey } from '@/features/boards/model/itemKeys'
import type { Article } from '@/features/news/model/Article'

export type OpinionRow =
  | { kind: 'pieces'; key: string; pieces: readonly Article[]; isFirst: boolean; isPair: boolean }
  | { kind: 'cartoons'; key: string; board: Board }

/** What the newspaper and its readers say comes with a summary. */
export const isLetterOrEditorial = ({ type }: Article) => type === 'editorial' || type === 'carta'

/**
 * The first piece leads. On tablets columnists stand in pairs below it, also across a text with a summary, which takes
 * the whole width: no columnist stands beside an empty place but the last one.
 */
export function opinionRows(
  pieces: readonly Article[],
  cartoons: Board | undefined,
  isTablet: boolean,
): OpinionRow[] {
  const rows: Article[][] = []
  let halfRow: Article[] | undefined
  for (const piece of pieces) {
    if (halfRow && !isLetterOrEditorial(piece)) {
      halfRow.push(piece)
      halfRow = undefined
      continue
    }
    const row = [piece]
    if (isTablet && rows.length > 0 && !isLetterOrEditorial(piece)) halfRow = row
    rows.push(row)
  }
  const keyOf = ownKeys()
  return [
    ...rows.map((row, index) => ({
      kind: 'pieces' as const,
      key: keyOf(newsIdentityKey(row[0]!)),
      pieces: row,
      isFirst: index === 0,
      isPair: isTablet && index > 0 && !isLetterOrEditorial(row[0]!),
    })),
    ...(cartoons ? [{ kind: 'cartoons' as const, key: 'cartoons', board: cartoons }] : []),
  ]
}
