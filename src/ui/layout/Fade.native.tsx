import { LinearGradient } from 'expo-linear-gradient'
import type { FadeProps } from './FadeProps'

const toTheRight = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } }

/** A gradient over what lies below it. Touches pass through. */
export function Fade({ colors, direction = 'bottom', style }: FadeProps) {
  return (
    <LinearGradient
      pointerEvents="none"
      colors={colors}
      {...(direction === 'right' && toTheRight)}
      style={style}
    />
  )
}
