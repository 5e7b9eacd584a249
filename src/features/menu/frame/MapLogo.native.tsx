import Svg, { Path } from 'react-native-svg'
import { mapLogoBands } from './mapLogoBands'

/** The sign of the elections' map, in its own colours. */
export function MapLogo({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      {mapLogoBands.map(([color, path]) => (
        <Path key={color} d={path} fill={color} />
      ))}
    </Svg>
  )
}
