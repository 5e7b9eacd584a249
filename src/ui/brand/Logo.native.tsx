import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import type { LogoProps } from './LogoProps'
import { logoOutline } from './logoOutline'

/** The newspaper's name. Whatever stands around it gives it its label. */
export function Logo({ height, width, color }: LogoProps) {
  return (
    <View style={{ height, width, aspectRatio: logoOutline.aspectRatio }} accessible={false}>
      <Svg width="100%" height="100%" viewBox={logoOutline.viewBox}>
        <Path d={logoOutline.path} fill={color} />
      </Svg>
    </View>
  )
}
