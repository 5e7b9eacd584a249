import { StyleSheet, View } from 'react-native'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { Moving } from './Moving'
import { typingDots } from './motion'

/** Somebody is writing an answer: three dots rise one after the other. */
export function TypingDots({ color, size = 8 }: { color: string; size?: number }) {
  const down = { translateY: 0, opacity: 0.45 }
  const up = { translateY: -size * 0.75, opacity: 1 }
  return (
    <View
      style={[styles.row, { gap: size * 0.6, paddingTop: size }]}
      role="status"
      aria-label={useTranslated('Escribiendo')}
    >
      {typingDots.parts.map(([start, end]) => (
        <Moving
          key={start}
          duration={typingDots.duration}
          moments={[
            ...(start > 0 ? [[0, down] as const] : []),
            [start, down],
            [(start + end) / 2, up],
            [end, down],
            ...(end < 1 ? [[1, down] as const] : []),
          ]}
          style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignSelf: 'flex-start' } })
