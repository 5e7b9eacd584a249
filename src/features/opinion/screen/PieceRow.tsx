import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { ColumnistCard } from '@/features/boards/cards/ColumnistCard'
import { EditorialCard } from '@/features/boards/cards/EditorialCard'
import { PageColumn } from '@/features/boards/PageColumn'
import { usePageColumn } from '@/features/boards/usePageColumn'
import type { Article } from '@/features/news/model/Article'
import { space, useTheme } from '@/ui/theme'
import type { OpinionRow } from './opinionRows'

interface PieceRowProps {
  row: Extract<OpinionRow, { kind: 'piece' }>
  onPress: (article: Article) => void
}

/** What the newspaper and its readers say comes with a summary. */
const isLetterOrEditorial = ({ type }: Article) => type === 'editorial' || type === 'carta'

/** One voice of the day. */
export const PieceRow = memo(function PieceRow({ row: { article, isFirst }, onPress }: PieceRowProps) {
  const { width } = usePageColumn()
  const { roles } = useTheme()
  const Card = isLetterOrEditorial(article) ? EditorialCard : ColumnistCard
  return (
    <PageColumn style={[styles.row, { borderColor: roles.divider }, isFirst && styles.first]}>
      <Card article={article} width={width} onPress={onPress} />
    </PageColumn>
  )
})

const styles = StyleSheet.create({
  // As far apart as stories are everywhere.
  row: { paddingVertical: space.xl, borderTopWidth: 1 },
  first: { borderTopWidth: 0, paddingTop: 42 },
})
