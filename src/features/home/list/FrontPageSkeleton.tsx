import { StyleSheet, View } from 'react-native'
import { usePageColumn } from '@/features/boards/usePageColumn'
import { ShimmerGlow, SkeletonLines } from '@/ui/loading/Skeleton'
import { space } from '@/ui/theme'

/** The shape of a front page, while the very first one is on its way. */
export function FrontPageSkeleton() {
  const { width, margin } = usePageColumn()
  return (
    <View
      role="status"
      aria-label="Cargando noticias..."
      style={[styles.page, { width, marginHorizontal: margin }]}
    >
      <ShimmerGlow aspectRatio={16 / 9} />
      <SkeletonLines count={3} height={26} />
      <SkeletonLines count={2} height={14} />
      {[0, 1, 2].map((row) => (
        <View key={row} style={styles.row}>
          <View style={styles.words}>
            <SkeletonLines count={3} height={16} />
          </View>
          <ShimmerGlow width={112} height={84} />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { alignSelf: 'center', paddingTop: space.xl, gap: space.l, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: space.l, marginTop: space.m },
  words: { flex: 1 },
})
