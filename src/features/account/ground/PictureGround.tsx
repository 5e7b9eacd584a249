import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsShortened } from '@/platform/keyboard/useIsShortened'
import { Fade } from '@/ui/layout/Fade'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { LocalPicture } from '@/ui/pictures/LocalPicture'
import { FixedTheme, radius, space, useScreen } from '@/ui/theme'
import { accountPictures } from './accountPictures'
import { FormScroll } from './FormScroll'
import { groundColor, groundTheme } from './groundTheme'
import { picturePlace } from './picturePlace'

interface PictureGroundProps {
  /** Over the sky. */
  bar?: ReactNode
  children: ReactNode
}

/** Only where the words begin: over all of the picture it would hide the morning, or leave them without a ground. */
const veil = [groundColor(0), groundColor(0.72), groundColor(0.96), groundColor(1)] as const

/** A morning over the city, and below it, on its dark ground, what the reader can do. */
export function PictureGround({ bar, children }: PictureGroundProps) {
  const screen = useScreen()
  const insets = useSafeInsets()
  const { format, wordsTop, pictureHeight, top } = picturePlace(screen)
  // Under a keyboard, and in a low window, the words need the room more than the sky does.
  const isFolded = useIsShortened() || screen.isLow
  const begin = isFolded ? insets.top + 56 : wordsTop
  return (
    <FixedTheme value={groundTheme}>
      <View style={styles.page}>
        <FormScroll
          contentContainerStyle={[
            styles.content,
            { paddingTop: begin, paddingBottom: insets.bottom + space.xxl },
          ]}
        >
          <View style={styles.scene}>
            <LocalPicture
              source={accountPictures[format]}
              anchor="top"
              style={{ width: '100%', height: pictureHeight, marginTop: top }}
            />
            <Fade colors={veil} style={{ ...styles.veil, top: begin - 44, height: 190 }} />
            <View style={[styles.ground, { top: begin + 145 }]} />
          </View>
          <View style={[styles.bar, { top: insets.top + space.s }]}>{bar}</View>
          <View style={[styles.column, screen.isTablet && styles.onTablet]}>{children}</View>
        </FormScroll>
      </View>
    </FixedTheme>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: groundColor(), overflow: 'hidden' },
  content: { flexGrow: 1 },
  scene: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  veil: { position: 'absolute', left: 0, right: 0 },
  ground: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: groundColor() },
  column: { paddingHorizontal: 24, gap: space.l },
  onTablet: { width: '100%', maxWidth: 448, alignSelf: 'center' },
  // On a ground of its own: the sky is as pale as the arrow.
  bar: {
    position: 'absolute',
    left: space.s,
    borderRadius: radius.pill,
    backgroundColor: groundColor(0.6),
  },
})
