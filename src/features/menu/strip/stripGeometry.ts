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

/** How much of the strip is seen, and from where on. */
interface StripView {
  offset: number
  viewport: number
  content: number
}

/** A chosen tab keeps this much room to both edges. */
const edge = 24

/** Where the strip has to scroll so that the tab stands in its middle; nothing while the tab is well in view. */
export function scrollToShow(rect: TabRect, { offset, viewport, content }: StripView): number | undefined {
  const left = rect.left - offset
  if (left >= edge && left + rect.width <= viewport - edge) return undefined
  const target = clamp(rect.left + rect.width / 2 - viewport / 2, 0, Math.max(0, content - viewport))
  return Math.abs(target - offset) < 1 ? undefined : target
}

/** The tab that a swipe comes from, and where the strip was scrolled to then. */
export interface Rest {
  index: number
  offset: number
}

/**
 * The strip on its way from one tab to the next: it arrives together with the finger, so that it never jumps. Past
 * a tab the way goes on from there.
 */
export function followSwipe(
  position: number,
  rects: readonly TabRect[],
  rest: Rest,
  view: Omit<StripView, 'offset'>,
): { rest: Rest; offset: number } {
  const step = Math.sign(position - rest.index)
  const next = rects[rest.index + step]
  if (step === 0 || !next) return { rest, offset: rest.offset }
  const goal = scrollToShow(next, { ...view, offset: rest.offset }) ?? rest.offset
  const progress = Math.abs(position - rest.index)
  if (progress >= 1) return followSwipe(position, rects, { index: rest.index + step, offset: goal }, view)
  return { rest, offset: rest.offset + (goal - rest.offset) * progress }
}
