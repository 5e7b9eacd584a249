import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { SpotlightProps } from './SpotlightProps'

/** Dims the whole screen but for a window, which glides from one place to the next. */
export function Spotlight({ x, y, width, height, radius }: SpotlightProps) {
  return (
    <View style={styles.screen}>
      <View style={[styles.window, glide, { left: x, top: y, width, height, borderRadius: radius }]} />
    </View>
  )
}

const glide = {
  transition: 'left 200ms ease-out, top 200ms ease-out, width 200ms ease-out, height 200ms ease-out',
} as unknown as ViewStyle

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  window: { position: 'absolute', boxShadow: '0 0 0 6000px rgba(0, 0, 0, 0.8)' },
})
