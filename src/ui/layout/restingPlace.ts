import type { Box, Insets, Size } from './geometry'

const air = 12
/** So far it makes way for a narrow thing at its edge: this part of the room. */
const step = 0.1

/**
 * Where something that floats covers nothing that is to be touched: as near as can be to the wanted height on its own side
 * of the room, or on the other one. Where there is no such place, it covers as little as it can.
 */
export function restingPlace(
  { width, height }: Size,
  room: Box,
  taken: readonly Box[],
  side: 'left' | 'right',
  wanted = Number.POSITIVE_INFINITY,
): Box {
  const [left, right] = [room.x + air, room.x + room.width - width - air]
  const lowest = room.y + room.height - height - air
  const best = Math.max(room.y, Math.min(wanted, lowest))
  const beside = taken.flatMap((box) => [box.y - height - air, box.y + box.height + air])
  const heights = [lowest, best, ...beside].filter((y) => y >= room.y && y <= lowest)
  if (heights.length === 0) heights.push(lowest)
  const placesAt = (edge: number, inner: readonly number[]) => {
    const near = inner.filter((x) => x > left && x < right && Math.abs(x - edge) <= step * room.width)
    const distance = ({ x, y }: Box) => Math.abs(x - edge) + Math.abs(y - best)
    return [edge, ...near]
      .flatMap((x) => heights.map((y) => ({ x, y, width, height })))
      .sort((one, other) => distance(one) - distance(other))
  }
  const atLeft = placesAt(
    left,
    taken.map((box) => box.x + box.width + air),
  )
  const atRight = placesAt(
    right,
    taken.map((box) => box.x - width - air),
  )
  const places = side === 'left' ? [...atLeft, ...atRight] : [...atRight, ...atLeft]
  const covers = places.map((place) => taken.reduce((sum, box) => sum + common(place, box), 0))
  return places[covers.indexOf(Math.min(...covers))]!
}

/** What they share, with some of the air around them. */
function common(one: Box, other: Box): number {
  const width = air / 2 + Math.min(one.x + one.width, other.x + other.width) - Math.max(one.x, other.x)
  const height = air / 2 + Math.min(one.y + one.height, other.y + other.height) - Math.max(one.y, other.y)
  return Math.max(0, width) * Math.max(0, height)
}

/** What is left of a room beside something that floats over it: the largest piece that is whole. */
export function besideBox(size: Size, covered: Insets, box: Box | undefined): Insets {
  if (!box) return covered
  const free = ({ left, top, right, bottom }: Insets) =>
    Math.max(0, size.width - left - right) * Math.max(0, size.height - top - bottom)
  const pieces = [
    { ...covered, bottom: Math.max(covered.bottom, size.height - box.y) },
    { ...covered, top: Math.max(covered.top, box.y + box.height) },
    { ...covered, left: Math.max(covered.left, box.x + box.width) },
    { ...covered, right: Math.max(covered.right, size.width - box.x) },
  ]
  return pieces.reduce((best, piece) => (free(piece) > free(best) ? piece : best))
}
