import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { usePageColumn } from '@/features/boards/usePageColumn'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useScreen, useTheme } from '@/ui/theme'

interface ResultsGroundProps {
  place: 'page' | 'article'
  children?: ReactNode
}

/**
 * The results stand on it. It is as high as they will be before their code and their figures are here, so that nothing
 * below moves when they come. With letters or screens for which that is too little, it still reaches beyond the screen.
 */
export function ResultsGround({ place, children }: ResultsGroundProps) {
  const { roles } = useTheme()
  const { margin } = usePageColumn()
  const { isTablet, isLandscapeTablet } = useScreen()
  const growth = useGrowth()
  const room = rooms[place][isLandscapeTablet ? 'lying' : 'standing']
  const ground = { backgroundColor: roles.surfaceMuted, minHeight: room.usual + room.more * (growth - 1) }
  if (place === 'article') return <View style={[styles.inArticle, ground]}>{children}</View>
  return (
    // On phones the figures need all the room that there is.
    <View style={[styles.onPage, ground, isTablet ? styles.onTablet : { marginHorizontal: -margin }]}>
      {children}
    </View>
  )
}

/** With the usual letters, and what letters of twice the size need at least. */
const rooms = {
  page: { standing: { usual: 1940, more: 640 }, lying: { usual: 1110, more: 500 } },
  article: { standing: { usual: 840, more: 400 }, lying: { usual: 840, more: 400 } },
}

const styles = StyleSheet.create({
  onPage: { padding: space.m, paddingBottom: space.xl, gap: space.l },
  onTablet: { padding: space.l, borderRadius: radius.l },
  inArticle: { gap: space.l, padding: space.m, borderRadius: radius.l },
})
