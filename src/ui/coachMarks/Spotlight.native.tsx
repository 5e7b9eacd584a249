import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { useScreen } from '@/ui/theme'
import type { SpotlightProps } from './SpotlightProps'

/** Dims the whole screen but for a window. */
export function Spotlight({ x, y, width: w, height: h, radius: r }: SpotlightProps) {
  const { width, height } = useScreen()
  const corner = (right: number, down: number) => `a${r} ${r} 0 0 1 ${right} ${down}`
  const window =
    `M${x + r} ${y}h${w - 2 * r}${corner(r, r)}v${h - 2 * r}${corner(-r, r)}` +
    `h${2 * r - w}${corner(-r, -r)}v${2 * r - h}${corner(r, -r)}z`
  return (
    // What lies below can't be touched meanwhile.
    <View style={StyleSheet.absoluteFill} onStartShouldSetResponder={() => true}>
      <Svg width="100%" height="100%" accessible={false}>
        {/* Larger than the screen: Android's windows may begin above what the app calls its top. */}
        <Path
          d={`M${-width} ${-height}h${3 * width}v${3 * height}h${-3 * width}z${window}`}
          fill="rgba(0, 0, 0, 0.8)"
          fillRule="evenodd"
        />
      </Svg>
    </View>
  )
}
