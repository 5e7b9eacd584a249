import { memo, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { BoardHeading } from '@/features/boards/BoardHeading'
import { BoardSection } from '@/features/boards/BoardSection'
import { useBoards } from '@/features/boards/BoardsScope'
import { CardRows } from '@/features/boards/CardRows'
import type { ElectionPiece } from '@/features/boards/model/ElectionPiece'
import { usePageColumn } from '@/features/boards/usePageColumn'
import type { Article } from '@/features/news/model/Article'
import { space, useTheme } from '@/ui/theme'
import { AdPlace } from './AdPlace'
import type { SectionRow } from './sectionRows'

interface SectionRowViewProps<Row = SectionRow> {
  row: Row
  onPress: (article: Article) => void
}

/** One row of a section's page. */
export const SectionRowView = memo(function SectionRowView({ row, onPress }: SectionRowViewProps) {
  switch (row.kind) {
    case 'ad':
      return <AdPlace adUnitId={row.adUnitId} isOnTop={row.isOnTop} />
    case 'board': {
      const { board, position, hidesTitle, isSponsored } = row
      return <BoardSection {...{ board, position, hidesTitle, isSponsored, onPress }} />
    }
    case 'election':
      return <ElectionRow piece={row.piece} />
    case 'moreNews':
      return <MoreNewsHeading />
    case 'news':
      return <NewsRow row={row} onPress={onPress} />
  }
})

function ElectionRow({ piece }: { piece: ElectionPiece }) {
  const { width, margin } = usePageColumn()
  const { renderElectionPiece } = useBoards()
  // The newsroom may have switched these off; they keep their own distance.
  const isApart = !['countdown', 'questions', 'logo'].includes(piece.kind)
  return (
    <View style={[styles.column, isApart && styles.apart, { width, marginHorizontal: margin }]}>
      {renderElectionPiece(piece)}
    </View>
  )
}

/** Between a section's boards and the list of all its news. */
function MoreNewsHeading() {
  const { width, margin } = usePageColumn()
  return (
    <View style={[styles.column, { width, marginHorizontal: margin }]}>
      <BoardHeading title="MÁS NOTICIAS" />
    </View>
  )
}

function NewsRow({ row, onPress }: SectionRowViewProps<Extract<SectionRow, { kind: 'news' }>>) {
  const { width, margin } = usePageColumn()
  const { roles } = useTheme()
  const rows = useMemo(() => [row.row], [row.row])
  const place = { width, marginHorizontal: margin, borderColor: roles.divider }
  return (
    <View style={[styles.column, styles.news, place, row.isFirst && styles.first]}>
      <CardRows rows={rows} width={width} onPress={onPress} />
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignSelf: 'center' },
  apart: { marginBottom: space.xxxl },
  news: { paddingVertical: space.xl, borderTopWidth: 1 },
  first: { borderTopWidth: 0, paddingTop: 0 },
})
