import { memo, useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { BoardHeading } from '@/features/boards/BoardHeading'
import { BoardSection } from '@/features/boards/BoardSection'
import { CardRows } from '@/features/boards/CardRows'
import { ElectionRow } from '@/features/boards/ElectionRow'
import { PageColumn } from '@/features/boards/PageColumn'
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
      const { board, position, hidesTitle, isSponsored, isPlain } = row
      return <BoardSection {...{ board, position, hidesTitle, isSponsored, isPlain, onPress }} />
    }
    case 'election':
      return <ElectionRow piece={row.piece} />
    // Between a section's boards and the list of all its news.
    case 'moreNews':
      return (
        <PageColumn>
          <BoardHeading title="MÁS NOTICIAS" />
        </PageColumn>
      )
    case 'news':
      return <NewsRow row={row} onPress={onPress} />
  }
})

function NewsRow({ row, onPress }: SectionRowViewProps<Extract<SectionRow, { kind: 'news' }>>) {
  const { width } = usePageColumn()
  const { roles } = useTheme()
  const rows = useMemo(() => [row.row], [row.row])
  return (
    <PageColumn style={[styles.news, { borderColor: roles.divider }, row.isFirst && styles.first]}>
      <CardRows rows={rows} width={width} onPress={onPress} />
    </PageColumn>
  )
}

const styles = StyleSheet.create({
  news: { paddingVertical: space.xl, borderTopWidth: 1 },
  first: { borderTopWidth: 0, paddingTop: 0 },
})
