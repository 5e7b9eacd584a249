import { StyleSheet, View } from 'react-native'
import { Moving } from './Moving'

interface LevelBarsProps {
  color: string
  height?: number
  /** Bars at rest say that nothing is heard. */
  isActive?: boolean
}

/** While the reader speaks: they stand on the ground and grow upwards. */
export function VoiceLevelBars(props: LevelBarsProps) {
  return <LevelBars count={5} step={100} width={80} barWidth={4} height={30} origin="bottom" {...props} />
}

/** Beside the audio that is playing. */
export function AudioLevelBars(props: LevelBarsProps) {
  return <LevelBars count={20} step={50} width={110} barWidth={2} {...props} />
}

interface TimedBarsProps extends LevelBarsProps {
  count: number
  /** By so many milliseconds each bar takes longer than the one before it. */
  step: number
  /** Of the whole row, over which the bars are spread. */
  width: number
  barWidth: number
  /** From where they grow. */
  origin?: 'center' | 'bottom'
}

const moments = [
  [0, { scaleY: 0.3 }],
  [1, { scaleY: 1 }],
] as const

function LevelBars(props: TimedBarsProps) {
  const { count, step, width, barWidth, color, height = 20, origin = 'center', isActive = true } = props
  return (
    <View style={[styles.row, { width, height }]} aria-hidden>
      {Array.from({ length: count }, (_, index) => (
        <Moving
          key={index}
          moments={moments}
          duration={300 + step * index}
          delay={100 * index}
          alternates
          isMoving={isActive}
          style={{
            width: barWidth,
            height,
            borderRadius: barWidth / 2,
            backgroundColor: color,
            transformOrigin: origin,
          }}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', maxWidth: '100%' },
})
