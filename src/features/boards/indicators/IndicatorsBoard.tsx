import { memo, useEffect, useRef } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import type { EconomicIndicator } from '@/features/indicators/EconomicIndicator'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { isListening } from '@/platform/screenReader/isListening'
import { IconButton } from '@/ui/buttons/IconButton'
import { holds, useColumn } from '@/ui/layout/columns'
import { whenSeen } from '@/ui/layout/whenSeen'
import { useRowState } from '@/ui/lists/useRowState'
import { Pager } from '@/ui/pager/Pager'
import { useGrowth } from '@/ui/text/useGrowth'
import { useScreen } from '@/ui/theme'
import { BoardHeading } from '../BoardHeading'
import { usePageColumn } from '../usePageColumn'
import { StepButtons } from '../views/StepButtons'
import { IndicatorCell } from './IndicatorCell'

const cardsOnPage = 4
const untilNextPage = 20_000

/** Around the cards of a page, for their shadow. */
const edge = 8

/** Nothing moves by itself for readers who asked for calm, nor under the finger of those who listen. */
const wantsCalm = () => prefersCalm() || isListening()

/** The quotes of the markets, four at a time; the pages turn by themselves until the reader takes over. */
export const IndicatorsBoard = memo(function IndicatorsBoard({
  indicators,
}: {
  indicators: readonly EconomicIndicator[]
}) {
  const { width, margin, isTablet } = usePageColumn()
  const pages = Math.ceil(indicators.length / cardsOnPage)
  const column = useColumn(width)
  const gap = useScreen().width <= 360 ? 12 : 15
  const cellHeight = 36 + 84 * useGrowth()
  const [page, setPage] = useRowState('page', 0)
  const [isStopped, setIsStopped] = useRowState('stopped', wantsCalm)
  const isTurning = pages > 1 && !isStopped
  const board = useRef<ViewInstance>(null)

  // Counts anew from every page, also from one that the reader has chosen, and only while the reader looks.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new page starts the time again
  useEffect(() => {
    if (!isTurning) return
    // They may have asked for it only now.
    const turn = () => (wantsCalm() ? setIsStopped(true) : setPage((current) => (current + 1) % pages))
    return whenSeen(board.current, turn, untilNextPage)
  }, [isTurning, page, pages])

  if (pages === 0) return null
  const columns = isTablet ? 4 : holds(column, 'quarter') ? 2 : 1
  const cellWidth = Math.floor((width - gap * (columns - 1)) / columns)
  const rows = Math.ceil(Math.min(indicators.length, cardsOnPage) / columns)
  return (
    <View ref={board} style={[styles.board, { width, marginHorizontal: margin }]}>
      <BoardHeading title="Indicadores">
        {isTurning && (
          <IconButton
            icon="pause"
            label="Detener el movimiento"
            size={18}
            onPress={() => setIsStopped(true)}
          />
        )}
        {pages > 1 && (
          <StepButtons
            onBack={() => setPage((page + pages - 1) % pages)}
            onForward={() => setPage((page + 1) % pages)}
          />
        )}
      </BoardHeading>
      <View style={[styles.pages, { height: cellHeight * rows + gap * (rows - 1) + 2 * edge }]}>
        <Pager
          count={pages}
          index={Math.min(page, pages - 1)}
          onIndexChange={setPage}
          label="Indicadores"
          hint="Sección de indicadores económicos, deslice para ver más valores."
          renderPage={(index) => (
            <View style={[styles.page, { gap }]}>
              {indicators.slice(index * cardsOnPage, (index + 1) * cardsOnPage).map((indicator, position) => (
                <IndicatorCell key={position} indicator={indicator} width={cellWidth} height={cellHeight} />
              ))}
            </View>
          )}
        />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  // With the room for shadows, as far from the next board as boards are apart.
  board: { alignSelf: 'center', marginBottom: 40 },
  pages: { marginHorizontal: -edge },
  page: { flexDirection: 'row', flexWrap: 'wrap', padding: edge },
})
