import { StyleSheet, View } from 'react-native'
import { Moving } from './Moving'
import { audioLevelBars, type BarTiming, barRange, voiceLevelBars } from './motion'

interface LevelBarsProps {
  color: string
  height?: number
  /** Bars at rest say that nothing is heard. */
  isActive?: boolean
}

/** While the reader speaks. */
export function VoiceLevelBars(props: Omit<LevelBarsProps, 'isActive'>) {
  return <LevelBars timings={voiceLevelBars} {...props} />
}

/** Beside the audio that is playing. */
export function AudioLevelBars(props: LevelBarsProps) {
  return <LevelBars timings={audioLevelBars} {...props} />
}

const barWidth = 3

const moments = [
  [0, { scaleY: barRange.low }],
  [1, { scaleY: barRange.high }],
] as const

function LevelBars({
  timings,
  color,
  height = 20,
  isActive = true,
}: LevelBarsProps & { timings: readonly BarTiming[] }) {
  return (
    <View style={[styles.row, { height }]} aria-hidden>
      {timings.map((timing, index) => (
        <Moving
          key={index}
          moments={moments}
          {...timing}
          alternates
          isMoving={isActive}
          style={{ width: barWidth, height, borderRadius: barWidth / 2, backgroundColor: color }}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 2 } })
