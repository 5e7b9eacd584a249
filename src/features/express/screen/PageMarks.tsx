import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { useScreen, useTheme } from '@/ui/theme'

/** The assistant's button rests at the edge. */
const besideAssistant = 20
/** From so wide a window on all of it is there, a little way in from the edge. */
const wide = 900
const behindAssistant = 6

/** Where in the bulletin the reader is. */
export function PageMarks({ count, current }: { count: number; current: number }) {
  const { colors } = useTheme()
  // Also what bars beside the page take of it.
  const { width } = useWindowDimensions()
  const { isTablet, isLow } = useScreen()
  // Held sideways, a phone may have its camera there.
  const { right } = useSafeInsets()
  const margin = width >= wide ? behindAssistant : isTablet && !isLow ? 0.04 * width : besideAssistant
  return (
    <View style={[styles.marks, { right: right + margin }]} aria-hidden>
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          style={[
            styles.mark,
            { backgroundColor: index === current ? colors.brandGreen : 'rgba(255, 255, 255, 0.5)' },
          ]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  marks: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'none' },
  /** Shorter where a phone lies on its side. */
  mark: { width: 2, height: 24, flexShrink: 1, marginVertical: 4, borderRadius: 1 },
})
