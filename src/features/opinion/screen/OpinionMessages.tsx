import { StyleSheet, View } from 'react-native'
import { usePageColumn } from '@/features/boards/usePageColumn'
import { MessageView } from '@/ui/loading/MessageView'
import { ShimmerGlow, SkeletonLines } from '@/ui/loading/Skeleton'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'

/** Faces and titles are coming. */
export function OpinionLoading() {
  const { width, margin } = usePageColumn()
  return (
    <View style={[styles.coming, { width, marginHorizontal: margin }]}>
      <AppTranslatableText variant="caption" role="status" style={styles.status}>
        Cargando artículos de opinión...
      </AppTranslatableText>
      {[0, 1, 2, 3, 4].map((row) => (
        <View key={row} style={styles.row}>
          <ShimmerGlow width={72} height={72} rounding={36} />
          <View style={styles.lines}>
            <ShimmerGlow width="40%" height={12} />
            <SkeletonLines count={2} height={18} />
          </View>
        </View>
      ))}
    </View>
  )
}

/** For a day on which nobody wrote. The cartoons are of every day, and stand below it. */
export function OpinionNothing() {
  return (
    <View role="status" style={styles.nothing}>
      <MessageView icon="newspaper" title={'No hay contenido disponible\npara la fecha seleccionada'} />
    </View>
  )
}

const styles = StyleSheet.create({
  nothing: { paddingTop: space.xxxl, paddingBottom: space.l },
  coming: { alignSelf: 'center', gap: space.xxl, paddingTop: space.xl },
  status: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  lines: { flex: 1, gap: space.m },
})
