import { View } from 'react-native'
import { BoardHeading } from '@/features/boards/BoardHeading'
import { usePageColumn } from '@/features/boards/usePageColumn'

/** Between a section's boards and the list of all its news. */
export function MoreNewsHeading() {
  const { width, margin } = usePageColumn()
  return (
    <View style={{ alignSelf: 'center', width, marginHorizontal: margin }}>
      <BoardHeading title="MÁS NOTICIAS" />
    </View>
  )
}
