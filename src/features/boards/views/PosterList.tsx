import { holds, useColumn } from '@/ui/layout/columns'
import { useGrowth } from '@/ui/text/useGrowth'
import { PosterCard } from '../cards/PosterCard'
import { boardItemKey } from '../model/itemKeys'
import type { BoardViewProps } from './BoardViewProps'
import { SidewaysList } from './SidewaysList'

/** Posters to leaf through. */
export function PosterList({ board, width, margin, onPress }: BoardViewProps) {
  const isWide = holds(useColumn(width), 'double')
  const posterWidth = Math.min(width, (isWide ? 280 : 216) * useGrowth())
  return (
    <SidewaysList name={board.name} margin={margin}>
      {board.articles.map((article, position) => (
        <PosterCard
          key={boardItemKey(article, position)}
          article={article}
          width={posterWidth}
          onPress={onPress}
        />
      ))}
    </SidewaysList>
  )
}
