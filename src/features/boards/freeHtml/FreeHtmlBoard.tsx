import { observer } from 'mobx-react-lite'
import { type ReactNode, useMemo } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { space } from '@/ui/theme'
import { useBoards } from '../BoardsScope'
import { electionPageAt, electionPageMode } from './electionPages'
import { freeHtmlSources } from './freeHtmlSources'

interface FreeHtmlBoardProps {
  articles: readonly Article[]
  fallback?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** What the editors made for this day alone: figures, live tables, a page of a special. One under the other. */
export const FreeHtmlBoard = observer(function FreeHtmlBoard({
  articles,
  fallback,
  style,
}: FreeHtmlBoardProps) {
  const { electionPages, renderElectionPiece, renderFreeHtmlPiece } = useBoards()
  const sources = useMemo(() => freeHtmlSources(articles), [articles])
  const switches = electionPages()
  const pieces = sources.flatMap((source) => {
    const variant = 'address' in source ? electionPageAt(source.address, switches) : undefined
    const mode = electionPageMode(variant, switches)
    if (mode === 'hidden') return []
    const results =
      mode === 'native' && variant ? renderElectionPiece?.({ kind: 'results', source: variant }) : undefined
    return [<View key={source.key}>{results ?? renderFreeHtmlPiece?.({ source, fallback })}</View>]
  })
  return pieces.length > 0 && <View style={[styles.pieces, style]}>{pieces}</View>
})

const styles = StyleSheet.create({ pieces: { gap: space.l, paddingTop: space.l } })
