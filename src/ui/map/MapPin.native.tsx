import { Marker } from '@maplibre/maplibre-react-native'
import { View } from 'react-native'
import type { PinProps } from './MapProps'

/** Anything that stands on a point of the map and moves with it. */
export function MapPin({ at, children }: PinProps) {
  return (
    <Marker lngLat={[at.longitude, at.latitude]} anchor="bottom">
      <View>{children}</View>
    </Marker>
  )
}
