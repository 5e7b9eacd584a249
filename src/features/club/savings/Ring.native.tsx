import Svg, { Path } from 'react-native-svg'
import { type Arc, field, thickness } from './arcs'

/** A ring of colours. What it says stands beside it in words. */
export function Ring({ arcs, size }: { arcs: readonly Arc[]; size: number }) {
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${field} ${field}`} fill="none" accessible={false}>
      {arcs.map(({ color, path }) => (
        <Path key={path} d={path} stroke={color} strokeWidth={thickness} />
      ))}
    </Svg>
  )
}
