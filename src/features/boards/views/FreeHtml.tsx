import { StyleSheet } from 'react-native'
import { space } from '@/ui/theme'
import { FreeHtmlBoard } from '../freeHtml/FreeHtmlBoard'
import type { BoardViewProps } from './BoardViewProps'

export const FreeHtml = ({ board }: BoardViewProps) => (
  <FreeHtmlBoard articles={board.articles} style={styles.board} />
)

// Its own distance, so that nothing is left where the newsroom hides all of it.
const styles = StyleSheet.create({ board: { marginBottom: space.xxxl } })
