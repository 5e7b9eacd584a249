import type { GeoBounds, GeoPoint } from '@/ui/map/camera'
import type { MapPolygon } from '@/ui/map/MapProps'

type Ring = readonly GeoPoint[]

/** Around the outer rings: nothing else can reach farther. */
export function boundsOf(polygons: readonly MapPolygon[]): GeoBounds {
  const southWest = { latitude: Number.POSITIVE_INFINITY, longitude: Number.POSITIVE_INFINITY }
  const northEast = { latitude: Number.NEGATIVE_INFINITY, longitude: Number.NEGATIVE_INFINITY }
  for (const { outerRing } of polygons)
    for (const { latitude, longitude } of outerRing) {
      southWest.latitude = Math.min(southWest.latitude, latitude)
      southWest.longitude = Math.min(southWest.longitude, longitude)
      northEast.latitude = Math.max(northEast.latitude, latitude)
      northEast.longitude = Math.max(northEast.longitude, longitude)
    }
  return { southWest, northEast }
}

export const middleOf = ({ southWest, northEast }: GeoBounds): GeoPoint => ({
  latitude: (southWest.latitude + northEast.latitude) / 2,
  longitude: (southWest.longitude + northEast.longitude) / 2,
})

/** Where a department would balance on a needle; the middle of its bounds when it has no area. */
export function centreOfMass(polygons: readonly MapPolygon[]): GeoPoint {
  const sum = { weight: 0, latitude: 0, longitude: 0 }
  for (const { outerRing, holes } of polygons)
    for (const ring of [outerRing, ...holes]) {
      const { area, latitude, longitude } = balance(ring)
      if (Math.abs(area) < 5e-7) continue
      const weight = ring === outerRing ? Math.abs(area) : -Math.abs(area)
      sum.weight += weight
      sum.latitude += weight * latitude
      sum.longitude += weight * longitude
    }
  if (sum.weight <= 0) return middleOf(boundsOf(polygons))
  return { latitude: sum.latitude / sum.weight, longitude: sum.longitude / sum.weight }
}

/** The point itself where the department has it, else the middle of its widest part to both sides of it. */
export function insideOf(polygons: readonly MapPolygon[], point: GeoPoint): GeoPoint {
  if (contains(polygons, point)) return point
  const { latitude } = point
  const crossings = polygons
    .flatMap(({ outerRing, holes }) => [outerRing, ...holes])
    .flatMap((ring) =>
      ring.flatMap((to, index) => {
        const from = ring.at(index - 1)!
        if (to.latitude > latitude === from.latitude > latitude) return []
        const part = (latitude - to.latitude) / (from.latitude - to.latitude)
        return [to.longitude + part * (from.longitude - to.longitude)]
      }),
    )
    .sort((one, other) => one - other)
  let widest = { width: 0, longitude: point.longitude }
  for (let index = 0; index + 1 < crossings.length; index += 2) {
    const [from, to] = [crossings[index]!, crossings[index + 1]!]
    if (to - from > widest.width) widest = { width: to - from, longitude: (from + to) / 2 }
  }
  return { latitude, longitude: widest.longitude }
}

/** Counted from the ring's first point: far from 0, rounding would eat small areas. */
function balance(ring: Ring): GeoPoint & { area: number } {
  const start = ring[0]!
  let [area, latitude, longitude] = [0, 0, 0]
  ring.forEach((from, index) => {
    const to = ring[(index + 1) % ring.length]!
    const [x1, y1] = [from.longitude - start.longitude, from.latitude - start.latitude]
    const [x2, y2] = [to.longitude - start.longitude, to.latitude - start.latitude]
    const cross = x1 * y2 - x2 * y1
    area += cross / 2
    latitude += ((y1 + y2) * cross) / 6
    longitude += ((x1 + x2) * cross) / 6
  })
  return {
    area,
    latitude: start.latitude + latitude / area,
    longitude: start.longitude + longitude / area,
  }
}

/** Counts how often a line from the point to the west crosses the ring. */
function ringContains(ring: Ring, { latitude, longitude }: GeoPoint): boolean {
  let isInside = false
  ring.forEach((to, index) => {
    const from = ring.at(index - 1)!
    if (to.latitude > latitude === from.latitude > latitude) return
    const part = (latitude - to.latitude) / (from.latitude - to.latitude)
    if (longitude < to.longitude + part * (from.longitude - to.longitude)) isInside = !isInside
  })
  return isInside
}

export function contains(polygons: readonly MapPolygon[], point: GeoPoint): boolean {
  return polygons.some(
    ({ outerRing, holes }) =>
      ringContains(outerRing, point) && !holes.some((hole) => ringContains(hole, point)),
  )
}

/** In degrees of latitude, to the nearest outer ring. */
export function distanceTo(polygons: readonly MapPolygon[], point: GeoPoint): number {
  const narrowing = Math.cos((point.latitude * Math.PI) / 180)
  let nearest = Number.POSITIVE_INFINITY
  for (const { outerRing } of polygons)
    outerRing.forEach((to, index) => {
      const from = outerRing.at(index - 1)!
      const [x, y] = [(to.longitude - from.longitude) * narrowing, to.latitude - from.latitude]
      const [px, py] = [(point.longitude - from.longitude) * narrowing, point.latitude - from.latitude]
      const length = x * x + y * y
      const part = length > 0 ? Math.min(1, Math.max(0, (px * x + py * y) / length)) : 0
      nearest = Math.min(nearest, Math.hypot(px - part * x, py - part * y))
    })
  return nearest
}
