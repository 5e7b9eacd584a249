import { StyleSheet, View } from 'react-native'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { Moving } from './Moving'

const size = 8
const down = { translateY: 0, opacity: 0.45 }
const up = { translateY: -6, opacity: 1 }

/** Each dot has its own part of one cycle. */
const dots = [
  [0, 0.7],
  [0.2, 0.9],
  [0.4, 1],
] as const

/** Somebody is writing an answer: three dots rise one after the other. */
export function TypingDots({ color }: { color: string }) {
  return (
    <View style={styles.row} role="status" aria-label={useTranslated('Escribiendo')}>
      {dots.map(([start, end]) => (
        <Moving
          key={start}
          duration={1500}
          moments={[
            ...(start > 0 ? [[0, down] as const] : []),
            [start, down],
            [(start + end) / 2, up],
            [end, down],
            ...(end < 1 ? [[1, down] as const] : []),
          ]}
          style={[styles.dot, { backgroundColor: color }]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start', gap: 4.8, paddingTop: size },
  dot: { width: size, height: size, borderRadius: size / 2 },
})
