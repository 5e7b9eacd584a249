import Svg, { Path } from 'react-native-svg'
import { solidIcons } from './IconName'
import type { IconProps } from './IconProps'
import { useIconPath } from './useIconPath'

/** A drawing beside or inside a control that already has a name, so screen readers pass over it. */
export function Icon({ name, size = 24, color, filled = false, tinted = false }: IconProps) {
  const path = useIconPath(name)
  const isSolid = solidIcons.has(name)
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" accessible={false}>
      <Path
        d={path}
        fill={filled || tinted || isSolid ? color : 'none'}
        fillOpacity={tinted ? 0.2 : 1}
        stroke={isSolid ? 'none' : color}
        strokeWidth={1.75}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  )
}
