import { clamp } from '@/core/numbers/clamp'
import { isJsonObject } from '@/core/text/json'
import { numberIn } from './HeightReport'

/** A part of a page that scrolls by itself, in the page's own points. */
export interface ScrollRegion {
  readonly left: number
  readonly top: number
  readonly right: number
  readonly bottom: number
  readonly scrollTop: number
  readonly scrollHeight: number
  readonly clientHeight: number
}

interface Size {
  readonly width: number
  readonly height: number
}

export interface RegionReport {
  readonly regions: readonly ScrollRegion[]
  /** The page's viewport. */
  readonly size?: Size
}

export function parseRegionReport(message: unknown): RegionReport | undefined {
  if (!isJsonObject(message)) return undefined
  const listed = Array.isArray(message.regions) ? message.regions.flatMap(readRegion) : []
  const regions = listed.length > 0 ? listed : readRegion(message)
  const [width, height] = [numberIn(message.vw), numberIn(message.vh)]
  return { regions, size: width > 0 && height > 0 ? { width, height } : undefined }
}

function readRegion(value: unknown): ScrollRegion[] {
  if (!isJsonObject(value)) return []
  const { left, top, right, bottom } = value
  const edges = [left, top, right, bottom].map((edge) =>
    typeof edge === 'number' || typeof edge === 'string' ? Number(edge) : Number.NaN,
  )
  const [x = 0, y = 0, x2 = 0, y2 = 0] = edges
  if (!edges.every(Number.isFinite) || x >= x2 || y >= y2) return []
  return [
    {
      left: x,
      top: y,
      right: x2,
      bottom: y2,
      scrollTop: numberIn(value.scrollTop),
      scrollHeight: numberIn(value.scrollHeight),
      clientHeight: numberIn(value.clientHeight),
    },
  ]
}

export interface Touch {
  readonly x: number
  readonly y: number
}

/** The smallest region under a finger. `block` is the size at which the page is shown. */
export function hitScrollRegion(
  { x, y }: Touch,
  block: Size,
  { regions, size }: RegionReport,
): ScrollRegion | undefined {
  if (!size || block.width <= 0 || block.height <= 0) return undefined
  const inPage = (at: number, length: number, own: number) => (clamp(at, 0, length) * own) / length
  const [px, py] = [inPage(x, block.width, size.width), inPage(y, block.height, size.height)]
  const area = (region: ScrollRegion) => (region.right - region.left) * (region.bottom - region.top)
  return regions
    .filter(({ left, top, right, bottom }) => left <= px && px < right && top <= py && py < bottom)
    .sort((a, b) => area(a) - area(b))[0]
}

/** Whether a finger that moves this far up or down has anything to move there. */
export function canRegionScroll(
  { scrollTop, scrollHeight, clientHeight }: ScrollRegion,
  delta: number,
): boolean {
  if (Math.abs(delta) < 0.5) return true
  return delta < 0 ? scrollTop < Math.max(0, scrollHeight - clientHeight) - 1 : scrollTop > 1
}
