import Svg, { Path } from 'react-native-svg'
import type { IconProps } from './IconProps'
import { iconPaths } from './iconPaths'

/** A drawing beside or inside a control that already has a name, so screen readers pass over it. */
export function Icon({ name, size = 24, color, filled = false }: IconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" accessible={false}>
      <Path
        d={iconPaths[name]}
        fill={filled ? color : 'none'}
        stroke={color}
        strokeWidth={1.75}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  )
}
