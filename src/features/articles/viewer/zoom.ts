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

export const wholePicture: Zoom = { scale: 1, x: 0, y: 0 }
const largestScale = 4
const doubleTapScale = 2.5

interface Size {
  width: number
  height: number
}

/** Keeps the picture on the screen. */
function settled({ scale, x, y }: Zoom, room: Size): Zoom {
  const kept = clamp(scale, 1, largestScale)
  const [furthestX, furthestY] = [(room.width * (kept - 1)) / 2, (room.height * (kept - 1)) / 2]
  return { scale: kept, x: clamp(x, -furthestX, furthestX), y: clamp(y, -furthestY, furthestY) }
}

/** What the fingers make of the picture: they hold on to the spot that they took hold of. */
export function dragged(start: Zoom, from: readonly Point[], to: readonly Point[], room: Size): Zoom {
  const factor = from.length > 1 && to.length > 1 ? spread(to) / Math.max(1, spread(from)) : 1
  const scale = clamp(start.scale * factor, 1, largestScale)
  const [before, now] = [middle(from, room), middle(to, room)]
  const grown = scale / start.scale
  return settled(
    { scale, x: now.x - (before.x - start.x) * grown, y: now.y - (before.y - start.y) * grown },
    room,
  )
}

/** A double tap goes closer to the spot, or back to the whole picture. */
export function doubleTapped(start: Zoom, at: Point, room: Size): Zoom {
  if (start.scale > 1) return wholePicture
  const spot = middle([at], room)
  return settled(
    { scale: doubleTapScale, x: spot.x * (1 - doubleTapScale), y: spot.y * (1 - doubleTapScale) },
    room,
  )
}

/** Seen from the middle of the room. */
function middle(points: readonly Point[], room: Size): Point {
  const sum = points.reduce((total, { x, y }) => ({ x: total.x + x, y: total.y + y }), { x: 0, y: 0 })
  return { x: sum.x / points.length - room.width / 2, y: sum.y / points.length - room.height / 2 }
}

function spread([a, b]: readonly Point[]): number {
  return a && b ? Math.hypot(a.x - b.x, a.y - b.y) : 0
}
