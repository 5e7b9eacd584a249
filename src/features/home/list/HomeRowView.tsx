import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { BannerAdWidget } from '@/features/ads/BannerAdWidget'
import { BoardSection } from '@/features/boards/BoardSection'
import { ElectionRow } from '@/features/boards/ElectionRow'
import { IndicatorsBoard } from '@/features/boards/indicators/IndicatorsBoard'
import { PageColumn } from '@/features/boards/PageColumn'
import type { Article } from '@/features/news/model/Article'
import { space } from '@/ui/theme'
import { useHome } from '../HomeScope'
import { boardAnalyticsLabel } from './boardLabel'
import type { HomeRow } from './homeRows'

/** Where no urgent news stands over it. */
export const roomAboveFirstBoard = space.xl

export function HomeRowView({ row, position }: { row: HomeRow; position: number }) {
  switch (row.kind) {
    case 'board':
      return <BoardRow row={row} position={position} />
    case 'ad':
      return (
        <PageColumn style={styles.ad}>
          <BannerAdWidget adUnitId={row.adUnitId} deferLoad={!row.isFirst} showTopDivider showLabel />
        </PageColumn>
      )
    case 'indicators':
      return <IndicatorsRow />
    case 'elections':
      return <ElectionRow piece={{ kind: 'sectionCard' }} />
    case 'countdown':
      return <ElectionRow piece={{ kind: 'countdown' }} />
  }
}

function BoardRow({ row, position }: { row: Extract<HomeRow, { kind: 'board' }>; position: number }) {
  const { board, hidesTitle, hasSpaceAbove } = row
  const { openArticle } = useHome()
  const label = boardAnalyticsLabel(board)
  // The same for the same board: a new edition draws only those anew that have changed.
  const open = useCallback((article: Article) => openArticle(article, label), [openArticle, label])
  return (
    <View style={[position === 0 && styles.first, hasSpaceAbove && styles.top]}>
      <BoardSection board={board} position={position} hidesTitle={hidesTitle} onPress={open} />
    </View>
  )
}

const IndicatorsRow = observer(function IndicatorsRow() {
  return <IndicatorsBoard indicators={useHome().indicators.value ?? []} />
})

const styles = StyleSheet.create({
  // Against the bar above it, the round corners of urgent news would look cut off.
  first: { paddingTop: space.m },
  top: { paddingTop: roomAboveFirstBoard },
  // With the room below the box, the same distance as between two boards.
  ad: { marginTop: space.s, marginBottom: 28 },
})
