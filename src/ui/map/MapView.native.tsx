import type { ExpressionSpecification, StyleSpecification } from '@maplibre/maplibre-gl-style-spec'
import {
  type CameraRef,
  Camera as CameraView,
  GeoJSONSource,
  Layer,
  Map as NativeMap,
  type ViewStateChangeEvent,
} from '@maplibre/maplibre-react-native'
import { useImperativeHandle, useMemo, useRef, useState } from 'react'
import { type NativeSyntheticEvent, View } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import type { Size } from '@/ui/layout/geometry'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { type Camera, type GeoBounds, within } from './camera'
import { MapCard } from './MapCard'
import type { MapArea, MapProps } from './MapProps'

/** For whole regions there are no squares. The library would look for coarser ones ahead of time. */
const coarsestTiles = 11

/** The library counts zooms for a world that is 512 wide. */
const zoomBetween = 1

export function MapView(props: MapProps) {
  const {
    label,
    start,
    limits,
    background,
    areas,
    tiles,
    still = false,
    turns = false,
    onPress,
    onRest,
    controls,
    card,
    children,
  } = props
  const [size, setSize] = useState<Size>()
  const camera = useRef<Camera>(undefined)
  const moveCard = useRef<(camera: Camera) => void>(null)
  const view = useRef<CameraRef>(null)
  /** Whatever the map is told before its ground is there, Android forgets. */
  const isThere = useRef(false)
  const wanted = useRef<ReturnType<typeof stopAt>>(undefined)
  const collection = useOutlines(areas ?? [])
  const style = useMemo(() => groundOf(background, tiles), [background, tiles])

  useImperativeHandle(controls, () => ({
    camera: () => camera.current!,
    moveTo: (target, duration = 0) => {
      const stop = stopAt(within(target, limits))
      wanted.current = stop
      if (!isThere.current) return
      if (duration && !prefersCalm()) view.current?.easeTo({ ...stop, duration })
      else view.current?.jumpTo(stop)
    },
  }))

  const follow = ({ nativeEvent }: NativeSyntheticEvent<ViewStateChangeEvent>) => {
    const [longitude, latitude] = nativeEvent.center
    const { bearing } = nativeEvent
    camera.current = { centre: { latitude, longitude }, zoom: nativeEvent.zoom + zoomBetween, bearing }
    moveCard.current?.(camera.current)
    return camera.current
  }

  return (
    <View
      style={{ flex: 1, backgroundColor: background }}
      accessibilityLabel={useTranslated(label)}
      onLayout={({ nativeEvent: { layout } }) => {
        camera.current ??= start(layout)
        setSize({ width: layout.width, height: layout.height })
      }}
    >
      {size && (
        <NativeMap
          mapStyle={style}
          dragPan={!still}
          touchZoom={!still}
          doubleTapZoom={!still}
          doubleTapHoldZoom={!still}
          touchRotate={turns && !still}
          touchPitch={turns && !still}
          attribution={false}
          logo={false}
          compass={turns}
          // Only this way may something lie over the map or fade with its page.
          androidView="texture"
          // The library tells of taps whatever else it is told to leave alone.
          onPress={({ nativeEvent: { lngLat } }) =>
            !still && onPress?.({ latitude: lngLat[1], longitude: lngLat[0] })
          }
          onDidFinishLoadingStyle={() => {
            if (!isThere.current && wanted.current) view.current?.jumpTo(wanted.current)
            isThere.current = true
          }}
          onRegionIsChanging={follow}
          onRegionDidChange={(event) => onRest?.(follow(event), event.nativeEvent.userInteraction)}
        >
          <CameraView
            ref={view}
            initialViewState={stopAt(camera.current!)}
            minZoom={limits.minZoom - zoomBetween}
            maxZoom={limits.maxZoom - zoomBetween}
            maxBounds={limits.bounds && edgesOf(limits.bounds)}
          />
          {areas !== undefined && areas.length > 0 && (
            <GeoJSONSource id="areas" data={collection} tolerance={0.3}>
              <Layer
                id="fills"
                type="fill"
                paint={{ 'fill-color': byArea(areas, ({ fill }) => fill), 'fill-antialias': false }}
              />
              <Layer
                id="borders"
                type="line"
                layout={{
                  'line-join': 'round',
                  'line-cap': 'round',
                  'line-sort-key': byArea(areas, (_, rank) => rank),
                }}
                paint={{
                  'line-color': byArea(areas, ({ border }) => border),
                  'line-width': byArea(areas, ({ borderWidth }) => borderWidth),
                }}
              />
            </GeoJSONSource>
          )}
          {children}
        </NativeMap>
      )}
      {size && card && <MapCard {...card} size={size} start={camera.current!} onMove={moveCard} />}
    </View>
  )
}

const stopAt = ({ centre, zoom }: Camera) => ({
  center: [centre.longitude, centre.latitude] as [number, number],
  zoom: zoom - zoomBetween,
})

/**
 * The ground and the streets change together with the theme. Android puts a source of its own back before it has the new
 * address, and anywhere among the marks.
 */
const groundOf = (color: string, tiles: string | undefined): StyleSpecification => ({
  version: 8,
  sources: tiles
    ? { streets: { type: 'raster', tiles: [tiles], tileSize: 256, minzoom: coarsestTiles } }
    : {},
  layers: [
    { id: 'ground', type: 'background', paint: { 'background-color': color } },
    ...(tiles ? [{ id: 'streets', type: 'raster' as const, source: 'streets' }] : []),
  ],
})

const edgesOf = ({ southWest, northEast }: GeoBounds): [number, number, number, number] => [
  southWest.longitude,
  southWest.latitude,
  northEast.longitude,
  northEast.latitude,
]

/** Outlines cross over to the map once; a new colour is a few words. */
function useOutlines(areas: readonly MapArea[]): GeoJSON.FeatureCollection {
  const last = useRef({ outlines: new Map<string, MapArea['polygons']>(), collection: collectionOf([]) })
  const { outlines } = last.current
  if (areas.length !== outlines.size || areas.some(({ id, polygons }) => outlines.get(id) !== polygons))
    last.current = {
      outlines: new Map(areas.map(({ id, polygons }) => [id, polygons])),
      collection: collectionOf(areas),
    }
  return last.current.collection
}

/** Tells the map's own language which area gets what. */
function byArea<Value extends string | number>(
  areas: readonly MapArea[],
  lookOf: (area: MapArea, rank: number) => Value,
): ExpressionSpecification {
  const values = areas.map(lookOf)
  const cases = areas.flatMap(({ id }, rank) => [id, values[rank]!])
  return ['match', ['get', 'area'], ...cases, values[0]!] as unknown as ExpressionSpecification
}

function collectionOf(areas: readonly MapArea[]): GeoJSON.FeatureCollection {
  const features = areas.map(({ id, polygons }): GeoJSON.Feature => {
    const coordinates = polygons.map(({ outerRing, holes }) =>
      [outerRing, ...holes].map((ring) => ring.map(({ latitude, longitude }) => [longitude, latitude])),
    )
    return {
      type: 'Feature',
      properties: { area: id },
      geometry: { type: 'MultiPolygon', coordinates },
    }
  })
  return { type: 'FeatureCollection', features }
}
