import { ScrollView, StyleSheet, type ViewStyle } from 'react-native'
import { holds, useColumn } from '@/ui/layout/columns'
import { useGrowth } from '@/ui/text/useGrowth'
import { space } from '@/ui/theme'
import { PosterCard } from '../cards/PosterCard'
import { boardItemKey } from '../model/itemKeys'
import type { BoardViewProps } from './BoardViewProps'

/** Posters to leaf through; the list runs to the edges of the screen. */
export function PosterList({ board, width, margin, onPress }: BoardViewProps) {
  const isWide = holds(useColumn(width), 'double')
  const posterWidth = Math.min(width, (isWide ? 280 : 216) * useGrowth())
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityLabel={`Lista horizontal de ${board.name}`}
      accessibilityHint="Deslice horizontalmente para ver más contenido"
      style={[endsHere, { marginHorizontal: -margin }]}
      contentContainerStyle={[styles.list, { paddingHorizontal: margin }]}
    >
      {board.articles.map((article, position) => (
        <PosterCard
          key={boardItemKey(article, position)}
          article={article}
          width={posterWidth}
          onPress={onPress}
        />
      ))}
    </ScrollView>
  )
}

/** Past the last poster the swipe does not go on to the next section. */
const endsHere = { overscrollBehaviorX: 'contain' } as ViewStyle

const styles = StyleSheet.create({ list: { gap: space.m } })
