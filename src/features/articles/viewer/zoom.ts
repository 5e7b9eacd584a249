import { clamp } from '@/core/numbers/clamp'

export interface Zoom {
  scale: number
  /** How far the picture is moved from the middle, in points of the screen. */
  x: number
  y: number
}

export interface Point {
  x: number
  y: number
}

interface Size {
  width: number
  height: number
}

/** The screen, and the picture that stands whole in its middle. */
export interface Stage extends Size {
  /** The picture's width by height; before it is known the picture may be as large as the screen. */
  shape?: number
}

export const wholePicture: Zoom = { scale: 1, x: 0, y: 0 }
const doubleTapScale = 2.5

/** The whole picture. */
export function pictureOn({ width, height, shape = width / height }: Stage): Size {
  return shape > width / height ? { width, height: width / shape } : { width: height * shape, height }
}

/** Four times what fills the screen, so that a wide picture can be read on an upright phone too. */
function largestScale(stage: Stage): number {
  const { width, height } = pictureOn(stage)
  return 4 * Math.max(stage.width / width, stage.height / height)
}

/** The picture can be moved until its edge comes into sight; where it is smaller than the screen it stays in the middle. */
export function settled({ scale, x, y }: Zoom, stage: Stage): Zoom {
  const kept = clamp(scale, 1, largestScale(stage))
  const picture = pictureOn(stage)
  const furthest = (side: 'width' | 'height') => Math.max(0, (picture[side] * kept - stage[side]) / 2)
  const [furthestX, furthestY] = [furthest('width'), furthest('height')]
  return { scale: kept, x: clamp(x, -furthestX, furthestX), y: clamp(y, -furthestY, furthestY) }
}

/** What the fingers make of the picture: they hold on to the spot that they took hold of. */
export function dragged(start: Zoom, from: readonly Point[], to: readonly Point[], stage: Stage): Zoom {
  const factor = from.length > 1 && to.length > 1 ? spread(to) / Math.max(1, spread(from)) : 1
  return scaledAt(start, factor, middle(from, stage), middle(to, stage), stage)
}

/** The wheel, or two fingers on the pad beside a keyboard: the spot under the pointer stays there. */
export function wheeled(start: Zoom, distance: number, at: Point, stage: Stage): Zoom {
  const spot = middle([at], stage)
  return scaledAt(start, Math.exp(-distance / 200), spot, spot, stage)
}

/** A double tap goes closer to the spot, or back to the whole picture. */
export function doubleTapped(start: Zoom, at: Point, stage: Stage): Zoom {
  if (start.scale > 1) return wholePicture
  const spot = middle([at], stage)
  return scaledAt(start, doubleTapScale, spot, spot, stage)
}

function scaledAt(start: Zoom, factor: number, before: Point, now: Point, stage: Stage): Zoom {
  const scale = clamp(start.scale * factor, 1, largestScale(stage))
  const grown = scale / start.scale
  return settled(
    { scale, x: now.x - (before.x - start.x) * grown, y: now.y - (before.y - start.y) * grown },
    stage,
  )
}

/** Seen from the middle of the screen. */
function middle(points: readonly Point[], room: Size): Point {
  const sum = points.reduce((total, { x, y }) => ({ x: total.x + x, y: total.y + y }), { x: 0, y: 0 })
  return { x: sum.x / points.length - room.width / 2, y: sum.y / points.length - room.height / 2 }
}

function spread([a, b]: readonly Point[]): number {
  return a && b ? Math.hypot(a.x - b.x, a.y - b.y) : 0
}
