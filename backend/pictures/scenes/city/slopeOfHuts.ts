/*
 * Covers a slope with rows of huts and a few trees that grow, spread apart and lose their haze as
 * they come nearer.
 */
import { hills, tree } from '../../kit/land'
import { paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { hut } from '../../kit/town'

/** Brick houses climbing a slope, the far ones first. */
export function slopeOfHuts(s: Sketch, top: number, rows: number, distance: number): string {
  let drawn = hills(s, { y: top - 10, height: 70, color: paint.leaf, distance })
  for (let row = 0; row < rows; row++) {
    // Runs from 0 to just under 1. With zero rows the loop is skipped and the bare hill is
    // returned.
    const depth = row / rows
    const size = 34 + depth * 74
    const y = top + 26 + depth ** 1.25 * 560
    for (let x = -40 + s.between(-40, 0); x < 1640; x += size * s.between(1.05, 1.4)) {
      // The phase is shared by all rows, so they bend along one common wave, which flattens
      // towards the front.
      const rise = Math.sin(x * 0.0042 + s.variant) * 34 * (1 - depth * 0.5)
      if (s.chance(0.1))
        drawn += tree(s, x + size / 2, y + rise + 4, size * 1.6, paint.leaf, distance * (1 - depth))
      else drawn += hut(s, x, y + rise, size, distance * (1 - depth))
    }
  }
  return drawn
}
