import { observer } from 'mobx-react-lite'
import { memo, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { SeeMoreToggle } from '@/ui/buttons/SeeMoreToggle'
import { useFold } from '@/ui/buttons/useFold'
import { space, useTheme } from '@/ui/theme'
import { arrangeBoard } from './arrangement/arrangeBoard'
import { arrangeSponsored } from './arrangement/phoneArrangement'
import { BoardGuard } from './BoardGuard'
import { BoardHeading } from './BoardHeading'
import { BoardPlace } from './BoardPlace'
import { useBoards } from './BoardsScope'
import { BoardTitleHeading } from './BoardTitleHeading'
import { boardLayouts } from './boardLayouts'
import { CardRows } from './CardRows'
import { PaidHead } from './cards/parts/PaidHead'
import type { Board } from './model/Board'
import { boardKindOf, isBoardShown } from './model/boardKinds'
import { isDressedForElection } from './model/boardNames'
import { PageColumn } from './PageColumn'
import { rowsToDraw } from './rowsToDraw'
import { usePageColumn } from './usePageColumn'

interface BoardSectionProps {
  board: Board
  /** Opens an item. Keep it the same from one drawing to the next: cards are drawn anew when it changes. */
  onPress: (article: Article) => void
  /** Its place on the page, from 0. */
  position?: number
  hidesTitle?: boolean
  /** Somebody paid for the whole board. */
  isSponsored?: boolean
  /** The page around it is dressed for the election already. */
  isPlain?: boolean
}

/** One board of a front page or of a section, as its kind asks for. */
export const BoardSection = memo(function BoardSection(props: BoardSectionProps) {
  if (!isBoardShown(props.board)) return null
  return (
    <BoardGuard board={props.board}>
      <BoardFrame {...props} />
    </BoardGuard>
  )
})

const BoardFrame = observer(function BoardFrame({
  board,
  onPress,
  position = 0,
  hidesTitle = false,
  isSponsored = false,
  isPlain = false,
}: BoardSectionProps) {
  const { roles } = useTheme()
  const { width, margin, isTablet } = usePageColumn()
  const [isOpen, fold] = useFold(true, 'board')
  const { hasElectionsUi, renderElectionPiece } = useBoards()
  const kind = boardKindOf(board)
  const { isCollapsible, isBanner, hasGround, phone, tablet, View: BoardView, ...layout } = boardLayouts[kind]

  /** The coverage of an election stands between its sign and the country's colours. */
  const isCoverage = isDressedForElection(board)
  const isDressed = !isPlain && (isCoverage || (kind === 'emergencyTwo' && hasElectionsUi()))
  // An opening's title belongs to its lead story. Under the sign of the election it would say the same again.
  const heading = hidesTitle && (isPlain || !kind.startsWith('opening')) ? undefined : layout.heading
  const title = heading ? titleOf(board, heading) : ''
  const canFold = isCollapsible && title !== ''
  // A board that is drawn in its own way brings its heading along.
  const hasTitle = title !== '' || (BoardView !== undefined && !isBanner)
  const place = useMemo(
    () => ({ board: board.board, name: board.name, isOnTop: position < 2, hasTitle }),
    [board.board, board.name, position, hasTitle],
  )
  const rows = useMemo(() => {
    if (isSponsored) return arrangeBoard({ phone: arrangeSponsored }, board.articles, isTablet)
    return phone ? arrangeBoard({ phone, tablet }, board.articles, isTablet) : []
  }, [board.articles, phone, tablet, isSponsored, isTablet])

  // There at once: gliding in, it would hold back the first headlines, and glide again whenever a list draws it anew.
  return (
    <BoardPlace value={place}>
      {isDressed && isCoverage && <PageColumn>{renderElectionPiece({ kind: 'countdown' })}</PageColumn>}
      <View
        style={[
          styles.board,
          !isBanner && styles.apart,
          hasGround || isDressed
            ? [styles.ground, { paddingHorizontal: margin, backgroundColor: roles.surfaceMuted }]
            : { width, marginHorizontal: margin },
        ]}
      >
        {isDressed && (
          <View style={[styles.sign, isTablet && styles.signAtLeft]}>
            {renderElectionPiece({ kind: 'logo' })}
          </View>
        )}
        {!isDressed && heading === 'centered' && <BoardTitleHeading title={title} />}
        {!isDressed && heading === 'ruled' && (
          <BoardHeading title={title}>
            {canFold && <SeeMoreToggle subject={board.name} isOpen={isOpen} onToggle={fold} />}
          </BoardHeading>
        )}
        {/* A forum's own card says who invites. */}
        {board.sponsor && !(kind === 'forum' && board.articles[0]?.sponsor) && (
          <View style={styles.sponsor}>
            <PaidHead sponsor={board.sponsor} />
          </View>
        )}
        {BoardView && !isSponsored && (
          <BoardView board={board} width={width} margin={margin} onPress={onPress} />
        )}
        {(isOpen || !canFold) && <CardRows rows={rowsToDraw(rows)} width={width} onPress={onPress} />}
        {isDressed && renderElectionPiece({ kind: 'end' })}
      </View>
    </BoardPlace>
  )
})

/** "Apertura" is what editors call the place, not what readers are to see. */
const titleOf = ({ name }: Board, heading: 'ruled' | 'centered') =>
  heading === 'centered' && /apertura/i.test(name) ? '' : name

const styles = StyleSheet.create({
  board: { alignSelf: 'center' },
  ground: { width: '100%', paddingVertical: space.xxl },
  // The same below every kind of board: the page keeps its rhythm.
  apart: { marginBottom: space.xxxl },
  sponsor: { marginBottom: space.l },
  sign: { marginTop: 18, marginBottom: 30 },
  signAtLeft: { alignSelf: 'flex-start' },
})
