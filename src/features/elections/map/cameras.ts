import { clamp } from '@/core/numbers/clamp'
import type { Insets, Size } from '@/ui/layout/geometry'
import { type Camera, type CameraLimits, fitted, type GeoBounds, placeOf, pointAt } from '@/ui/map/camera'
import type { DepartmentShape } from './shapes/DepartmentShape'

export const country: GeoBounds = {
  southWest: { latitude: -4.8, longitude: -79.2 },
  northEast: { latitude: 13.1, longitude: -66.9 },
}
/** As high as the strip of departments over the map. */
export const chooserHeight = 56
/** A map that isn't as high lays down what stands on it. */
export const lowMap = 400
/** On one so wide a card stands beside the buttons. */
export const broadMap = 900
/** So far up stands what lies over the map's lower edge: below it is the newspaper's name. */
export const markHeight = 45
/** Of the buttons in the map's corner, with the air around them. */
export const columnSize = { width: 64, height: 277 }
/** The same on a low map. */
const rowSize = { width: 256, height: 56 }

const closest = 10.5
/** Closer, nobody would know where in the country a small department lies. */
const amongNeighbours = 8.4
/** The largest ones, beside all of their results. */
const farthestDepartment = 4.4
/** Between the card and whatever lies above it; below it, its pointer. */
const air = 8

const more = (covered: Insets, x: number, top: number, bottom: number): Insets => ({
  left: covered.left + x,
  top: covered.top + top,
  right: covered.right + x,
  bottom: covered.bottom + bottom,
})

/** Guainía and Amazonas: what of the country lies next to the map's lower right corner. */
const cornersBelow = [
  { latitude: 1.2, longitude: -66.9 },
  { latitude: -4.3, longitude: -69.3 },
]

/** All of it, the islands too, and as large as the buttons in the corner allow. */
export function countryCamera(size: Size, covered: Insets): Camera {
  const free = more(covered, 12, 8, 20)
  const whole = fitted(country, size, free)
  const isLow = size.height < lowMap
  const buttons = isLow ? rowSize : columnSize
  const isClear = (camera: Camera) =>
    cornersBelow.every((corner) => {
      const { x, y } = placeOf(corner, camera, size)
      return x <= size.width - buttons.width || y <= size.height - buttons.height
    })
  if (isLow)
    return isClear(whole)
      ? whole
      : fitted(country, size, { ...free, bottom: Math.max(free.bottom, rowSize.height) })
  const north = placeOf(country.northEast, whole, size).y
  const middle = { x: size.width / 2, y: size.height / 2 + north - free.top }
  const raised = { ...whole, centre: pointAt(middle, whole, size) }
  return (
    [whole, raised].find(isClear) ??
    fitted(country, size, { ...free, right: covered.right + columnSize.width })
  )
}

/** Nobody goes farther away than where the whole country is seen. Whoever looks at a department at its edge sees beyond, for its card. */
export function limitsOf({ centre, zoom }: Camera, isFocused: boolean): CameraLimits {
  const room = isFocused ? 12 : 0
  return {
    minZoom: isFocused ? Math.min(farthestDepartment, zoom) : zoom,
    maxZoom: closest,
    bounds: {
      southWest: {
        latitude: Math.min(country.southWest.latitude - room, centre.latitude),
        longitude: Math.min(country.southWest.longitude - room, centre.longitude),
      },
      northEast: {
        latitude: Math.max(country.northEast.latitude + room, centre.latitude),
        longitude: Math.max(country.northEast.longitude + room, centre.longitude),
      },
    },
  }
}

/** The department as large as it fits below its card, and the card whole above the point that it shows. */
export function cardCamera(
  { bounds, anchor }: DepartmentShape,
  size: Size,
  covered: Insets,
  cardHeight: number,
): Camera {
  const freeHeight = size.height - covered.top - covered.bottom
  const x = (size.width + covered.left - covered.right) / 2
  const y = covered.top + Math.max(air + cardHeight, freeHeight * 0.55)
  const below = Math.max(size.height - covered.bottom - y, 80)
  // Seen from the point, the department has the same room to all sides.
  const around = fitted(bounds, { width: size.width * 0.72, height: 2 * below }, noInsets)
  const zoom = clamp(around.zoom, leastZoom(bounds), amongNeighbours)
  return { centre: pointAt({ x: size.width - x, y: size.height - y }, { centre: anchor, zoom }, size), zoom }
}

/** The department alone, in the middle of what nothing covers, and as large as fits there whatever its shape is. */
export function detailCamera({ bounds }: DepartmentShape, size: Size, covered: Insets): Camera {
  const { centre, zoom } = fitted(bounds, size, more(covered, 24, 16, 16))
  return { centre, zoom: Math.min(zoom, closest) }
}

const noInsets: Insets = { left: 0, top: 0, right: 0, bottom: 0 }

/** Small ones are seen among their neighbours, and still large enough to be recognised. */
function leastZoom({ southWest, northEast }: GeoBounds): number {
  const span = Math.max(northEast.latitude - southWest.latitude, northEast.longitude - southWest.longitude)
  return span < 0.7 ? 7.2 : span < 1.2 ? 6.6 : 5.6
}
