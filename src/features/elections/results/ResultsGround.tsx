import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { usePageColumn } from '@/features/boards/usePageColumn'
import { holds, useColumn } from '@/ui/layout/columns'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { useMapPlace } from './useMapPlace'
import { useTwoColumns } from './useTwoColumns'

interface ResultsGroundProps {
  place: 'page' | 'article'
  /** No figures come, or few: it is as high as what is there. */
  isBare?: boolean
  children?: ReactNode
}

/**
 * The results stand on it. It is as high as they will be before their code and their figures are here, so that nothing
 * below moves when they come. With letters or screens for which that is too little, it still reaches beyond the screen.
 */
export function ResultsGround({ place, isBare = false, children }: ResultsGroundProps) {
  const { roles, isDark } = useTheme()
  const { margin } = usePageColumn()
  const { isTablet } = useScreen()
  const minHeight = useRoom(place)
  const ground = [{ backgroundColor: isDark ? roles.surfaceMuted : '#EFEFEF' }, !isBare && { minHeight }]
  if (place === 'article') return <View style={[styles.inArticle, ground]}>{children}</View>
  return (
    // On phones the figures need all the room that there is.
    <View style={[styles.onPage, ground, isTablet ? styles.onTablet : { marginHorizontal: -margin }]}>
      {children}
    </View>
  )
}

function useRoom(place: keyof typeof rooms): number {
  const { width, isLow, isTablet } = useScreen()
  const isLying = useTwoColumns()
  const growth = useGrowth()
  const mapHeight = useMapPlace(place === 'article').height
  const { wraps, ...heights } = rooms[place]
  const isNarrow = !holds(useColumn(width), wraps)
  const { usual, more } = heights[isNarrow ? 'narrow' : !isLying ? 'standing' : isLow ? 'low' : 'lying']
  const { below, each } = moreLines[isTablet ? 'onTablet' : 'onPhone']
  const wrapped = place === 'page' && !isLying ? Math.max(0, below - width) * each : 0
  return usual + more * (growth - 1) + mapHeight + wrapped
}

/** On small screens some names take another line, the more of them the smaller it is. */
const moreLines = { onPhone: { below: 360, each: 3 }, onTablet: { below: 700, each: 0.44 } }

/** As measured with the usual letters, without the map, and what letters of twice the size need besides. */
const rooms = {
  page: {
    /** In smaller columns things stand one below the other. */
    wraps: 'slim',
    standing: { usual: 1717, more: 930 },
    lying: { usual: 767, more: 1142 },
    /** Phones on their side have narrower columns. */
    low: { usual: 934, more: 1808 },
    narrow: { usual: 1932, more: 2175 },
  },
  article: {
    wraps: 'phone',
    standing: { usual: 704, more: 290 },
    lying: { usual: 682, more: 310 },
    low: { usual: 682, more: 310 },
    narrow: { usual: 999, more: 570 },
  },
} as const

const styles = StyleSheet.create({
  onPage: { padding: space.m, paddingBottom: 14, gap: space.m },
  onTablet: { padding: space.l, borderRadius: radius.l },
  inArticle: { gap: space.l, paddingTop: space.m, paddingHorizontal: space.s, borderRadius: radius.l },
})
