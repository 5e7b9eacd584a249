import { clamp } from '@/core/numbers/clamp'

export interface TabRect {
  left: number
  width: number
}

/** The place of each tab from the widths of all, side by side. */
export function tabRects(widths: readonly number[], padding: number): TabRect[] {
  let start = 0
  return widths.map((width) => {
    const left = start + padding
    start += width
    return { left, width: Math.max(0, width - 2 * padding) }
  })
}

/** The underline between two tabs while the reader swipes: at 2.4 it is 40 % of the way from the third to the fourth. */
export function rectAt(position: number, rects: readonly TabRect[]): TabRect | undefined {
  if (rects.length === 0) return undefined
  const bounded = clamp(position, 0, rects.length - 1)
  const lower = Math.floor(bounded)
  const from = rects[lower]!
  const to = rects[lower + 1] ?? from
  const share = bounded - lower
  return {
    left: from.left + (to.left - from.left) * share,
    width: from.width + (to.width - from.width) * share,
  }
}

/** A chosen tab keeps this much room to both edges. */
const edge = 24

/** Where the strip has to scroll so that the tab stands in its middle; nothing while the tab is well in view. */
export function scrollToShow(
  rect: TabRect,
  { offset, viewport, content }: { offset: number; viewport: number; content: number },
): number | undefined {
  const left = rect.left - offset
  if (left >= edge && left + rect.width <= viewport - edge) return undefined
  const target = clamp(rect.left + rect.width / 2 - viewport / 2, 0, Math.max(0, content - viewport))
  return Math.abs(target - offset) < 1 ? undefined : target
}
