import { StyleSheet } from 'react-native'
import { space } from '@/ui/theme'
import { useBoards } from './BoardsScope'
import type { ElectionPiece } from './model/ElectionPiece'
import { PageColumn } from './PageColumn'

/** What an election has between the boards of a page. */
export function ElectionRow({ piece }: { piece: ElectionPiece }) {
  const { renderElectionPiece } = useBoards()
  // The newsroom may have switched these off; they keep their own distance.
  const isApart = !['countdown', 'questions', 'logo', 'end'].includes(piece.kind)
  return <PageColumn style={isApart && styles.apart}>{renderElectionPiece(piece)}</PageColumn>
}

/** As far from the next board as all boards are from each other. */
const styles = StyleSheet.create({ apart: { marginBottom: space.xxxl } })
