import { ScrollView, StyleSheet } from 'react-native'
import { isListening } from '@/platform/screenReader/isListening'
import { space, useTheme } from '@/ui/theme'
import { DepartmentList } from './DepartmentList'
import type { ElectionMap } from './ElectionMap'

/** Takes the place of the map, of which a screen reader finds nothing. */
export function ListenersList({ map }: { map: ElectionMap }) {
  const { roles } = useTheme()
  if (!isListening()) return null
  return (
    <ScrollView
      style={[StyleSheet.absoluteFill, { backgroundColor: roles.background }]}
      contentContainerStyle={styles.list}
    >
      <DepartmentList map={map} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({ list: { paddingTop: 60, paddingHorizontal: space.l, paddingBottom: 240 } })
