import { observer } from 'mobx-react-lite'
import { memo, useCallback, useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/articles/model/Article'
import { BoardSection } from '@/features/boards/BoardSection'
import { CardRows } from '@/features/boards/CardRows'
import { usePageColumn } from '@/features/boards/usePageColumn'
import { LongList } from '@/ui/lists/LongList'
import { NewsSkeleton } from '@/ui/loading/Skeleton'
import { space, useTheme } from '@/ui/theme'
import type { Section } from '../store/Section'
import { AdPlace, PageIsActive } from './AdPlace'
import { MoreNewsHeading } from './MoreNewsHeading'
import { SectionEnd } from './SectionEnd'
import { SectionMessage } from './SectionMessage'
import { type SectionContent, type SectionRow, sectionRows, subsectionRows } from './sectionRows'

interface SectionNewsListProps {
  section: Section
  ads: SectionContent['ads']
  /** The page is before the reader: it loads what is missing, and its advertising may appear. */
  isActive: boolean
  onPress: (article: Article) => void
  /** The list's name for screen readers. */
  label: string
}

/** Everything that a section has, from its boards to its last news. */
export const SectionNewsList = observer(function SectionNewsList({
  section,
  ads,
  isActive,
  onPress,
  label,
}: SectionNewsListProps) {
  const { isTablet } = usePageColumn()
  const { path, boards, news, isSubsection, isTravel } = section

  useEffect(() => {
    if (isActive) void section.open()
  }, [section, isActive])

  const rows = useMemo(() => {
    const content = { path, boards, news, isTravel, isTablet, ads }
    return isSubsection ? subsectionRows(content) : sectionRows(content)
  }, [path, boards, news, isSubsection, isTravel, isTablet, ads])

  const renderRow = useCallback((row: SectionRow) => <Row row={row} onPress={onPress} />, [onPress])
  const reload = useCallback(() => section.open(true), [section])

  if (rows.length === 0 || !section.isOpen) {
    if (section.isLoading || !(section.hasFailed || section.isComplete)) return <NewsSkeleton />
    return <SectionMessage isFailure={section.hasFailed} onRetry={reload} />
  }
  return (
    <PageIsActive value={isActive}>
      <LongList
        items={rows}
        keyOf={keyOf}
        renderItem={renderRow}
        header={isSubsection && <View style={styles.top} />}
        footer={<SectionEnd section={section} />}
        onEndReached={section.loadMore}
        onRefresh={reload}
        label={label}
      />
    </PageIsActive>
  )
})

const keyOf = (row: SectionRow) => row.key

interface RowProps {
  row: SectionRow
  onPress: (article: Article) => void
}

const Row = memo(function Row({ row, onPress }: RowProps) {
  switch (row.kind) {
    case 'ad':
      return <AdPlace adUnitId={row.adUnitId} deferLoad={row.deferLoad} />
    case 'board':
      return (
        <BoardSection
          board={row.board}
          onPress={onPress}
          position={row.position}
          hidesTitle={row.hidesTitle}
          isSponsored={row.isSponsored}
        />
      )
    case 'moreNews':
      return <MoreNewsHeading />
    case 'news':
      return <NewsRow row={row} onPress={onPress} />
  }
})

function NewsRow({
  row,
  onPress,
}: {
  row: Extract<SectionRow, { kind: 'news' }>
  onPress: (article: Article) => void
}) {
  const { width, margin } = usePageColumn()
  const { roles } = useTheme()
  const rows = useMemo(() => [row.row], [row.row])
  return (
    <View
      style={[
        styles.news,
        { width, marginHorizontal: margin, borderColor: roles.divider },
        row.isFirst && styles.first,
      ]}
    >
      <CardRows rows={rows} width={width} onPress={onPress} />
    </View>
  )
}

const styles = StyleSheet.create({
  news: { alignSelf: 'center', paddingVertical: space.xl, borderTopWidth: 1 },
  first: { borderTopWidth: 0, paddingTop: 0 },
  /** Above a list that starts with its first story. */
  top: { height: space.xl },
})
