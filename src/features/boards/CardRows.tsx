import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ownKeys } from '@/core/text/ownKeys'
import type { Article } from '@/features/news/model/Article'
import { space, useTheme } from '@/ui/theme'
import type { CardRow } from './arrangement/PlacedCard'
import { cardsByFormat } from './cards/cardsByFormat'
import { newsIdentityKey } from './model/itemKeys'

interface CardRowsProps {
  rows: readonly CardRow[]
  width: number
  onPress: (article: Article) => void
}

/** Cards have no margins of their own: whatever stands in them, the lines of a page are equally far from all. */
const columnGap = 32

/** Rows of cards with a hairline between them, and one between their columns. */
export const CardRows = memo(function CardRows({ rows, width, onPress }: CardRowsProps) {
  const { roles } = useTheme()
  const upright = [styles.upright, { borderColor: roles.divider }]
  const keyOf = ownKeys()
  return rows.map(({ cells, hasNoLines }, index) => {
    const cellWidth = Math.floor((width - columnGap * (cells.length - 1)) / cells.length)
    const apart = hasNoLines ? styles.below : [styles.across, { borderColor: roles.divider }]
    const keys = cells.map((cards) => cards.map(({ article }) => keyOf(newsIdentityKey(article))))
    return (
      <View key={keys[0]?.[0] ?? index} style={[styles.row, index > 0 && apart]}>
        {cells.map((cards, column) => (
          <View key={keys[column]?.[0] ?? column} style={{ width: cellWidth }}>
            {column > 0 && cards.length > 0 && !hasNoLines && <View style={upright} />}
            {cards.map(({ format, ...card }, position) => {
              const Card = cardsByFormat[format]
              return (
                <View key={keys[column]?.[position]} style={position > 0 && apart}>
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
  below: { marginTop: space.xxl },
  // An edge, as the lines across: a surface would be one pixel wide here and two there.
  upright: { position: 'absolute', left: -columnGap / 2, top: space.l, bottom: space.l, borderLeftWidth: 1 },
})
