import type { GeoPoint } from '@/ui/map/camera'
import type { DepartmentShape } from './DepartmentShape'
import { contains, distanceTo } from './geometry'

/** Some five kilometres: whoever stands on a beach or in a harbour is just outside of a simplified outline. */
const shore = 0.045

/** In which department somebody is; nothing outside of the country. Islands count where they lie, not where maps draw them. */
export function findDepartmentAt(
  place: GeoPoint,
  shapes: readonly DepartmentShape[],
): DepartmentShape | undefined {
  let [nearest, distance]: [DepartmentShape | undefined, number] = [undefined, shore]
  for (const shape of shapes) {
    if (contains(shape.land, place)) return shape
    const away = distanceTo(shape.land, place)
    if (away < distance) [nearest, distance] = [shape, away]
  }
  return nearest
}
