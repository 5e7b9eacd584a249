import { Marker } from '@maplibre/maplibre-react-native'
import { useContext, useState } from 'react'
import { Platform, View } from 'react-native'
import { placeOf } from './camera'
import type { PinProps } from './MapProps'
import { RestingMap } from './RestingMap'

/** Anything that stands on a point of the map and moves with it. */
export function MapPin({ at, children }: PinProps) {
  const map = useContext(RestingMap)
  const [size, setSize] = useState({ width: 0, height: 0 })
  const place = map && placeOf(at, map.camera, map.size)
  return (
    <Marker
      lngLat={[at.longitude, at.latitude]}
      anchor="bottom"
      // The library moves the pin behind React's back. Told where it is, buttons on it know when a finger has left them.
      style={
        Platform.OS === 'android' &&
        place && { position: 'absolute', left: place.x - size.width / 2, top: place.y - size.height }
      }
    >
      <View onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>{children}</View>
    </Marker>
  )
}
