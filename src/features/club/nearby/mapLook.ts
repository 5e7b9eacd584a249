import type { Point } from '@/ui/layout/geometry'
import { toWorld, worldSize } from '@/ui/map/camera'
import type { Mark } from '@/ui/map/MapProps'
import type { NearbyBenefit } from './NearbyBenefit'

export { placePicture } from './placePicture'

/** From a whole district to single doors. */
export const mapLimits = { minZoom: 12, maxZoom: 18 }
export const placeSize = { width: 30, height: 40 }

/** Streets as bright as the page around them, on the ground that they are drawn on: they may take a moment. */
export const streetsIn = (tiles: string, isDark: boolean) => ({
  background: isDark ? '#212121' : '#F1EFE9',
  tiles: tiles.replace('{paint}', isDark ? 'dark' : 'light'),
})

/** In points of the view: closer together nobody can tell two marks apart. */
const nearest = 14

/** A mark for each benefit that has room for one at this zoom. Closer up there is room for more. */
export function marksFor(benefits: readonly NearbyBenefit[], zoom: number): Mark[] {
  const marks: (Mark & Point)[] = []
  for (const [index, benefit] of benefits.entries()) {
    const { x, y } = toWorld(benefit)
    const scale = worldSize(zoom)
    const isFree = marks.every((mark) => Math.hypot(mark.x - x, mark.y - y) * scale >= nearest)
    if (isFree) marks.push({ id: String(index), at: benefit, label: benefit.name, x, y })
  }
  return marks
}
