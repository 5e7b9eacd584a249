import { StyleSheet, View } from 'react-native'
import { holds, useColumn } from '@/ui/layout/columns'
import { space } from '@/ui/theme'
import { GridCard } from '../cards/GridCard'
import { boardItemKey } from '../model/itemKeys'
import type { BoardViewProps } from './BoardViewProps'

const gap = space.l

/** Two columns on phones, up to four on tablets, one for large letters. */
export function GridBoard({ board, width, onPress }: BoardViewProps) {
  const column = useColumn(width)
  const onWidePages = Math.min(4, Math.max(3, board.articles.length))
  const columns = holds(column, 'double') ? onWidePages : holds(column, 'quarter') ? 2 : 1
  const cellWidth = Math.floor((width - gap * (columns - 1)) / columns)
  return (
    <View style={styles.grid}>
      {board.articles.map((article, position) => (
        <GridCard
          key={boardItemKey(article, position)}
          article={article}
          width={cellWidth}
          onPress={onPress}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: gap, rowGap: space.xxl },
})
