import { StyleSheet, View } from 'react-native'
import { space } from '@/ui/theme'
import { GridCard } from '../cards/GridCard'
import { boardItemKey } from '../model/itemKeys'
import type { BoardViewProps } from './BoardViewProps'

const gap = space.l

/** Two columns on phones, up to four on tablets. */
export function GridBoard({ board, width, onPress }: BoardViewProps) {
  const columns = width < 560 ? 2 : Math.min(4, Math.max(3, board.articles.length))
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
