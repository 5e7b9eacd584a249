import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type RefObject, useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { isForWantOfConnection } from '@/core/network/failures/ApiException'
import { useBoards } from '@/features/boards/BoardsScope'
import { NewsSkeleton } from '@/features/boards/NewsSkeleton'
import { useMenu } from '@/features/menu/MenuScope'
import { useIsUncovered } from '@/navigation/RouterScope'
import { LongList, type LongListHandle } from '@/ui/lists/LongList'
import { useKeptPlace } from '@/ui/lists/useKeptPlace'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { LoadingLine } from '@/ui/loading/LoadingLine'
import { useRefresh } from '@/ui/loading/useRefresh'
import { useReloadOnReturn } from '@/ui/loading/useReloadOnReturn'
import { useHome } from '../HomeScope'
import { EditionLine } from './EditionLine'
import { FrontPageEnd } from './FrontPageEnd'
import { HomeRowView } from './HomeRowView'
import { type HomeRow, homeRows } from './homeRows'
import { useKeptSight } from './useKeptSight'

const keyOf = ({ key }: HomeRow) => key
const renderRow = (row: HomeRow, position: number) => <HomeRowView row={row} position={position} />

/** The front page: every board of the edition, one below the other. */
export const BoardsList = observer(function BoardsList() {
  const { boards: news, refresh, indicators, adUnits } = useHome()
  const { boards, breakingNewsClosed: isFriezeClosed } = news
  const hasElectionsUi = useBoards().hasElectionsUi()
  const hasIndicators = (indicators.value ?? []).length > 0
  const list = useKeptPlace('front page', boards.length > 0)
  useScrollToStart(list)
  useFirstContentTrace(boards.length > 0)
  useReloadOnReturn(useIsUncovered() && news.failure, news.renewBoards)
  const pull = useRefresh(refresh, news)

  const rows = useMemo(
    () => homeRows({ boards, isFriezeClosed, hasElectionsUi, hasIndicators, adUnits }),
    [boards, isFriezeClosed, hasElectionsUi, hasIndicators, adUnits],
  )

  useKeptSight(rows, list)

  if (boards.length === 0) {
    const isOnItsWay = news.isLoading || news.lastUpdate === undefined
    if (isOnItsWay && !news.failure) return <NewsSkeleton />
    const isWaiting = isForWantOfConnection(news.failure)
    return (
      <FailureMessage
        failure={news.failure}
        title={isWaiting ? 'La portada te espera' : 'No pudimos cargar la portada'}
        onRetry={news.renewBoards}
      />
    )
  }
  return (
    <View style={styles.page}>
      <LongList
        ref={list}
        items={rows}
        keyOf={keyOf}
        renderItem={renderRow}
        estimatedHeight={900}
        rowsOnScreen={2}
        footer={<FrontPageEnd onReturn={() => list.current?.scrollTo(0)} />}
        onRefresh={pull}
        label="Portada"
      />
      <RefreshLine />
      <EditionLine />
    </View>
  )
})

/** A new edition is on its way, behind the one that is shown. */
const RefreshLine = observer(function RefreshLine() {
  return useHome().boards.isLoading ? <LoadingLine /> : null
})

/** The logo leads back to the top of the page. */
function useScrollToStart(list: RefObject<LongListHandle | null>) {
  const { menu } = useMenu()
  useEffect(
    () =>
      reaction(
        () => menu.startRequests,
        () => list.current?.scrollTo(0),
      ),
    [menu, list],
  )
}

/** The start is over for the reader when the first headlines are there. */
function useFirstContentTrace(hasContent: boolean) {
  const { performance } = useHome()
  useEffect(() => {
    if (hasContent)
      void performance.stopTrace('startup_to_first_content', performance.startupTraceAttributes('success'))
  }, [hasContent, performance])
}

const styles = StyleSheet.create({ page: { flex: 1 } })
