import type { GeoBounds, GeoPoint } from '@/ui/map/camera'
import type { MapPolygon } from '@/ui/map/MapProps'

/** A department as the map draws it. The islands stand nearer to the coast than they lie, and ten times as large. */
export interface DepartmentShape {
  /** Two digits: "05" is Antioquia. */
  readonly code: string
  readonly name: string
  readonly polygons: readonly MapPolygon[]
  /** What the camera shows of the map when it goes there. */
  readonly bounds: GeoBounds
  /** Where a card points at it. */
  readonly anchor: GeoPoint
  /** Where it truly lies. */
  readonly land: readonly MapPolygon[]
}
