import { StyleSheet, View } from 'react-native'
import { ownKeys } from '@/core/text/ownKeys'
import { holds, useColumn } from '@/ui/layout/columns'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useScreen } from '@/ui/theme'
import { GridCard } from '../cards/GridCard'
import { newsIdentityKey } from '../model/itemKeys'
import type { BoardViewProps } from './BoardViewProps'
import { SidewaysList } from './SidewaysList'

const gap = space.l

/**
 * Two columns on phones, three on tablets, one for large letters. A tablet on its side is too low for rows: there one leafs
 * through.
 */
export function GridBoard({ board, width, margin, onPress }: BoardViewProps) {
  const { isLandscapeTablet } = useScreen()
  const column = useColumn(width)
  const growth = useGrowth()
  // Of four, one would stand alone.
  const onWidePages = board.articles.length === 4 ? 4 : 3
  const columns = holds(column, 'double') ? onWidePages : holds(column, 'quarter') ? 2 : 1
  const cellWidth = isLandscapeTablet
    ? Math.min(width, 240 * growth)
    : Math.floor((width - gap * (columns - 1)) / columns)
  const keyOf = ownKeys()
  const cards = board.articles.map((article) => (
    <GridCard key={keyOf(newsIdentityKey(article))} article={article} width={cellWidth} onPress={onPress} />
  ))
  return isLandscapeTablet ? (
    <SidewaysList name={board.name} margin={margin}>
      {cards}
    </SidewaysList>
  ) : (
    <View style={styles.grid}>{cards}</View>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: gap, rowGap: space.xxl },
})
