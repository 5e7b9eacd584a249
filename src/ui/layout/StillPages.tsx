import { type ReactNode, useRef } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { KeptScreenSize } from '@/ui/theme'

/**
 * Pages that stay as they are while the screen is turned or shrinks for something else. Arranged anew, they would lose
 * the film that fills the screen, and the reader's place.
 */
export function StillPages({ isStill, children }: { isStill: boolean; children: ReactNode }) {
  const { width, height } = useWindowDimensions()
  const kept = useRef({ width, height })
  if (!isStill && (kept.current.width !== width || kept.current.height !== height))
    kept.current = { width, height }
  return (
    <View style={isStill ? kept.current : styles.pages}>
      <KeptScreenSize value={kept.current}>{children}</KeptScreenSize>
    </View>
  )
}

const styles = StyleSheet.create({ pages: { flex: 1 } })
