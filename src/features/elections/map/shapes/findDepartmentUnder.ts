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
  const isSmall = ({ bounds }: DepartmentShape) => {
    const [low, high] = [onScreen(bounds.southWest), onScreen(bounds.northEast)]
    return Math.max(high.x - low.x, low.y - high.y) < 2 * finger
  }
  const away = ({ anchor }: DepartmentShape) => Math.hypot(onScreen(anchor).x, onScreen(anchor).y)
  const under = shapes.find(({ polygons }) => contains(polygons, at))
  if (under && isSmall(under)) return under
  const small = shapes.filter(isSmall).sort((one, other) => away(one) - away(other))[0]
  if (small && away(small) < finger) return small
  if (under) return under
  const reach = (finger * 360) / worldSize(zoom)
  return shapes
    .map((shape) => ({ shape, distance: distanceTo(shape.polygons, at) }))
    .filter(({ distance }) => distance < reach)
    .sort((one, other) => one.distance - other.distance)[0]?.shape
}
