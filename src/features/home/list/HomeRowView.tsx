import { observer } from 'mobx-react-lite'
import { memo, useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { BannerAdWidget } from '@/features/ads/BannerAdWidget'
import { BoardSection } from '@/features/boards/BoardSection'
import { useBoards } from '@/features/boards/BoardsScope'
import { IndicatorsBoard } from '@/features/boards/indicators/IndicatorsBoard'
import type { Board } from '@/features/boards/model/Board'
import { usePageColumn } from '@/features/boards/usePageColumn'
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
      return (
        <BoardRow
          board={row.board}
          position={position}
          hidesTitle={row.hidesTitle}
          hasSpaceAbove={row.hasSpaceAbove}
        />
      )
    case 'ad':
      return <AdRow adUnitId={row.adUnitId} deferLoad={!row.isFirst} />
    case 'indicators':
      return <IndicatorsRow />
    case 'elections':
      return <ElectionRow kind="sectionCard" />
    case 'countdown':
      return <ElectionRow kind="countdown" />
  }
}

interface BoardRowProps {
  board: Board
  position: number
  hidesTitle: boolean
  hasSpaceAbove: boolean
}

/** A new edition draws only those boards anew that have changed. */
const BoardRow = memo(function BoardRow({ board, position, hidesTitle, hasSpaceAbove }: BoardRowProps) {
  const { openArticle } = useHome()
  const label = boardAnalyticsLabel(board)
  const open = useCallback((article: Article) => openArticle(article, label), [openArticle, label])
  return (
    <View style={[position === 0 && styles.first, hasSpaceAbove && styles.top]}>
      <BoardSection board={board} position={position} hidesTitle={hidesTitle} onPress={open} />
    </View>
  )
})

function ElectionRow({ kind }: { kind: 'sectionCard' | 'countdown' }) {
  const { width, margin } = usePageColumn()
  const { renderElectionPiece } = useBoards()
  return (
    <View style={[kind === 'sectionCard' && styles.card, { width, marginHorizontal: margin }]}>
      {renderElectionPiece?.({ kind })}
    </View>
  )
}

const AdRow = memo(function AdRow(props: { adUnitId: string; deferLoad: boolean }) {
  const { width, margin } = usePageColumn()
  return (
    <View style={[styles.ad, { width, marginHorizontal: margin }]}>
      <BannerAdWidget {...props} showTopDivider showLabel />
    </View>
  )
})

const IndicatorsRow = observer(function IndicatorsRow() {
  return <IndicatorsBoard indicators={useHome().indicators.value ?? []} />
})

const styles = StyleSheet.create({
  card: { marginBottom: space.xxxl },
  first: { paddingTop: space.m },
  top: { paddingTop: roomAboveFirstBoard },
  // With the room below the box, the same distance as between two boards.
  ad: { alignSelf: 'center', marginTop: space.s, marginBottom: 28 },
})
