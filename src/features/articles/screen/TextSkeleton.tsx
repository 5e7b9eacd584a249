import { StyleSheet, View } from 'react-native'
import { Entrance } from '@/ui/layout/Entrance'
import { ShimmerGlow, SkeletonLines } from '@/ui/loading/Skeleton'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space } from '@/ui/theme'
import { Column } from '../blocks/Column'

/** Where the text will stand. */
export function TextSkeleton({ hasHeadline = false }: { hasHeadline?: boolean }) {
  return (
    <Entrance duration={400}>
      <Column>
        <View role="status" aria-label={useTranslated('Cargando el artículo')} style={styles.lines}>
          {hasHeadline && (
            <>
              <SkeletonLines height={24} />
              <ShimmerGlow aspectRatio={16 / 9} />
            </>
          )}
          <SkeletonLines count={5} height={14} />
          <SkeletonLines count={4} height={14} />
          <SkeletonLines count={5} height={14} />
        </View>
      </Column>
    </Entrance>
  )
}

const styles = StyleSheet.create({ lines: { gap: space.xxl, paddingTop: space.xxl } })
