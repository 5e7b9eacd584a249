import { StyleSheet } from 'react-native'
import { Fade } from '@/ui/layout/Fade'

const clear = 'rgba(0, 0, 0, 0)'

/** Darkens the lower part of a picture, so that white words on it can be read. Titles of four lines begin above its middle. */
export function BottomShade() {
  return (
    <Fade
      colors={[clear, clear, 'rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0.85)']}
      style={StyleSheet.absoluteFill}
    />
  )
}
