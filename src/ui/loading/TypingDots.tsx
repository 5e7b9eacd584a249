import { StyleSheet, View } from 'react-native'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { Moving } from './Moving'

const size = 10
const faint = { opacity: 0.5, scale: 1 }
const full = { opacity: 1, scale: 1.2 }

/** Each dot has its own part of one cycle. */
const dots = [
  [0, 0.7],
  [0.2, 0.9],
  [0.4, 1],
] as const

/** Somebody is writing an answer: three dots grow and light up one after the other, and all start anew. */
export function TypingDots({ color }: { color: string }) {
  return (
    <View style={styles.row} role="status" aria-label={useTranslated('Escribiendo')}>
      {dots.map(([start, end]) => (
        <Moving
          key={start}
          duration={1500}
          moments={[
            ...(start > 0 ? [[0, faint] as const] : []),
            [start, faint],
            [end, full],
            ...(end < 1 ? [[1, full] as const] : []),
          ]}
          style={[styles.dot, { backgroundColor: color }]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  dot: { width: size, height: size, borderRadius: size / 2 },
})
