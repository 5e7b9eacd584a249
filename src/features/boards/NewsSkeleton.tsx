import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ShimmerGlow, SkeletonLines } from '@/ui/loading/Skeleton'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space } from '@/ui/theme'
import { usePageColumn } from './usePageColumn'

/** The shape of a page of news that is on its way, in the column where the news will stand. */
export const NewsSkeleton = memo(function NewsSkeleton() {
  const { width, margin, isTablet } = usePageColumn()
  return (
    <View
      role="status"
      aria-label={useTranslated('Cargando noticias...')}
      style={[styles.page, { width, marginHorizontal: margin }]}
    >
      <View style={styles.row}>
        <LargeStory />
        {isTablet && <LargeStory />}
      </View>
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
})

function LargeStory() {
  return (
    <View style={styles.story}>
      <ShimmerGlow aspectRatio={16 / 9} />
      <SkeletonLines count={3} height={26} />
      <SkeletonLines count={2} height={14} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { alignSelf: 'center', paddingTop: space.xl, gap: space.xxl, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: space.l },
  story: { flex: 1, gap: space.l },
  words: { flex: 1 },
})
