import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { KeptScreenSize } from '@/ui/theme'
import type { GlobalVideoOverlay } from './GlobalVideoOverlay'
import { useStillPages } from './useStillPages'

interface PagesBehindFilmProps {
  overlay: GlobalVideoOverlay
  children: ReactNode
}

/**
 * The app's pages, which stay as they are while a film has the whole screen. Arranged anew when that is turned or shrinks,
 * they would lose the film, and the reader's place.
 */
export const PagesBehindFilm = observer(function PagesBehindFilm({
  overlay,
  children,
}: PagesBehindFilmProps) {
  const { width, height } = useWindowDimensions()
  const isStill = useStillPages(overlay.isFullScreen || overlay.isInPhoneWindow)
  const kept = useRef({ width, height })
  if (!isStill && (kept.current.width !== width || kept.current.height !== height))
    kept.current = { width, height }
  return (
    <View style={isStill ? kept.current : styles.pages}>
      <KeptScreenSize value={kept.current}>{children}</KeptScreenSize>
    </View>
  )
})

const styles = StyleSheet.create({ pages: { flex: 1 } })
