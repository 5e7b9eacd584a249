import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { BoardSection } from '@/features/boards/BoardSection'
import type { Article } from '@/features/news/model/Article'
import { usePage } from '@/navigation/RouterScope'
import { useIsVisit } from '@/navigation/useIsVisit'
import { useVisits } from '@/navigation/useVisits'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { LongList } from '@/ui/lists/LongList'
import { useKeptPlace } from '@/ui/lists/useKeptPlace'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { useNewFailure } from '@/ui/loading/useNewFailure'
import { useRefresh } from '@/ui/loading/useRefresh'
import { useReloadOnReturn } from '@/ui/loading/useReloadOnReturn'
import { space, useTheme } from '@/ui/theme'
import { useOpinion } from '../OpinionScope'
import { OpinionDateSelector } from './OpinionDateSelector'
import { OpinionLoading, OpinionNothing } from './OpinionMessages'
import { type OpinionRow, opinionRows } from './opinionRows'
import { PieceRow } from './PieceRow'

interface OpinionPagesProps {
  /** False for a tab that is not the chosen one. */
  isSelected?: boolean
}

/** The pieces of one day with the bar that chooses it, and the cartoons below. */
export const OpinionPages = observer(function OpinionPages({ isSelected = true }: OpinionPagesProps) {
  const { opinion, analytics, openItem } = useOpinion()
  const { roles } = useTheme()
  const { isActive } = usePage()

  const wasSeen = useRef(false)
  useVisits(
    (patience) => {
      // Back from an article, the reader finds the day that was being read.
      void (wasSeen.current ? opinion.loadOpinionData(patience) : opinion.open(patience))
      wasSeen.current = true
    },
    [opinion],
  )

  const isVisit = useIsVisit(isSelected)
  useEffect(() => {
    if (isVisit) analytics.logScreenView('Opinion', 'OpinionView')
  }, [analytics, isVisit])

  return (
    <View style={[styles.pages, { backgroundColor: roles.background }]}>
      {/* Also while a day is on its way or has failed: the reader may want another one. */}
      {opinion.days.length > 0 && <OpinionDateSelector isActive={isActive} />}
      <Content onPress={openItem} />
    </View>
  )
})

const Content = observer(function Content({ onPress }: { onPress: (article: Article) => void }) {
  const { opinion } = useOpinion()
  const { bottom } = useSafeInsets()
  const { currentArticles, caricatures, isLoading, isCustomDate } = opinion
  const rows = useMemo(() => opinionRows(currentArticles, caricatures), [currentArticles, caricatures])
  const { entry, isActive } = usePage()
  const failure = useNewFailure(opinion, isActive)
  const list = useKeptPlace(`${entry.key} opinion`, currentArticles.length > 0)
  useReloadOnReturn(isActive && failure, opinion.resume)
  const pull = useRefresh(opinion.reload, opinion)
  const renderRow = useCallback(
    (row: OpinionRow) =>
      row.kind === 'cartoons' ? (
        <View style={styles.cartoons}>
          <BoardSection board={row.board} onPress={onPress} />
        </View>
      ) : (
        <PieceRow row={row} onPress={onPress} />
      ),
    [onPress],
  )

  if (currentArticles.length === 0) {
    const title = isCustomDate
      ? 'Error al cargar artículos de la fecha seleccionada'
      : 'Error al cargar artículos de opinión'
    if (failure) return <FailureMessage failure={failure} title={title} onRetry={opinion.reload} />
    if (isLoading || opinion.failure) return <OpinionLoading />
  }
  return (
    <View style={styles.pages}>
      <LongList
        // Another day starts at its top.
        key={opinion.selectedLabel}
        ref={list}
        items={rows}
        header={currentArticles.length === 0 && <OpinionNothing />}
        keyOf={keyOf}
        renderItem={renderRow}
        footer={<View style={{ height: space.xxxl + bottom }} />}
        estimatedHeight={140}
        onRefresh={pull}
        onScroll={opinion.readTo}
        label={`Opinión, ${opinion.selectedLabel}`}
      />
      {opinion.isRefreshing && <OpinionLoading isOver />}
    </View>
  )
})

const keyOf = (row: OpinionRow) => row.key

const styles = StyleSheet.create({
  pages: { flex: 1 },
  // The last piece has room of its own below it.
  cartoons: { paddingTop: space.m },
})
