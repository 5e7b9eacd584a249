import { ownKeys } from '@/core/text/ownKeys'
import type { Board } from '@/features/boards/model/Board'
import { newsIdentityKey } from '@/features/boards/model/itemKeys'
import type { Article } from '@/features/news/model/Article'

export type OpinionRow =
  | { kind: 'piece'; key: string; article: Article; isFirst: boolean }
  | { kind: 'cartoons'; key: string; board: Board }

/** What was written on one day, and the cartoons below it. */
export function opinionRows(pieces: readonly Article[], cartoons: Board | undefined): OpinionRow[] {
  const keyOf = ownKeys()
  return [
    ...pieces.map((article, index) => ({
      kind: 'piece' as const,
      key: keyOf(newsIdentityKey(article)),
      article,
      isFirst: index === 0,
    })),
    ...(cartoons ? [{ kind: 'cartoons' as const, key: 'cartoons', board: cartoons }] : []),
  ]
}
