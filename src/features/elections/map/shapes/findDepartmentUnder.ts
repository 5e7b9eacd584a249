import { type GeoPoint, placeOf, worldSize } from '@/ui/map/camera'
import type { DepartmentShape } from './DepartmentShape'
import { contains, distanceTo } from './geometry'

/** In points of the screen: half of what a fingertip needs at least. */
const finger = 12

/**
 * The department that a finger on the map means. One that is smaller than a fingertip is meant before its neighbours, and
 * beside the coast the nearest one.
 */
export function findDepartmentUnder(
  at: GeoPoint,
  zoom: number,
  shapes: readonly DepartmentShape[],
): DepartmentShape | undefined {
  const onScreen = (point: GeoPoint) => placeOf(point, { centre: at, zoom }, { width: 0, height: 0 })
  const small = shapes.find(({ bounds, anchor }) => {
    const [low, high, middle] = [bounds.southWest, bounds.northEast, anchor].map(onScreen)
    const size = Math.max(high!.x - low!.x, low!.y - high!.y)
    return size < 2 * finger && Math.hypot(middle!.x, middle!.y) < finger
  })
  if (small) return small
  const under = shapes.find(({ polygons }) => contains(polygons, at))
  if (under) return under
  const reach = (finger * 360) / worldSize(zoom)
  return shapes
    .map((shape) => ({ shape, distance: distanceTo(shape.polygons, at) }))
    .filter(({ distance }) => distance < reach)
    .sort((one, other) => one.distance - other.distance)[0]?.shape
}
