import { clamp } from '@/core/numbers/clamp'
import type { Box, Size } from '@/ui/layout/geometry'

interface Screen extends Size {
  /** What the phone itself keeps at its edges. */
  top: number
  bottom: number
}

/** A tablet held sideways is one as well; a phone held sideways is none. */
export const isLarge = ({ width, height }: Size) => Math.min(width, height) >= 600

/** The window in the dimmed screen: a little larger than what it shows, on every side, so that nothing of that is cut off. */
export function spotlightWindow({ x, y, width, height }: Box, screen: Size) {
  const [side, above, radius] = isLarge(screen) ? [6, 4, 12] : [4, 3, 8]
  return { x: x - side, y: y - above, width: width + 2 * side, height: height + 2 * above, radius }
}

const edge = 16
/** Between the card and what it explains; less where the screen is low. */
const gap = { below: 40, above: 60, least: 12 }

interface CardPlace {
  left: number
  top: number
  /** The card scrolls inside itself when its letters are large. */
  maxHeight: number
}

/**
 * Next to the target, never over it: above or below as wanted where the card fits there, else at its end, as on a phone
 * held sideways, else where there is more room.
 */
export function placeCard(target: Box, card: Size, screen: Screen, isAbove = false): CardPlace {
  const bottom = target.y + target.height
  const above = target.y - gap.least - screen.top - edge
  const below = screen.height - screen.bottom - edge - bottom - gap.least
  const wantsAbove = isAbove || target.y > 0.6 * screen.height
  const [wanted, other] = wantsAbove ? [above, below] : [below, above]
  const end = target.x + target.width + gap.least
  if (card.height > Math.max(above, below) && end + card.width + edge <= screen.width) {
    const highest = screen.top + edge
    const maxHeight = screen.height - screen.bottom - edge - highest
    const height = Math.min(card.height, maxHeight)
    const level = target.y + (target.height - height) / 2
    return { left: end, top: clamp(level, highest, highest + maxHeight - height), maxHeight }
  }
  const staysThere = card.height <= wanted || wanted >= other
  const goesAbove = staysThere === wantsAbove
  const maxHeight = Math.max(0, goesAbove ? above : below)
  const height = Math.min(card.height, maxHeight)
  const distance = clamp(maxHeight - height + gap.least, gap.least, goesAbove ? gap.above : gap.below)
  const left = isLarge(screen) ? target.x + (target.width - card.width) / 2 : target.x
  return {
    left: clamp(left, edge, Math.max(edge, screen.width - card.width - edge)),
    top: goesAbove ? target.y - distance - height : bottom + distance,
    maxHeight,
  }
}
