import Svg, { Circle } from 'react-native-svg'
import { type DialProps, dialLine } from './dialLine'

/** A ring that fills clockwise from the top. */
export function Dial({ share, size, width, color, track }: DialProps) {
  const { radius, length } = dialLine(size, width)
  const ring = { cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth: width }
  return (
    <Svg width={size} height={size} accessible={false} style={{ transform: [{ rotate: '-90deg' }] }}>
      <Circle {...ring} stroke={track} />
      <Circle {...ring} stroke={color} strokeDasharray={length} strokeDashoffset={length * (1 - share)} />
    </Svg>
  )
}
