import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { space, useTheme } from '@/ui/theme'
import type { CardRow } from './arrangement/PlacedCard'
import { cardsByFormat } from './cards/cardsByFormat'

interface CardRowsProps {
  rows: readonly CardRow[]
  width: number
  onPress: (article: Article) => void
}

const columnGap = 32

/** Rows of cards with a hairline between them, and one between their columns. */
export const CardRows = memo(function CardRows({ rows, width, onPress }: CardRowsProps) {
  const { roles } = useTheme()
  const across = [styles.across, { borderColor: roles.divider }]
  const upright = [styles.upright, { backgroundColor: roles.divider }]
  return rows.map(({ cells }, index) => {
    const cellWidth = Math.floor((width - columnGap * (cells.length - 1)) / cells.length)
    return (
      <View key={cells[0]?.[0]?.key ?? index} style={[styles.row, index > 0 && across]}>
        {cells.map((cards, column) => (
          <View key={cards[0]?.key ?? column} style={{ width: cellWidth }}>
            {column > 0 && cards.length > 0 && <View style={upright} />}
            {cards.map(({ key, format, ...card }, position) => {
              const Card = cardsByFormat[format]
              return (
                <View key={key} style={position > 0 && across}>
                  <Card {...card} width={cellWidth} onPress={onPress} />
                </View>
              )
            })}
          </View>
        ))}
      </View>
    )
  })
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: columnGap },
  across: { borderTopWidth: 1, paddingTop: space.xl, marginTop: space.xl },
  upright: { position: 'absolute', left: -columnGap / 2, top: 0, bottom: 0, width: 1 },
})
