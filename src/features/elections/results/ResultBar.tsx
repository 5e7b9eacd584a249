import { StyleSheet, View } from 'react-native'
import { Fade } from '@/ui/layout/Fade'
import { Transition } from '@/ui/layout/Transition'
import { Moving } from '@/ui/loading/Moving'
import { shimmerGlow } from '@/ui/loading/Skeleton'

interface ResultBarProps {
  /** From 0 to 1. */
  share: number
  color: string
  /** How high it is when it is full, for a bar that rises. All others lie, and fill their place. */
  height?: number
}

const growth = { duration: 700, curve: [0.215, 0.61, 0.355, 1] } as const

/**
 * A candidate's share of the votes. It grows with each bulletin; at first it breathes slowly, and a light passes over it: all
 * bars of a screen at one pace.
 */
export function ResultBar({ share, color, height }: ResultBarProps) {
  const place = height === undefined ? { shiftX: share - 1 } : { translateY: (1 - share) * height }
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.track]}>
      <Transition to={place} {...growth} style={styles.fill}>
        <View style={[StyleSheet.absoluteFill, { backgroundColor: color }]} />
        <Moving duration={shimmerGlow} moments={breath} alternates isBrief style={StyleSheet.absoluteFill}>
          {/* Brighter where a rising bar ends: its foot lies below its place until it is full. */}
          <Fade
            colors={[brighter, clear]}
            direction={height === undefined ? 'right' : 'bottom'}
            style={styles.fill}
          />
        </Moving>
        {share > 0 && <Shine height={height} />}
      </Transition>
    </View>
  )
}

function Shine({ height }: { height?: number }) {
  const isRising = height !== undefined
  const way = isRising
    ? ([
        [0, { translateY: height }],
        [1, { translateY: -height * band }],
      ] as const)
    : across
  return (
    <Moving
      duration={2600}
      easing="linear"
      isBrief
      moments={way}
      style={isRising ? { height: height * band } : styles.band}
    >
      <Fade
        // Bars that lie are drawn paler, and their light with them.
        colors={[clear, `rgba(255, 255, 255, ${isRising ? 0.18 : 0.34})`, clear]}
        direction={isRising ? 'bottom' : 'right'}
        style={styles.fill}
      />
    </Moving>
  )
}

const clear = 'rgba(255, 255, 255, 0)'
const brighter = 'rgba(255, 255, 255, 0.3)'
const breath = [
  [0, { opacity: 0.5 }],
  [1, { opacity: 1 }],
] as const

/** The light's share of the bar. */
const band = 0.36
const across = [
  [0, { shiftX: -1 }],
  [1, { shiftX: 1 / band }],
] as const

const styles = StyleSheet.create({
  track: { overflow: 'hidden' },
  /** The light ends where the bar does. */
  fill: { flex: 1, overflow: 'hidden' },
  band: { position: 'absolute', top: 0, bottom: 0, width: `${band * 100}%` },
})
