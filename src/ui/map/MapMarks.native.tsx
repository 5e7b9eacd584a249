import { GeoJSONSource, Images, Layer } from '@maplibre/maplibre-react-native'
import { useId, useMemo } from 'react'
import type { MarksProps } from './MapProps'

/** One picture on many points. The map paints them itself: views would follow it late, and hold up fingers that drag it. */
export function MapMarks({ picture, marks, onPress }: MarksProps) {
  const id = useId()
  const images = useMemo(() => ({ [id]: { source: picture } }), [id, picture])
  const data = useMemo(() => {
    const features = marks.map(
      ({ id: mark, at }): GeoJSON.Feature => ({
        type: 'Feature',
        properties: { mark },
        geometry: { type: 'Point', coordinates: [at.longitude, at.latitude] },
      }),
    )
    return { type: 'FeatureCollection' as const, features }
  }, [marks])
  return (
    <>
      <Images images={images} />
      <GeoJSONSource
        id={id}
        data={data}
        onPress={(event) => {
          // The map below would take it for a press of its own.
          event.stopPropagation()
          onPress(String(event.nativeEvent.features[0]?.properties?.mark))
        }}
      >
        <Layer
          id={`${id}-marks`}
          type="symbol"
          layout={{ 'icon-image': id, 'icon-anchor': 'bottom', 'icon-allow-overlap': true }}
        />
      </GeoJSONSource>
    </>
  )
}
