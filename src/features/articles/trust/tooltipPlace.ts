import { clamp } from '@/core/numbers/clamp'
import type { Box, Size } from '@/ui/layout/geometry'

export interface TooltipPlace {
  left: number
  top: number
  /** Of the arrow's left edge, from the bubble's. */
  arrowOffset: number
  showAbove: boolean
}

/** Room between the column of text and the bubble; more on the side where the thumb scrolls. */
export const gap = { left: 12, right: 48 }
export const widest = 320
export const narrowest = 40
const edge = 16
export const distance = 2

export const tooltipArrow = { width: 16, height: 6 }

/** Absent when the screen is too narrow for a bubble. */
export function tooltipWidth(screenWidth: number, margin: number): number | undefined {
  const span = screenWidth - 2 * margin - gap.left - gap.right
  const width = Math.min(widest, screenWidth - 2 * margin, span)
  return width < narrowest ? undefined : width
}

/** In large letters, what an author has done may be longer than the screen. */
export const highestBody = (screen: Size) => screen.height - 2 * edge - tooltipArrow.height

/** Under the label, or over it where the screen ends. */
export function placeTooltip(label: Box, bubble: Size, screen: Size, margin: number): TooltipPlace {
  const left = clamp(label.x, margin + gap.left, screen.width - margin - gap.right - bubble.width)
  const below = label.y + label.height + distance
  const above = label.y - bubble.height - distance
  const isLow = below + bubble.height > screen.height - edge
  const top = Math.max(edge, isLow ? above : below)
  const middle = label.x + label.width / 2 - left - tooltipArrow.width / 2
  return {
    left,
    top,
    showAbove: isLow || below < edge,
    arrowOffset: clamp(middle, 12, bubble.width - 28),
  }
}
