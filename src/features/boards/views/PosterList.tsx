import { PosterCard } from '../cards/PosterCard'
import { boardItemKey } from '../model/itemKeys'
import type { BoardViewProps } from './BoardViewProps'
import { SidewaysList } from './SidewaysList'

/** Posters to leaf through. */
export function PosterList({ board, width, margin, onPress }: BoardViewProps) {
  const posterWidth = width < 560 ? 216 : 280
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
