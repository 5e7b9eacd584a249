import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ColumnistCard } from '@/features/boards/cards/ColumnistCard'
import { EditorialCard } from '@/features/boards/cards/EditorialCard'
import { usePageColumn } from '@/features/boards/usePageColumn'
import type { Article } from '@/features/news/model/Article'
import { space, useTheme } from '@/ui/theme'
import { LeadPiece } from './LeadPiece'
import { isLetterOrEditorial, type OpinionRow } from './opinionRows'

interface PieceRowProps {
  row: Extract<OpinionRow, { kind: 'pieces' }>
  onPress: (article: Article) => void
}

const gap = space.xxxl

const cardOf = (piece: Article, isLead: boolean) => {
  if (isLead) return LeadPiece
  return isLetterOrEditorial(piece) ? EditorialCard : ColumnistCard
}

/** One piece, or two columnists side by side. */
export const PieceRow = memo(function PieceRow({ row, onPress }: PieceRowProps) {
  const { width, margin } = usePageColumn()
  const { roles } = useTheme()
  const cell = row.isPair ? (width - gap) / 2 : width
  return (
    <View
      style={[
        styles.row,
        { width, marginHorizontal: margin, borderColor: roles.divider },
        row.isFirst && styles.first,
      ]}
    >
      {row.pieces.map((piece, index) => {
        const Card = cardOf(piece, row.isFirst)
        return (
          <View key={index} style={{ width: cell }}>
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
