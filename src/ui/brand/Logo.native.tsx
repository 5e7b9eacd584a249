import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import type { LogoProps } from './LogoProps'
import { initialOutline, logoOutline } from './logoOutline'

/** The newspaper's name. Whatever stands around it gives it its label. */
export function Logo({ height, width, color, isInitial }: LogoProps) {
  const { viewBox, aspectRatio, path } = isInitial ? initialOutline : logoOutline
  return (
    <View style={{ height, width, aspectRatio }} accessible={false}>
      <Svg width="100%" height="100%" viewBox={viewBox}>
        <Path d={path} fill={color} />
      </Svg>
    </View>
  )
}
