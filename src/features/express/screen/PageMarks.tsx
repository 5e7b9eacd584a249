import { StyleSheet, View } from 'react-native'
import { useIsTablet, useTheme } from '@/ui/theme'

/** The assistant's button rests at the edge. */
const besideAssistant = 20

/** Where in the bulletin the reader is. */
export function PageMarks({ count, current }: { count: number; current: number }) {
  const { colors } = useTheme()
  const isTablet = useIsTablet()
  return (
    <View style={[styles.marks, { right: isTablet ? '4%' : besideAssistant }]} aria-hidden>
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
  mark: { width: 3, height: 24, flexShrink: 1, marginVertical: 4, borderRadius: 1.5 },
})
