import { clamp } from '@/core/numbers/clamp'
import type { Insets, Point, Size } from '@/ui/layout/geometry'

export interface GeoPoint {
  latitude: number
  longitude: number
}

export interface GeoBounds {
  southWest: GeoPoint
  northEast: GeoPoint
}

/** What a map shows: the point in its middle, and how close. One zoom more doubles all lengths; at 0 the world is 256 wide. */
export interface Camera {
  centre: GeoPoint
  zoom: number
  /** Where up is, in degrees from the north, on maps that can be turned. */
  bearing?: number
}

export interface CameraLimits {
  minZoom: number
  maxZoom: number
  /** Where the middle of the map may be. */
  bounds?: GeoBounds
}

const radians = Math.PI / 180
export const worldSize = (zoom: number) => 256 * 2 ** zoom

/** On the flat map of the world, from 0 to 1. */
export function toWorld({ latitude, longitude }: GeoPoint): Point {
  const sine = Math.sin(latitude * radians)
  return { x: longitude / 360 + 0.5, y: 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI) }
}

function toGeo({ x, y }: Point): GeoPoint {
  return { latitude: Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) / radians, longitude: (x - 0.5) * 360 }
}

/** Where a point stands in the view. */
export function placeOf(at: GeoPoint, { centre, zoom }: Camera, { width, height }: Size): Point {
  const [point, middle, scale] = [toWorld(at), toWorld(centre), worldSize(zoom)]
  return { x: (point.x - middle.x) * scale + width / 2, y: (point.y - middle.y) * scale + height / 2 }
}

export function pointAt(
  point: Point,
  { centre, zoom, bearing = 0 }: Camera,
  { width, height }: Size,
): GeoPoint {
  const [middle, scale] = [toWorld(centre), worldSize(zoom)]
  const [x, y] = [(point.x - width / 2) / scale, (point.y - height / 2) / scale]
  const [cosine, sine] = [Math.cos(bearing * radians), Math.sin(bearing * radians)]
  return toGeo({ x: middle.x + x * cosine - y * sine, y: middle.y + x * sine + y * cosine })
}

/** The closest camera that shows all of a region beside what covers the map's edges. */
export function fitted({ southWest, northEast }: GeoBounds, size: Size, covered: Insets): Camera {
  const [low, high] = [toWorld(southWest), toWorld(northEast)]
  const width = Math.max(1, size.width - covered.left - covered.right)
  const height = Math.max(1, size.height - covered.top - covered.bottom)
  const scale = Math.min(width / (high.x - low.x), height / (low.y - high.y))
  const middle = {
    x: (low.x + high.x) / 2 + (covered.right - covered.left) / 2 / scale,
    y: (low.y + high.y) / 2 + (covered.bottom - covered.top) / 2 / scale,
  }
  return { centre: toGeo(middle), zoom: Math.log2(scale / 256) }
}

export function within({ centre, zoom }: Camera, { minZoom, maxZoom, bounds }: CameraLimits): Camera {
  const kept = { latitude: clamp(centre.latitude, -85, 85), longitude: centre.longitude }
  if (bounds) {
    kept.latitude = clamp(centre.latitude, bounds.southWest.latitude, bounds.northEast.latitude)
    kept.longitude = clamp(centre.longitude, bounds.southWest.longitude, bounds.northEast.longitude)
  }
  return { centre: kept, zoom: clamp(zoom, minZoom, maxZoom) }
}

/** The map grows around one spot, which also moves along with the fingers. */
export function pulled(
  start: Camera,
  size: Size,
  from: Point,
  to: Point,
  factor: number,
  limits: CameraLimits,
): Camera {
  const zoom = clamp(start.zoom + Math.log2(factor), limits.minZoom, limits.maxZoom)
  const [held, scale] = [toWorld(pointAt(from, start, size)), worldSize(zoom)]
  const middle = { x: held.x + (size.width / 2 - to.x) / scale, y: held.y + (size.height / 2 - to.y) / scale }
  return within({ centre: toGeo(middle), zoom }, limits)
}
