import { observer } from 'mobx-react-lite'
import { type ReactNode, useMemo, useState } from 'react'
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { LatePiece } from '@/ui/late/LatePiece'
import { LateScreen } from '@/ui/late/LateScreen'
import { space } from '@/ui/theme'
import { useBoards } from '../BoardsScope'
import type { BoardViewProps } from '../views/BoardViewProps'
import { electionPageAt, electionPageMode } from './electionPages'
import { freeHtmlSources } from './freeHtmlSources'

/** Far down on the front page, and heavy: no part of the first download. */
export const freeHtmlPiece = new LateScreen(async () => (await import('./FreeHtmlPiece')).FreeHtmlPiece)

interface FreeHtmlBoardProps {
  articles: readonly Article[]
  fallback?: ReactNode
  /** Left out where nothing is to be seen. */
  style?: StyleProp<ViewStyle>
}

/** What the editors made for this day alone: figures, live tables, a page of a special. One under the other. */
export const FreeHtmlBoard = observer(function FreeHtmlBoard({
  articles,
  fallback,
  style,
}: FreeHtmlBoardProps) {
  const { electionPages, renderElectionPiece } = useBoards()
  const sources = useMemo(() => freeHtmlSources(articles), [articles])
  const switches = electionPages()
  /** Pieces that take no room: nobody sees a distance around what failed. */
  const [empty, setEmpty] = useState<readonly string[]>([])
  const look = (key: string, { nativeEvent }: LayoutChangeEvent) => {
    const isEmpty = nativeEvent.layout.height === 0
    setEmpty((keys) =>
      keys.includes(key) === isEmpty ? keys : isEmpty ? [...keys, key] : keys.filter((each) => each !== key),
    )
  }
  const pieces = sources.flatMap((source) => {
    const variant = 'address' in source ? electionPageAt(source.address, switches) : undefined
    const mode = electionPageMode(variant, switches)
    if (mode === 'hidden') return []
    const results =
      mode === 'native' && variant ? renderElectionPiece({ kind: 'results', source: variant }) : undefined
    const { key } = source
    return [
      <View key={key} onLayout={(event) => look(key, event)} style={!empty.includes(key) && styles.piece}>
        {results ?? <LatePiece screen={freeHtmlPiece} given={{ source, fallback }} />}
      </View>,
    ]
  })
  const isSeen = pieces.some(({ key }) => !empty.includes(key!))
  return pieces.length > 0 && <View style={isSeen && style}>{pieces}</View>
})

/** A board of such pieces. */
export const FreeHtml = ({ board }: BoardViewProps) => (
  <FreeHtmlBoard articles={board.articles} style={styles.board} />
)

const styles = StyleSheet.create({
  // Its own distance, so that nothing is left where the newsroom hides all of it.
  board: { marginBottom: space.xxxl },
  piece: { marginTop: space.l },
})
