import type { GeoBounds, GeoPoint } from '@/ui/map/camera'
import type { MapPolygon } from '@/ui/map/MapProps'
import outlines from '../../../../../assets/map/islas.json'
import { boundsOf, middleOf } from './geometry'

export const islandsCode = '88'

/** What the camera frames when it goes to the islands. */
export const islandsBounds: GeoBounds = {
  southWest: { latitude: 8.75, longitude: -78.4 },
  northEast: { latitude: 13.95, longitude: -74.7 },
}

/** Where they are drawn: near the coast, since they truly lie so far out that the country would become small. */
const drawnMiddle: GeoPoint = { latitude: 11.16, longitude: -76.68 }
const trueMiddle = { latitude: 12.940209, longitude: -81.545648 }
const enlargement = 10

/** Each grows around its own middle, and the northern one steps aside to make room. */
export const drawnIslands: readonly MapPolygon[] = [
  drawnIsland(outlines.south, { latitude: 0, longitude: 0.1 }),
  drawnIsland(outlines.north, { latitude: 0.1, longitude: 0.16 }),
]

const northernIsland = boundsOf(drawnIslands.slice(1))
/** A card that pointed between them would hide the northern one. */
export const islandsAnchor: GeoPoint = {
  latitude: northernIsland.northEast.latitude,
  longitude: middleOf(northernIsland).longitude,
}

function drawnIsland(outline: readonly number[][], aside: GeoPoint): MapPolygon {
  const moved = outline.map(([longitude = 0, latitude = 0]) => ({
    latitude: drawnMiddle.latitude + (latitude - trueMiddle.latitude) * 1.15,
    longitude: drawnMiddle.longitude + (longitude - trueMiddle.longitude) * 1.55,
  }))
  const middle = middleOf(boundsOf([{ outerRing: moved, holes: [] }]))
  const outerRing = moved.map(({ latitude, longitude }) => ({
    latitude: middle.latitude + (latitude - middle.latitude) * enlargement + aside.latitude,
    longitude: middle.longitude + (longitude - middle.longitude) * enlargement + aside.longitude,
  }))
  return { outerRing, holes: [] }
}
