import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/articles/model/Article'
import { ColumnistCard } from '@/features/boards/cards/ColumnistCard'
import { EditorialCard } from '@/features/boards/cards/EditorialCard'
import { usePageColumn } from '@/features/boards/usePageColumn'
import { space, useTheme } from '@/ui/theme'
import { isLetterOrEditorial, type OpinionRow } from './opinionRows'

interface PieceRowProps {
  row: Extract<OpinionRow, { kind: 'pieces' }>
  onPress: (article: Article) => void
}

const gap = space.xxxl

/** One piece, or two columnists side by side. */
export const PieceRow = memo(function PieceRow({ row, onPress }: PieceRowProps) {
  const { width, margin, isTablet } = usePageColumn()
  const { roles } = useTheme()
  const cell = isTablet && !row.pieces.some(isLetterOrEditorial) ? (width - gap) / 2 : width
  return (
    <View
      style={[
        styles.row,
        { width, marginHorizontal: margin, borderColor: roles.divider },
        row.isFirst && styles.first,
      ]}
    >
      {row.pieces.map((piece) => {
        const Card = isLetterOrEditorial(piece) ? EditorialCard : ColumnistCard
        return (
          <View key={piece.id || piece.mediaUrl} style={{ width: cell }}>
            <Card article={piece} width={cell} onPress={onPress} />
          </View>
        )
      })}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { alignSelf: 'center', flexDirection: 'row', gap, paddingVertical: space.xl, borderTopWidth: 1 },
  first: { borderTopWidth: 0, paddingTop: 30 },
})
