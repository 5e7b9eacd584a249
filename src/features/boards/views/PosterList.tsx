import { ownKeys } from '@/core/text/ownKeys'
import { holds, useColumn } from '@/ui/layout/columns'
import { useGrowth } from '@/ui/text/useGrowth'
import { useIsLow } from '@/ui/theme'
import { PosterCard } from '../cards/PosterCard'
import { newsIdentityKey } from '../model/itemKeys'
import type { BoardViewProps } from './BoardViewProps'
import { SidewaysList } from './SidewaysList'

/** Posters to leaf through. */
export function PosterList({ board, width, margin, onPress }: BoardViewProps) {
  const isLow = useIsLow()
  const isWide = holds(useColumn(width), 'double') && !isLow
  const posterWidth = Math.min(width, (isWide ? 300 : 200) * useGrowth())
  const keyOf = ownKeys()
  return (
    <SidewaysList name={board.name} margin={margin}>
      {board.articles.map((article) => (
        <PosterCard
          key={keyOf(newsIdentityKey(article))}
          article={article}
          width={posterWidth}
          onPress={onPress}
        />
      ))}
    </SidewaysList>
  )
}
