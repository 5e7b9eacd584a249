import { Image, Pressable } from 'react-native'
import { MapPin } from './MapPin'
import type { MarksProps } from './MapProps'

/** One picture on many points. No keyboard stops there: its reader would have to pass dozens of them to get on. */
export function MapMarks({ picture, size, marks, onPress }: MarksProps) {
  return marks.map(({ id, at, label }) => (
    <MapPin key={id} at={at}>
      <Pressable role="button" accessibilityLabel={label} onPress={() => onPress(id)} tabIndex={-1}>
        <Image source={picture} style={size} />
      </Pressable>
    </MapPin>
  ))
}
