import { observer } from 'mobx-react-lite'
import { useCallback, useDeferredValue, useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { NewsSkeleton } from '@/features/boards/NewsSkeleton'
import { usePageColumn } from '@/features/boards/usePageColumn'
import type { Article } from '@/features/news/model/Article'
import { usePage } from '@/navigation/RouterScope'
import { LongList } from '@/ui/lists/LongList'
import { useKeptPlace } from '@/ui/lists/useKeptPlace'
import { useRefresh } from '@/ui/loading/useRefresh'
import { useReloadOnReturn } from '@/ui/loading/useReloadOnReturn'
import { space } from '@/ui/theme'
import { isElectionsSection } from '../data/sectionPaths'
import type { Section } from '../store/Section'
import { AdsAllowed } from './AdPlace'
import { electionRows } from './electionRows'
import { SectionEnd } from './SectionEnd'
import { SectionMessage } from './SectionMessage'
import { SectionRowView } from './SectionRowView'
import { type SectionContent, type SectionRow, sectionRows, subsectionRows } from './sectionRows'

interface SectionNewsListProps {
  section: Section
  /** Tells the page from others that show the same section. */
  page: string
  ads: SectionContent['ads']
  needsTitledBoards?: boolean
  /** False for a tab that is not the chosen one: it loads nothing and has no advertising. */
  isSelected?: boolean
  onPress: (article: Article) => void
  /** The list's name for screen readers. */
  label: string
}

/** Everything that a section has, from its boards to its last news. */
export const SectionNewsList = observer(function SectionNewsList({
  section,
  page,
  ads,
  needsTitledBoards,
  isSelected = true,
  onPress,
  label,
}: SectionNewsListProps) {
  const { isTablet } = usePageColumn()
  const { path, boards, news, isSubsection, isTravel } = section

  const isActive = usePage().isActive && isSelected
  useEffect(() => {
    if (isActive) void section.open()
  }, [section, isActive])

  const rows = useMemo(() => {
    const content = { path, boards, news, isTravel, isTablet, needsTitledBoards, ads }
    if (isElectionsSection(path)) return electionRows(content)
    return isSubsection ? subsectionRows(content) : sectionRows(content)
  }, [path, boards, news, isSubsection, isTravel, isTablet, needsTitledBoards, ads])

  const renderRow = useCallback(
    (row: SectionRow) => <SectionRowView row={row} onPress={onPress} />,
    [onPress],
  )
  const footer = useMemo(() => <SectionEnd section={section} />, [section])
  const reload = useCallback(() => section.open(true), [section])
  const pull = useRefresh(reload, section)
  useReloadOnReturn(isActive && section.failure, section.resume)

  // The news is drawn behind the skeleton, bit by bit: the tab that the reader tapped must not wait for it.
  const hasNews = rows.length > 0 && section.isOpen
  const isShown = useDeferredValue(hasNews, false) && hasNews
  const list = useKeptPlace(page, isShown)

  if (!isShown) {
    const isOnItsWay = section.isLoading || !section.isComplete
    if (hasNews || (isOnItsWay && !section.hasFailed)) return <NewsSkeleton />
    return <SectionMessage failure={section.hasFailed && section.failure} onRetry={reload} />
  }
  return (
    <AdsAllowed value={isSelected}>
      <LongList
        ref={list}
        items={rows}
        keyOf={keyOf}
        renderItem={renderRow}
        header={rows[0]?.kind !== 'ad' && roomAbove}
        footer={footer}
        onEndReached={section.loadMore}
        onRefresh={pull}
        label={label}
      />
    </AdsAllowed>
  )
})

const keyOf = (row: SectionRow) => row.key

const styles = StyleSheet.create({
  /** Advertising brings its own white along. */
  top: { height: space.xl },
})

const roomAbove = <View style={styles.top} />
